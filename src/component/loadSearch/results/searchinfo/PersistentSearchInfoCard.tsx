/*
 * Places the formatted modifiedOn above the search criteria by passing it as the children of
 * SearchRequestInfoCard. The press handler and the compact setting go through to that card
 * unchanged.
 */
import { TextBody } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import type { PersistentSearch } from '@/store/loadSearch/core/types';
import { formatDateYYYYMMDDFromNow } from '@/util/date/fromNow';
import { SearchRequestInfoCard } from './SearchRequestInfoCard';

type Props = { item: PersistentSearch; isLocationCompact?: boolean; onPress: () => void };

/** A recent or saved search, with the time when it was last used. */
export const PersistentSearchInfoCard = ({ item: { search, modifiedOn }, ...rest }: Props) => (
  <SearchRequestInfoCard {...rest} search={search}>
    <TextBody color={ColorGroup.SUBTEXT_GRAY} testID="search_date">
      {formatDateYYYYMMDDFromNow(modifiedOn)}
    </TextBody>
  </SearchRequestInfoCard>
);
