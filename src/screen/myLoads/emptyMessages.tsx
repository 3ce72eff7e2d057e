/*
 * Picks the picture and texts for a list without loads. A table maps each filter to text keys,
 * which are translated only when a message is asked for.
 */
import { NoLoadsIcon } from '@/component/ui/icon/illustration/emptyStates';
import { T, t, type TextKey } from '@/i18n/t';
import { Filter } from '@/store/myLoads/filters';

type Message = { title: TextKey; content?: TextKey };

const { emptyResult } = T.common.myLoads;

/**
 * Keeps the title but puts the shared status text in place of any content the message had.
 */
const changedByStatus = ({ title }: Message): Message => ({
  title,
  content: emptyResult.updateStatusContent,
});

/**
 * The Record type demands an entry for every Filter, so a new filter fails to compile until it has
 * a message here.
 */
const messages: Record<Filter, Message> = {
  [Filter.Viewed]: emptyResult.viewed,
  [Filter.Saved]: emptyResult.saved,
  [Filter.Called]: emptyResult.called,
  [Filter.Contacted]: emptyResult.called,
  [Filter.Booked]: changedByStatus(emptyResult.booked),
  [Filter.ScheduledForPickup]: changedByStatus(emptyResult.scheduled),
  [Filter.PickupComplete]: changedByStatus(emptyResult.picked),
  [Filter.LoadEnRoute]: changedByStatus(emptyResult.enRoute),
  [Filter.Delivered]: changedByStatus(emptyResult.delivered),
  [Filter.Hidden]: emptyResult.hidden,
};

/** Says how loads come onto the list. */
export const emptyMessageOf = (filter: Filter) => {
  const { title, content } = messages[filter];
  return { image: <NoLoadsIcon />, title: t(title), subtitle: content && t(content) };
};
