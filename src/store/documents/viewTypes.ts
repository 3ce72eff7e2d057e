/*
 * Pairs each view type with its label and builds the options for choosing one, translating on
 * every call instead of once at load.
 */
import { T, t } from '@/i18n/t';
import { ViewType } from './types';

const { folders, dates, types } = T.common.myDocuments.viewTypeOptions;
const texts = { [ViewType.Folders]: folders, [ViewType.Dates]: dates, [ViewType.Types]: types };

export const displayValueFromViewType = (viewType: ViewType): string => t(texts[viewType]);

export const viewOptions = () =>
  Object.values(ViewType).map(value => ({
    id: value,
    key: value,
    value,
    displayValue: displayValueFromViewType(value),
  }));
