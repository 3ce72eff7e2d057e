/*
 * Offers the ways to show a result list as ready-made options, and groups them for screens that
 * lack one of the views. The titles are translated once, when this module loads, so a later change
 * of language does not reach them.
 */
import { T, t } from '@/i18n/t';

/** How a result list is shown. */
export enum ViewField {
  Card = 'Card',
  List = 'List',
  Map = 'Map',
}

export type ViewOption = { id: string; title: string; field: ViewField };

export const CardView: ViewOption = { id: '0', title: t(T.common.viewKeys.cards), field: ViewField.Card };
export const ListView: ViewOption = { id: '1', title: t(T.common.viewKeys.list), field: ViewField.List };
export const MapView: ViewOption = { id: '2', title: t(T.common.viewKeys.map), field: ViewField.Map };

/**
 * The lists share the same option objects, so an option from one can be found in another by
 * identity.
 */
export const KeysView = [CardView, ListView, MapView];
export const KeysViewWithoutMap = [CardView, ListView];
export const KeysWithoutList = [CardView, MapView];
export const JustCardKey = [CardView];

/** The screens whose view the service remembers. */
export enum WebViewPages {
  FindLoads = 'FindLoads',
  MyLoads = 'MyLoads',
  LoadAvailability = 'LoadAvailability',
  BrokerLoads = 'BrokerLoads',
  CompanySearch = 'CompanySearch',
}
