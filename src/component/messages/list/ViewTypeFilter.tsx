/*
 * Draws a bar with one chip that names the current view and reports a tap.
 */
import { StyleSheet } from 'react-native';
import { ActionChip } from '@/component/ui/chip/chips';
import { ColoredBorder } from '@/component/ui/container/containers';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { ConversationListViewType } from '@/util/domain/conversation';

/**
 * Holds text keys, not texts; they are translated at render. A new view type needs an entry here,
 * or the chip has no name to show.
 */
const names = {
  [ConversationListViewType.All]: T.common.conversations.filter.all,
  [ConversationListViewType.Unread]: T.common.conversations.filter.unread,
};

type Props = { filter: ConversationListViewType; onSelected?: () => void };

/**
 * The chip is drawn as selected for every filter, since it states the present view. A tap passes
 * no value and changes nothing here.
 */
export const ViewTypeFilter = ({ filter, onSelected }: Props) => (
  <ColoredBorder borderColor={ColorGroup.BORDER_GRAY} style={styles.bar}>
    <ActionChip
      onSelected={onSelected}
      selected
      testID="view_type"
      title={t(T.common.viewKeys.view, { value: t(names[filter]) })}
    />
  </ColoredBorder>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: ElementSize.ListRowHeight,
    paddingHorizontal: Spacing.ScreenSide,
    borderBottomWidth: 1,
  },
});
