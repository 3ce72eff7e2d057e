/*
 * Shows a sheet with a close button and one row for each way to attach something. It keeps no
 * state: the parent decides whether it is there, and closing is only a request through onClose.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RippleIconButton } from '@/component/ui/button/IconButton';
import { ColoredBorder, ColoredSurface } from '@/component/ui/container/containers';
import { CloseIcon } from '@/component/ui/icon/basic';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ListItem } from '@/component/ui/list/ListItem';
import { TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';

/**
 * The testID is also the React key of the row, so it must differ between the options of one menu.
 */
export type AttachmentOption = { title: string; icon: ReactNode; onPress: () => void; testID: string };

type Props = { options: readonly AttachmentOption[]; onClose: () => void };

/** Stands on top of the composer. */
export const AttachmentMenu = ({ options, onClose }: Props) => (
  <ColoredSurface style={styles.sheet} testID="attachment_menu">
    <ColoredBorder borderColor={ColorGroup.BORDER_GRAY} style={styles.head}>
      <RippleIconButton
        aria-label={t(T.general.close)}
        icon={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={CloseIcon} />}
        onPress={onClose}
        testID="close_attachments"
      />
      <TextContentBold>{t(T.common.conversations.attachmentsDialog.title)}</TextContentBold>
    </ColoredBorder>
    <View>
      {options.map(({ title, icon, onPress, testID }) => (
        <ListItem
          key={testID}
          leftIcon={icon}
          onPress={() => {
            // Closing comes first, so the menu is asked to go even if the option's own handler
            // throws.
            onClose();
            onPress();
          }}
          testID={testID}
          title={title}
        />
      ))}
    </View>
  </ColoredSurface>
);

/**
 * The elevation lifts the sheet with a shadow on Android; the lower border sets the head apart
 * from the rows.
 */
const styles = StyleSheet.create({
  sheet: { elevation: 8 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.ScreenSideWide,
    height: ElementSize.ListRowHeight,
    paddingHorizontal: Spacing.ScreenSideWide,
    borderBottomWidth: 1,
  },
});
