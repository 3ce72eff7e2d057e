/*
 * Splits a text into plain pieces and links and draws both inside one text element, so that links
 * wrap along with the words around them.
 */
import { useUrlLink } from '@/component/ui/hooks/urlLinks';
import { Text } from '@/component/ui/text/Text';
import { TextContent, type ThemedTextProps } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { useTheme } from '@/component/ui/theme/useTheme';
import { T, t } from '@/i18n/t';
import { splitLinks } from './links';

/** What somebody wrote, with its addresses and numbers to tap on. */
export const LinkedText = ({ children, ...rest }: ThemedTextProps & { children: string }) => {
  // Called while rendering; what it returns is the press handler.
  const openUrl = useUrlLink();
  const color = getColor(useTheme(), ColorGroup.MAIN_ORANGE);
  // Looked up by the kind of link, so each kind that splitLinks yields needs an entry here.
  const appNames = { web: 'browser', mail: t(T.common.email), phone: t(T.common.phone) };
  return (
    <TextContent {...rest}>
      {splitLinks(children).map(({ text, link }, index) =>
        link ? (
          <Text
            accessibilityRole="link"
            key={index}
            onPress={openUrl(link.url, appNames[link.kind])}
            style={{ color }}
          >
            {text}
          </Text>
        ) : (
          text
        ),
      )}
    </TextContent>
  );
};
