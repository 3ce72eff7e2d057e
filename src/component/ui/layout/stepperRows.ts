import type { ReactNode } from 'react';

export type StepperRow = {
  /** The stepper's `selectedProgress` names one of these keys. */
  key: string;
  title: string;
  subTitle?: string;
  /** Gives the step a check box that moves the progress. */
  onPressCheck?: () => void;
  renderContent?: (step: { isDisabled: boolean }) => ReactNode;
  testID?: string;
};

type Keyed = Pick<StepperRow, 'key'>;

/** Where each step stands, seen from the selected one; without one, every step is still to come. */
export const stepFlags = (rows: readonly Keyed[], selectedProgress?: string) => {
  const selected = rows.findIndex(row => row.key === selectedProgress);
  return rows.map((_, index) => ({
    isFirst: index === 0,
    isLast: index === rows.length - 1,
    isPast: index < selected,
    isCurrent: index === selected,
    isFuture: index > selected,
    isChecked: index <= selected,
    /** Only the current step and the one after it can be checked or unchecked. */
    isCheckable: index === selected || index === selected + 1,
  }));
};

export type StepFlags = ReturnType<typeof stepFlags>[number];

export const previousKey = (rows: readonly Keyed[], key: string): string | undefined =>
  rows[rows.findIndex(row => row.key === key) - 1]?.key;
