/*
 * Draws a save toggle and an optional alert toggle for one search. `SaveSearchAndAlerts` takes the
 * press handlers and the busy flag from `useSavedSearch` and passes them, with its remaining
 * props, to a button row that keeps no state. Whether the search is saved or has an alert comes
 * from the parent, so a toggle changes its look when the parent passes new values, not at the
 * press itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextContent } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import type { PersistentSearch } from '@/store/loadSearch/core/types';
import { SaveSearchIcon, SetAlertIcon } from './icons';
import { useSavedSearch } from './useSavedSearch';

type ToggleProps = {
  icon: ReactNode;
  title: string;
  /**
   * Colours the title only; the caller must choose an icon and a title that match this state.
   */
  isOn: boolean;
  disabled: boolean;
  onPress: () => void;
  testID: string;
};

/**
 * The title is also the accessibility label, so a change of state renames the button for screen
 * readers and for tests that find it by label.
 */
const Toggle = ({ icon, title, isOn, disabled, onPress, testID }: ToggleProps) => (
  <Touchable
    accessibilityLabel={title}
    colorRipple={ColorGroup.RIPPLE_ORANGE}
    disabled={disabled}
    onPress={onPress}
    style={styles.button}
    testID={testID}
  >
    <View style={styles.content}>
      {icon}
      <TextContent color={isOn ? ColorGroup.MAIN_ORANGE : ColorGroup.SUBTEXT_GRAY} numberOfLines={1}>
        {title}
      </TextContent>
    </View>
  </Touchable>
);

type ButtonsProps = {
  isLoading: boolean;
  isSearchSaved: boolean;
  isAlertSet: boolean;
  /**
   * False leaves the alert toggle out altogether instead of disabling it.
   */
  isSearchAlertsActive: boolean;
  saveButtonId: string;
  saveAlertId: string;
  onSavePress: () => void;
  onSetAlert: () => void;
  /** A change is on its way. */
  isLoadingAlertSavedButtons: boolean;
};

const SaveSearchAndAlertsButtons = ({
  isLoading,
  isSearchSaved,
  isAlertSet,
  isSearchAlertsActive,
  saveButtonId,
  saveAlertId,
  onSavePress,
  onSetAlert,
  isLoadingAlertSavedButtons,
}: ButtonsProps) => {
  // An empty view takes the place of both toggles while loading, so neither can be pressed.
  if (isLoading) return <View />;
  const { savedSearch, saveSearch } = T.loadSearch.searchOptions;
  return (
    <View style={styles.row}>
      <Toggle
        disabled={isLoadingAlertSavedButtons}
        icon={<SaveSearchIcon isSaved={isSearchSaved} />}
        isOn={isSearchSaved}
        onPress={onSavePress}
        testID={saveButtonId}
        title={t(isSearchSaved ? savedSearch : saveSearch)}
      />
      {isSearchAlertsActive && (
        <Toggle
          disabled={isLoadingAlertSavedButtons}
          icon={<SetAlertIcon isSet={isAlertSet} />}
          isOn={isAlertSet}
          onPress={onSetAlert}
          testID={saveAlertId}
          title={t(isAlertSet ? T.common.removeAlert : T.common.setAlert)}
        />
      )}
    </View>
  );
};

/**
 * The handlers and the busy flag are omitted because the hook supplies them; a caller gives only
 * the state and the search.
 */
type Props = Omit<ButtonsProps, 'onSavePress' | 'onSetAlert' | 'isLoadingAlertSavedButtons'> & {
  search: PersistentSearch;
  /** Searches that have an alert. */
  alertCount: number;
};

/** Saves the search whose results are shown, and sets its alert. */
export const SaveSearchAndAlerts = ({ search, alertCount, ...rest }: Props) => {
  // Read from `rest` without being taken out of it, since the buttons need both values as well.
  const { isSearchSaved, isAlertSet } = rest;
  // Both toggles share one busy flag, so a pending save also blocks the alert toggle, and the
  // reverse.
  const { toggleSaved, toggleAlert, isBusy } = useSavedSearch({
    search,
    isSearchSaved,
    isAlertSet,
    alertCount,
  });
  return (
    <SaveSearchAndAlertsButtons
      {...rest}
      isLoadingAlertSavedButtons={isBusy}
      onSavePress={toggleSaved}
      onSetAlert={toggleAlert}
    />
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  button: { justifyContent: 'center', height: 44 },
  content: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
