/*
 * Lists recent search locations under a title and reports the pressed one. Locations that would
 * have no text are left out first, and if none remain the whole panel disappears.
 */
import { StyleSheet } from 'react-native';
import { ColoredSurface } from '@/component/ui/container/containers';
import { ListItem } from '@/component/ui/list/ListItem';
import { TextContentBold } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { RecentLocationType } from '@/util/domain/region';
import { recentLocationFormatter } from '@/util/location/text';
import type { RecentLocation } from '@/util/location/types';

/** A position without its city would be a row without a text. */
const hasName = ({ type, address }: RecentLocation) =>
  type !== RecentLocationType.Geolocation || !address || Boolean(address.city);

type Props = {
  locations: readonly RecentLocation[];
  onLocationSelect: (location: RecentLocation) => void;
};

export const RecentSearchLocations = ({ locations, onLocationSelect }: Props) => {
  // Filtering comes before the check for an empty list; otherwise the title could stand above no
  // rows at all.
  const named = locations.filter(hasName);
  if (named.length === 0) return null;
  return (
    <ColoredSurface style={styles.panel}>
      <TextContentBold style={styles.title}>{t(T.common.recentSearch.title)}</TextContentBold>
      {named.map((location, index) => {
        // The index in the key keeps rows apart whose names are the same, or empty when the
        // formatter finds none.
        const name = recentLocationFormatter(location) ?? '';
        return (
          <ListItem
            accessibilityLabel={name}
            key={`${index}_${name}`}
            onPress={() => onLocationSelect(location)}
            title={name}
          />
        );
      })}
    </ColoredSurface>
  );
};

/**
 * The elevation casts a shadow on Android only.
 */
const styles = StyleSheet.create({
  panel: { marginTop: Spacing.InterSection, elevation: 4 },
  title: { marginTop: Spacing.InterSection, marginHorizontal: Spacing.ScreenSide },
});
