/*
 * Shows groups of options as radio lists, reports a new choice through the callback in the route
 * parameters, and goes back. The caller passes everything in when it pushes the route, and nothing
 * is returned except through onItemSelect. The screen keeps its own copy of the selected key, so
 * the mark can move without new parameters.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { type HeaderOptions, useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { RadioList } from '@/component/ui/selection/selectLists';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { PickListOption } from '@/util/search/pickLists';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';

type SelectorParams = {
  /** Groups of options. */
  items: readonly (readonly PickListOption[])[];
  /**
   * Only the key is needed, to mark the current entry.
   */
  selectedItem?: Pick<PickListOption, 'key'>;
  /** Gets the value of one of the options; a method, so that it may ask for the options' own type. */
  onItemSelect(value: string): void;
  menuTitle?: string;
  screenTitle?: string;
};

/**
 * Ties the route to its parameters, so that useRouteParams below knows their types.
 */
declare module '@/wiring/params' {
  interface RouteParams {
    [NavigationRoutes.Selector]: SelectorParams;
  }
}

const Screen = () => {
  const { items = [], selectedItem, onItemSelect, menuTitle } = useRouteParams<NavigationRoutes.Selector>();
  const navigation = useNavigation();
  // Read from the parameters on the first render only; later changes come from select.
  const [selectedKey, setSelectedKey] = useState(selectedItem?.key);

  // Choosing the marked entry again closes the screen without telling the caller. For a new one,
  // onItemSelect runs before the screen is popped.
  const select = (value: string) => {
    if (value !== selectedKey) {
      onItemSelect?.(value);
      setSelectedKey(value);
    }
    navigatePop(navigation);
  };

  return (
    <ScrollableScreenView testID="selector_screen">
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.title} testID="menu_title">
        {menuTitle ?? t(T.common.select)}
      </TextContentDetail>
      {items.map((options, index) => (
        <Fragment key={options[0]?.key ?? index}>
          {index > 0 && <View style={styles.gap} />}
          <RadioList
            onSelectionChange={select}
            options={options}
            selectedKey={selectedKey}
            style={styles.list}
          />
        </Fragment>
      ))}
      <View style={styles.end} />
    </ScrollableScreenView>
  );
};

/** Chooses one entry of a pick list and closes. */
export const SelectorScreen = Object.assign(Screen, {
  // Hangs on the component so that the header can be set up from the route parameters; the
  // defaults let it be called with none.
  navigationOptions: ({ screenTitle }: Partial<SelectorParams> = {}): HeaderOptions => ({
    title: screenTitle ?? t(T.routing.trailerType),
  }),
});

const styles = StyleSheet.create({
  title: { paddingTop: Spacing.InterSection, paddingHorizontal: Spacing.ScreenSide },
  list: { paddingHorizontal: Spacing.ScreenSide },
  gap: { height: Spacing.InterSection },
  end: { height: Spacing.DoubleInterSection },
});
