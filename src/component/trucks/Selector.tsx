import { FakePickerTextField } from '@/component/ui/picker/FakePickerField';
import type { PressHandler } from '@/component/ui/touchable/press';
import { T, t } from '@/i18n/t';

type Props = {
  selectedItem?: { displayValue: string };
  onPress: PressHandler;
  disabled?: boolean;
  isError?: boolean;
  /** Without it the field asks for the trailer type. */
  title?: string;
};

/** Shows what was chosen from a pick list, and opens the list. */
export const Selector = ({
  selectedItem,
  title = `${t(T.loadSearch.trailerType.title)} ${t(T.general.asterisk)}`,
  ...rest
}: Props) => {
  const value = selectedItem?.displayValue || t(T.common.select);
  return (
    <FakePickerTextField
      {...rest}
      accessibilityLabel={`${title} ${value}`}
      hasRightArrow
      isOptional
      label={title}
      testID="selector"
      value={value}
    />
  );
};
