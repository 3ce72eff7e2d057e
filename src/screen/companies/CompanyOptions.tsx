/*
 * Offers the tag changes for a company in the header menu, with entries and order chosen by the
 * list it was opened from. The current tags come from `useCompanyTags` and decide whether an entry
 * sets a tag or removes it.
 */
import { HeaderOverflowMenu, type OverflowMenuItem } from '@/component/ui/list/OverflowMenu';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import { CompaniesFilter } from '@/store/companies/types';
import { useCompanyTags } from './useCompanyTags';

/** The tags that matter on the list which the user came from. */
export const CompanyOptions = ({ id }: { id: string }) => {
  const { tags, openedFrom, changeOnboarded, changeFavorite, unblockFromList } = useCompanyTags(id);
  const { menu } = T.companiesScreen;
  // A company reached by another way than a list has no menu.
  if (!openedFrom) return null;

  const onboarded: OverflowMenuItem = {
    name: t(tags.onboarded ? menu.unmark_onboarded : menu.mark_onboarded),
    onPress: changeOnboarded,
  };
  const favorite: OverflowMenuItem = {
    name: t(tags.favoriteBroker ? menu.remove_favorite : menu.favorite),
    onPress: changeFavorite,
  };
  // Each filter needs an entry here. The blocked list offers unblocking in place of the favorite
  // entry, through a variant of the action meant for that list.
  const items = {
    [CompaniesFilter.FAVORITES]: [onboarded, favorite],
    [CompaniesFilter.BLOCKED]: [onboarded, { name: t(menu.unblock), onPress: unblockFromList }],
    [CompaniesFilter.ONBOARDED]: [favorite, onboarded],
  };
  return (
    <HeaderOverflowMenu
      colorRipple={ColorGroup.RIPPLE_GREEN}
      items={items[openedFrom]}
      testID="company_menu"
    />
  );
};
