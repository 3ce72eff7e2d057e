/*
 * Shows the states and provinces on two tabs and keeps the selection in the store under the key of
 * the screen that asked. On opening it writes the initial selection there, and taps then change
 * that entry. The asking screen reads the result from the store, so nothing is handed back through
 * navigation. Key, initial selection and maximum arrive as route parameters, with defaults for
 * those left out.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  createStatePickerNavigationParameters,
  INITIAL_SELECTED_STATES,
  MAX_SELECTION_PARAMETER_NAME,
  ORIGIN_SCREEN_NAME,
} from '@/component/account/companyForm/statePicker';
import { StateToggle, ToggleSize } from '@/component/locationPicker/StateToggle';
import { ColoredScrollView } from '@/component/ui/container/containers';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { StyledTabView } from '@/component/ui/picker/StyledTabView';
import { TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { selectState, setStateSelection } from '@/store/statePicker/actions';
import { CA_PROVINCES, STATES } from '@/util/domain/region';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';

const countries = {
  USA: { tab: T.statePicker.tabs.us, label: T.locationPicker.options.usa, codes: STATES },
  CA: { tab: T.statePicker.tabs.ca, label: T.locationPicker.options.canada, codes: CA_PROVINCES },
} as const;

type ToggleProps = {
  testID: string;
  label: string;
  codes: readonly string[];
  selected: readonly string[];
  onSelect: (code: string) => void;
};

export const StateToggleContainer = ({ testID, label, codes, selected, onSelect }: ToggleProps) => {
  // The width is cut to a whole number of toggles, so that the centred block has no gap on its
  // right. With 343 of room and toggles of 60, the remainder 43 is taken off and five fit in 300.
  const room = useWindowDimensions().width - 2 * Spacing.InterSection;
  return (
    <View style={[styles.block, { width: room - (room % ToggleSize) }]} testID={testID}>
      <TextContentBold style={styles.label}>{label}</TextContentBold>
      <View style={styles.toggles}>
        {codes.map(code => (
          <StateToggle isSelected={selected.includes(code)} key={code} onSelect={onSelect} state={code} />
        ))}
      </View>
    </View>
  );
};

/**
 * One shared array, so a key without a selection does not produce a new reference on each render.
 */
const NONE: readonly string[] = [];
const defaults = createStatePickerNavigationParameters();

/** Lets the user choose states and provinces for the screen that asked. */
export const StatePickerScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  // Route parameters come last and so override the defaults.
  const params = { ...defaults, ...useRouteParams<NavigationRoutes.StatePicker>() };
  const { [ORIGIN_SCREEN_NAME]: key, [MAX_SELECTION_PARAMETER_NAME]: maximum } = params;
  // Held in state so that it keeps its identity. If the effect below depended on a fresh array, it
  // would run again and overwrite what the user has chosen.
  const [initial] = useState(params[INITIAL_SELECTED_STATES]);
  const selected = useSelector(({ statePicker }) => statePicker.statesMap[key]) ?? NONE;
  // The Canadian tab opens first when none of the initial codes is a US state: `ON` alone leads
  // there, while `ON` with `TX`, or no code at all, opens the US tab.
  const isCanadian = initial.length > 0 && !initial.some(code => STATES.includes(code));
  const [index, setIndex] = useState(isCanadian ? 1 : 0);

  // `void` discards the result of dispatch, since an effect may return nothing but a cleanup
  // function.
  useEffect(() => void dispatch(setStateSelection(key, initial)), [dispatch, initial, key]);

  const choose = (code: string) => {
    // For a single choice the new code replaces the old one, and the store is written before the
    // screen closes.
    if (maximum === 1) {
      dispatch(setStateSelection(key, [code]));
      navigatePop(navigation);
    } else if (selected.length < maximum) dispatch(selectState(key, code));
  };

  return (
    <StyledTabView
      initialLayout={{ width }}
      navigationState={{
        index,
        routes: (['USA', 'CA'] as const).map(country => ({
          key: country,
          title: t(countries[country].tab),
          testID: `tab_${country}`,
        })),
      }}
      onIndexChange={setIndex}
      renderScene={({ route: { key: country } }) => {
        // Both tabs get the same `selected` list, so the maximum applies to states and provinces
        // together.
        const { label, codes } = countries[country];
        return (
          <ColoredScrollView backgroundColor={ColorGroup.BACKGROUND} style={styles.page}>
            <StateToggleContainer
              codes={codes}
              label={t(label)}
              onSelect={choose}
              selected={selected}
              testID={`states_${country}`}
            />
          </ColoredScrollView>
        );
      }}
    />
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  block: { alignSelf: 'center', paddingVertical: Spacing.InterSection },
  label: { textAlign: 'center', marginBottom: Spacing.InterElementVertical },
  toggles: { flexDirection: 'row', flexWrap: 'wrap' },
});
