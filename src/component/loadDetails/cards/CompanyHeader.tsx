/*
 * Shows the poster's name, the age of the posting and two toggle buttons. No copy of the marks is
 * kept here: a press dispatches the wanted value, and the buttons follow whatever
 * getLoadBrokerStatus reads from the load at the next render. Tagging as onboarded goes through a
 * dialog first, while the other changes are dispatched at once.
 */
import { StyleSheet, View } from 'react-native';
import { BlockIcon, FavoriteButtonIcon, OnboardedButtonIcon } from '@/component/companies/marks';
import { showTagAsOnboardedDialog } from '@/component/companies/tagDialogs';
import { useComputedAge } from '@/component/loadSearch/results/card/age';
import { CircleTouchableIconView } from '@/component/ui/button/CircleTouchableIconView';
import { useDispatch } from '@/component/ui/hooks/store';
import { TextContentDetail, TextTitle } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { favoriteBrokers, onboardBrokers } from '@/store/companies/actions';
import { dismissDialog } from '@/store/dialog/actions';
import type { Load } from '@/util/domain/load';
import { getLoadBrokerStatus } from '@/util/load/status';
import { shortStringifyAge } from '@/util/load/text';

/**
 * In seconds, 8 × 3600, so the age compared with it has to be in seconds too.
 */
const EIGHT_HOURS = 28_800;

const PostingAge = ({ load }: { load: Load }) => {
  const age = useComputedAge(load);
  // A missing, zero or negative age draws nothing at all, not even an empty text.
  if (!age || age <= 0) return null;
  // The visible text is this short form at any age; only the spoken label switches. An age of
  // 28,800 is still read out in the short form, while 28,801 is read out as the overEight phrase.
  const text = shortStringifyAge(age);
  const texts = T.loadDetails.accessibility.loadDetailsCompanyHeader;
  return (
    <TextContentDetail
      accessibilityLabel={t(texts.age, { age: age > EIGHT_HOURS ? t(texts.overEight) : text })}
      color={ColorGroup.SUBTEXT_GRAY}
      numberOfLines={1}
      testID="age"
    >
      {text}
    </TextContentDetail>
  );
};

/** Who posted the load, and the user's marks on him. */
export const LoadDetailsCompanyHeader = ({ load }: { load: Load }) => {
  const dispatch = useDispatch();
  const { isFavorite, isBlocked, onboarded } = getLoadBrokerStatus(load);
  const { poster } = load;
  const { menu } = T.loadDetails;

  // The action names the company by id, so for a poster without one the call quietly does nothing.
  const onboard = (value: boolean) => {
    if (poster?.id) dispatch(onboardBrokers([{ id: poster.id, onboarded: value }]));
  };
  // Taking the mark away needs no consent and ends here; setting it only opens the dialog, and
  // nothing is dispatched to the company until the user agrees.
  const changeOnboarded = () => {
    if (onboarded) {
      onboard(false);
      return;
    }
    // Keeps the poster of the render in which the dialog was opened. The dialog has to be
    // dismissed explicitly, and this happens even when a missing id has made onboard do nothing.
    const onYes = () => {
      onboard(true);
      dispatch(dismissDialog());
    };
    dispatch(showTagAsOnboardedDialog({ onYes }));
  };
  // Sends the opposite of the status last rendered, not of the status in the store. Two presses
  // before the next render therefore send the same value twice and do not cancel each other.
  const changeFavorite = () => {
    if (poster?.id) dispatch(favoriteBrokers([{ id: poster.id, favorite: !isFavorite }]));
  };

  return (
    <View style={styles.header} testID="company_header">
      <View style={styles.texts}>
        <TextTitle testID="poster_name">{`${poster?.name ?? ''} `}</TextTitle>
        <View style={styles.line}>
          {isBlocked && <BlockIcon style={styles.block} testID="blocked" />}
          <PostingAge load={load} />
        </View>
      </View>
      <CircleTouchableIconView
        accessibilityLabel={t(onboarded ? menu.removeOnboarded : menu.tagOnboarded)}
        isOn={onboarded}
        onPress={changeOnboarded}
        testID="onboarded_button"
      >
        <OnboardedButtonIcon isOnboarded={onboarded} />
      </CircleTouchableIconView>
      <CircleTouchableIconView
        accessibilityLabel={t(isFavorite ? menu.removeFavorite : menu.favorite)}
        isOn={isFavorite}
        onPress={changeFavorite}
        testID="favorite_button"
      >
        <FavoriteButtonIcon isFavorite={isFavorite} />
      </CircleTouchableIconView>
    </View>
  );
};

/**
 * The texts take all the width that is left, which holds the two buttons at the far edge.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  block: { marginRight: Spacing.InterElementHorizontalSmall },
});
