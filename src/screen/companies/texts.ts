/*
 * Maps a company filter to the translation keys for its row, its list header and its empty state.
 * The values are keys and not finished strings, so whoever reads them still has to pass them
 * through `t`.
 */
import { T } from '@/i18n/t';
import { CompaniesFilter } from '@/store/companies/types';

const { companiesScreen, companyInfoScreen } = T;

/** How each list is called and what it says when it is empty. */
export const textsOfFilter = {
  [CompaniesFilter.ONBOARDED]: {
    row: companiesScreen.onboarded,
    header: companyInfoScreen.filters.onboarded,
    empty: companiesScreen.noOnboardedCompanies,
  },
  [CompaniesFilter.FAVORITES]: {
    row: companiesScreen.favorites,
    header: companyInfoScreen.filters.favorite,
    empty: companiesScreen.noFavoriteCompanies,
  },
  [CompaniesFilter.BLOCKED]: {
    row: companiesScreen.blocked,
    header: companyInfoScreen.filters.blockedHidden,
    empty: companiesScreen.noBlockedCompanies,
  },
};
