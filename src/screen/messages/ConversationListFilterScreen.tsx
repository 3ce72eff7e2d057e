/*
 * Offers the choice between all conversations and the unread ones as a radio list. The current
 * filter and a callback arrive as route parameters; a choice goes back through that callback and
 * closes the screen. The filter itself belongs to the caller, and the state here only drives the
 * mark in the list.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CURRENT_FILTER, SET_CURRENT_FILTER } from '@/component/messages/params';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { RadioList } from '@/component/ui/selection/selectLists';
import { TextSectionTitle } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { ConversationListViewType } from '@/util/domain/conversation';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';

const { all, unread } = T.common.conversations.filter;

export const ConversationListFilterScreen = () => {
  const navigation = useNavigation();
  // Without a current filter the list starts at All, and without a callback a choice just closes
  // the screen.
  const { [CURRENT_FILTER]: current = ConversationListViewType.All, [SET_CURRENT_FILTER]: handBack } =
    useRouteParams<NavigationRoutes.ConversationViewSelectionScreen>();
  // The parameter is only the starting value, so the choice has to be set here as well for the
  // mark to move before the screen has gone.
  const [selected, setSelected] = useState(current);
  const choose = (filter: ConversationListViewType) => {
    setSelected(filter);
    handBack?.(filter);
    navigatePop(navigation);
  };
  // Built during render so that t runs with it. The key must be the enum value, as selectedKey is
  // compared with it.
  const options = [
    { key: ConversationListViewType.All, value: ConversationListViewType.All, displayValue: t(all) },
    { key: ConversationListViewType.Unread, value: ConversationListViewType.Unread, displayValue: t(unread) },
  ];
  return (
    <ScrollableScreenView
      scrollProps={{ contentContainerStyle: styles.content }}
      testID="conversation_filter"
    >
      <TextSectionTitle color={ColorGroup.SUBTEXT_GRAY}>{t(T.common.load.View)}</TextSectionTitle>
      <RadioList onSelectionChange={choose} options={options} selectedKey={selected} />
    </ScrollableScreenView>
  );
};

const styles = StyleSheet.create({ content: { padding: Spacing.ScreenSide } });
