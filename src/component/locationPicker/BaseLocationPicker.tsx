/*
 * Draws the list behind the location pickers: the text input as the first section, and below it
 * either the suggestions for the typed text or the fixed options. The text, the suggestions and
 * the choice of section come in as props, and every change goes out through callbacks. The only
 * state kept here is a ref that remembers whether new suggestions still have to be scrolled to.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { LocationInput } from '@/component/loadSearch/form/LocationInput';
import { NextPageError } from '@/component/loadSearch/results/list/furniture';
import { ListItem } from '@/component/ui/list/ListItem';
import { SectionList, type SectionListRef } from '@/component/ui/list/SectionList';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { Spacing } from '@/component/ui/theme/tokens';
import { Device } from '@/platform/device';
import type { LoadLocation, LocationSuggestion } from '@/util/location/types';
import { locationMatchToLoadLocation } from '@/util/search/locations';
import { type LocationPickerRow, OPTIONTYPE_CUSTOM, OPTIONTYPE_SIMPLE } from './options';
import { withKeyboardHeight } from './withKeyboardHeight';

/** `close`: the choice is made, and the picker has done its work. */
export type SelectLocation = (location: LoadLocation, close: boolean) => void;

type BaseLocationPickerProps = {
  label: string;
  placeholder: string;
  /** Chosen states stand in the input as chips and keep it from being typed in. */
  selectedLocation?: LoadLocation;
  locationText: string;
  finalSelectLocation: SelectLocation;
  locationSuggestions: readonly LocationSuggestion[];
  /** Given when the suggestions for the text could not be had. */
  onRetry?: () => void;
  /**
   * Switches the second section as a whole: suggestions and options are never listed together.
   */
  showSuggestions: boolean;
  locationOptions: readonly LocationPickerRow[];
  updateLocationText: (text: string) => void;
  clearLocation: () => void;
  onLocationInputFocus: () => void;
};

/**
 * A custom row brings its own element, such as the input or the retry row; the others are drawn as
 * a list item from their fields.
 */
const renderRow = ({ item }: { item: LocationPickerRow }) => {
  if (item.type === OPTIONTYPE_CUSTOM) return <>{item.customItem}</>;
  const { title, leftSVG, textColor, style, onPress, isLoading } = item;
  return (
    <ListItem
      accessibilityLabel={title}
      leftIcon={leftSVG}
      onPress={onPress}
      rightIcon={isLoading && <ActivityIndicator testID="loading" />}
      style={style}
      textColor={textColor}
      title={title}
    />
  );
};

/** Every row counts as seen once all of it shows. */
const viewability = { itemVisiblePercentThreshold: 100 };
/**
 * A failed scroll is dropped. React Native's lists raise an error when they cannot reach a row and
 * have no handler for it.
 */
const ignore = () => undefined;

const LocationList = ({
  label,
  placeholder,
  selectedLocation,
  locationText,
  finalSelectLocation,
  locationSuggestions,
  onRetry,
  showSuggestions,
  locationOptions,
  updateLocationText,
  clearLocation,
  onLocationInputFocus,
  keyboardHeight,
}: BaseLocationPickerProps & { keyboardHeight: number }) => {
  // Needed only to scroll back to the top when suggestions arrive.
  const list = useRef<SectionListRef<LocationPickerRow>>(null);

  // New suggestions start at their first; scrolling has to wait until they are laid out.
  const hasNewSuggestions = useRef(false);
  useEffect(() => {
    if (showSuggestions && locationSuggestions.length > 0) hasNewSuggestions.current = true;
  }, [showSuggestions, locationSuggestions]);
  // Kept in a ref because React Native's lists do not accept a changed onViewableItemsChanged
  // after the first render. It reads nothing but refs, so the first version never goes stale. The
  // flag is cleared before scrolling: the user's own scrolling calls this too, and would otherwise
  // be pulled back to the top.
  const scrollToNewSuggestions = useRef(() => {
    if (!hasNewSuggestions.current) return;
    hasNewSuggestions.current = false;
    list.current?.scrollToLocation({ sectionIndex: 0, itemIndex: 0, animated: false });
  }).current;

  // The input is a row of the list, so it scrolls along with the rest. Section 0 holds nothing
  // else, and scrolling there shows the first suggestions right below it.
  const input: LocationPickerRow = {
    type: OPTIONTYPE_CUSTOM,
    key: 'inputField',
    customItem: (
      <LocationInput
        autoFocus={false}
        label={label}
        location={selectedLocation}
        locationInputValue={locationText}
        onChangeText={updateLocationText}
        onClear={clearLocation}
        onFocus={onLocationInputFocus}
        placeholder={placeholder}
        style={styles.input}
        textEditingMode
      />
    ),
  };
  // Type and position are part of the key, since places can share a label.
  const suggestions: LocationPickerRow[] = locationSuggestions.map(suggestion => {
    const { label: title = '', type, latitude, longitude } = suggestion;
    return {
      type: OPTIONTYPE_SIMPLE,
      key: `${title}${type}${latitude}${longitude}`,
      title,
      // A tapped suggestion is a finished choice, hence the true for close.
      onPress: () => finalSelectLocation(locationMatchToLoadLocation(suggestion), true),
    };
  });

  // Comes after the suggestions and is therefore seen only while showSuggestions is true.
  if (onRetry) {
    suggestions.push({
      type: OPTIONTYPE_CUSTOM,
      key: 'retry',
      customItem: <NextPageError onRetry={onRetry} />,
    });
  }

  // With "handled" a tap on a row counts at once while the keyboard is open, instead of only
  // closing it. The margin keeps the last rows above the keyboard on iOS; on Android it stays 0.
  return (
    <SectionList
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ key }) => key}
      onScrollToIndexFailed={ignore}
      onViewableItemsChanged={scrollToNewSuggestions}
      ref={list}
      renderItem={renderRow}
      sections={[{ data: [input] }, { data: showSuggestions ? suggestions : locationOptions }]}
      style={{ marginBottom: Device.isiOS ? keyboardHeight : 0 }}
      testID="location_picker"
      viewabilityConfig={viewability}
    />
  );
};

/**
 * Supplies keyboardHeight, which is why users of the picker do not pass it.
 */
export const BaseLocationPicker = withKeyboardHeight(LocationList);

const styles = StyleSheet.create({ input: { margin: Spacing.ScreenSide } });
