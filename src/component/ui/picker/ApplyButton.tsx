/*
 * Draws the full-width apply button; its title and testID follow the spread, so props cannot
 * replace them.
 */
import { FullWidthButton } from '@/component/ui/button/FullWidthButton';
import type { PressHandler } from '@/component/ui/touchable/press';
import { T, t } from '@/i18n/t';

type Props = { onPress?: PressHandler; disabled?: boolean };

export const ApplyButton = (props: Props) => (
  <FullWidthButton {...props} testID="apply" title={t(T.common.apply)} />
);
