/**
 * Holds the English text for a company's own details, for the lists of favorite, blocked and
 * onboarded companies, and for the company info screen. The exports are plain nested objects with
 * no logic. The module is spread into the combined object in english.ts, so an export name becomes
 * a top-level key there and renaming one moves its text.
 */
export const company = {
  address: 'Address',
  factorable: 'Factorable',
  preApproved: 'Pre-approved by',
  website: 'Website',
  tia: 'TIA Member',
  yes: 'Yes',
  no: 'No',
};

/**
 * Bulk and single actions are worded apart: the deleteDialog texts speak of all companies, while
 * the menu entries fit one company. Swapping them would misstate how much is about to be removed.
 */
export const companiesScreen = {
  headerButton: 'Clear all',
  favorites: 'Favorites',
  blocked: 'Blocked',
  onboarded: 'Onboarded',
  searchLabel: 'Filter by name',
  menu: {
    remove: 'Remove',
    unblock: 'Unblock',
    favorite: 'Favorite',
    remove_favorite: 'Remove favorite',
    mark_onboarded: 'Mark as onboarded',
    unmark_onboarded: 'Unmark onboarded',
  },
  deleteDialog: {
    titleFavorites: 'Remove favorites',
    contentFavorites: 'Are you sure you want to remove all companies from your favorites?',
    titleBlocked: 'Unblock companies',
    contentBlocked: 'Are you sure you want to unblock all companies?',
  },
  toast: {
    updateError: 'Error updating company preferences',
    updateSuccess: 'Company preferences updated.',
  },
  noBlockedCompanies: {
    title: 'No companies blocked',
    subTitle: 'To block a company from your results, click the more options icon when viewing a load.',
  },
  noFavoriteCompanies: {
    title: 'No favorites saved',
    subTitle: 'To save a company as your favorite, click the more options icon when viewing a load.',
  },
  noOnboardedCompanies: {
    title: 'No onboarded companies',
    subTitle:
      'To mark a company that you`ve already onboarded with, click the more option icon when viewing a load.',
  },
};

/**
 * The filter labels onboarded and favorite repeat the wording used in companiesScreen, so a
 * changed term has to be changed in both objects. The blockedHidden label covers two states under
 * one text.
 */
export const companyInfoScreen = {
  header: 'Company info',
  title: 'Company',
  moreDetails: 'More details',
  phoneNumber: 'Phone',
  authority: 'Authority',
  authIssuance: 'Authority issuance',
  cityState: 'City/State',
  filters: {
    onboarded: 'Onboarded',
    favorite: 'Favorites',
    blockedHidden: 'Blocked/Hidden',
  },
};
