/*
 * Gives the full-screen messages for a failed search and for empty results. The two empty ones
 * come from noLoadsMessage and differ in their texts alone.
 */
import { NoLoadsIcon } from '@/component/ui/icon/illustration/emptyStates';
import { FullScreenMaintenanceMessage, FullScreenMessage } from '@/component/ui/message/FullScreenMessage';
import { T, t, type TextKey } from '@/i18n/t';

type Props = { onButtonPress?: () => void };

const { errorFetchingResults, noResults, similarLoads } = T.loadSearch;

export const LoadSearchErrorMessage = ({ onButtonPress }: Props) => (
  <FullScreenMaintenanceMessage
    buttonLabel={t(errorFetchingResults.buttonLabel)}
    onButtonPress={onButtonPress}
    subtitle={t(errorFetchingResults.subtitle)}
    title={t(errorFetchingResults.title)}
  />
);

/**
 * Call it at module level, not while drawing: each call makes a new component type, and React
 * would unmount the old one and mount the new. The texts are keys, translated when the message is
 * drawn.
 */
const noLoadsMessage = (texts: { title: TextKey; subtitle: TextKey; button: TextKey }) => {
  const NoLoadsMessage = ({ onButtonPress }: Props) => (
    <FullScreenMessage
      buttonLabel={t(texts.button)}
      image={<NoLoadsIcon />}
      onButtonPress={onButtonPress}
      subtitle={t(texts.subtitle)}
      title={t(texts.title)}
    />
  );
  return NoLoadsMessage;
};

export const LoadSearchNoResultsErrorMessage = noLoadsMessage({
  title: noResults.title,
  subtitle: noResults.subtitle,
  button: similarLoads.showButton,
});

export const MapSearchNoLoadsErrorMessage = noLoadsMessage({
  title: T.mapSearchScreen.noResults.title,
  subtitle: T.mapSearchScreen.noResults.subtitle,
  button: errorFetchingResults.buttonLabel,
});
