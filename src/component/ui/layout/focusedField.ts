import { type ScrollView, TextInput } from 'react-native';

type MeasuredNode = {
  measureLayout: (
    relativeTo: unknown,
    onMeasured: (left: number, top: number, width: number, height: number) => void,
    onFailure?: () => void,
  ) => void;
};

/** The browser's version knows the focused field under the older name only. */
const fields: {
  currentlyFocusedInput?: () => unknown;
  currentlyFocusedField?: () => unknown;
} = TextInput.State;

/** Part of the scroll view on both platforms, but not of its types. */
type WithContent = { getInnerViewRef?: () => unknown };

/** Tells where in the scrolled content the focused text field stands; tells nothing when there is none. */
export const measureFocusedField = (
  scrollView: (ScrollView & WithContent) | null,
  onMeasured: (top: number, height: number) => void,
) => {
  const field = (
    fields.currentlyFocusedInput ? fields.currentlyFocusedInput() : fields.currentlyFocusedField?.()
  ) as MeasuredNode | null;
  const content = scrollView?.getInnerViewRef?.();
  if (!field || !content) return;
  field.measureLayout(
    content,
    (_left, top, _width, height) => onMeasured(top, height),
    () => undefined,
  );
};
