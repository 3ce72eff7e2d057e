/*
 * Shows the store's current toast in a Snackbar. The store holds the text and a key, while this
 * component remembers which key was already hidden; the two together decide whether anything is
 * visible.
 */
import { useState } from 'react';
import { Snackbar } from 'react-native-paper';
import { useSelector } from '@/component/ui/hooks/store';
import { TextContent } from '@/component/ui/text/texts';
import { Color, ColorGroup, getColor } from '@/component/ui/theme/colors';
import { useDarkMode, useTheme } from '@/component/ui/theme/useTheme';
import { T, t } from '@/i18n/t';
import { TOAST_DURATION } from '@/store/toast/actions';

/** Says in passing what a feature has to say. A newer message cuts the present one short. */
export const AppToast = () => {
  const { key, messageToDisplay } = useSelector(({ toast }) => toast);
  // Keeping the key instead of a yes or no means that nothing has to be reset: after toast 1 was
  // hidden, toast 2 has another key and shows at once. The key on the Snackbar also gives each
  // toast a new instance with its own timer.
  const [hiddenKey, setHiddenKey] = useState<number>();
  const hide = () => setHiddenKey(key);
  const theme = useTheme();
  const isDark = useDarkMode();
  return (
    <Snackbar
      action={{ label: t(T.common.ok), maxFontSizeMultiplier: 1, onPress: hide }}
      duration={TOAST_DURATION}
      key={key}
      onDismiss={hide}
      style={{
        backgroundColor: Color.GRAY_NIGHT,
        borderWidth: isDark ? 1 : 0,
        borderColor: getColor(theme, ColorGroup.BORDER_GRAY),
      }}
      visible={messageToDisplay !== '' && key !== hiddenKey}
    >
      <TextContent style={{ color: isDark ? Color.GRAY_STEEL : Color.WHITE }} testID="toast_text">
        {messageToDisplay}
      </TextContent>
    </Snackbar>
  );
};
