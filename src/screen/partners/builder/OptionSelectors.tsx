/*
 * Shows the options of an offer as a list and stores the tapped one in one step of an open
 * request. Two thin screens fix the offer, the step and the title; the shared selector reads the
 * current choice from the offer's slice by requestKey, writes the new one back and returns to the
 * screen before it. The options come from useFundingOptions, and the list appears only when they
 * are loaded and not empty.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { fuelAdvance, getPaidFaster, type Offer, useFundingOptions } from '@/component/partners/offers';
import { InfoButton } from '@/component/ui/button/InfoButton';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { SelectionListItem, SelectionListScreen } from '@/component/ui/selection/SelectionListScreen';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { FontSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { showSimplePrompt } from '@/store/dialog/actions';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';

type Props = {
  offer: Offer;
  /**
   * Serves both as the key for reading the current choice and as the key of the update, so it must
   * name a step that holds one of the offer's options.
   */
  step: 'fundingType' | 'paymentSchedule';
  title: ReactNode;
  /** Of the screen, for analytics. */
  location: string;
};

/** One of the partner's options for one step of a request. */
const OptionSelector = ({ offer, step, title, location }: Props) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { requestKey = '' } = useRouteParams<NavigationRoutes.FuelAdvanceFundingType>();
  const { slice, update, fetchOptions } = offer.requests;
  const { options, isLoading } = useFundingOptions(offer);
  // Only the name is taken, and rows are compared by it. An option that was fetched anew is a
  // different object but still shows as selected.
  const selected = useSelector(state => state[slice].open[requestKey]?.steps[step]?.name);

  // Must come before the check for an empty list; otherwise the maintenance message would show
  // while the first options are still on their way.
  if (isLoading) return <LoadingPage />;
  // Reached when loading has ended without options. The button asks for them again.
  if (options.length === 0)
    return <FullScreenMaintenanceMessage onButtonPress={() => dispatch(fetchOptions())} />;
  return (
    <SelectionListScreen
      data={options}
      renderItem={({ item }) => (
        <SelectionListItem
          accessibilityLabel={item.friendlyName}
          eventData={{ feature: offer.code, location, action: item.name }}
          item={{ title: item.friendlyName, isSelected: item.name === selected }}
          onPress={() => {
            // The whole option is stored, not just its name. With step "fundingType" the update is
            // { fundingType: item }, so the other steps are not part of it.
            dispatch(update(requestKey, { [step]: item }));
            navigatePop(navigation);
          }}
          testID={`option_${item.name}`}
          textStyle={styles.option}
        />
      )}
      title={title}
    />
  );
};

export const FuelAdvanceFundingType = () => (
  <OptionSelector
    location="Funds"
    offer={fuelAdvance}
    step="fundingType"
    title={t(T.quotes.fuelAdvance.requestBuilder.fundingTypes.title)}
  />
);

/**
 * Unlike the funding type screen, this one needs dispatch itself, because the button beside its
 * title opens an explanatory dialog.
 */
export const GetPaidFasterPaymentScheduleSelectorScreen = () => {
  const dispatch = useDispatch();
  const { title, dialog } = T.quotes.getPaidFaster.requestBuilder.paymentScheduleSelector;
  return (
    <OptionSelector
      location="PaySched"
      offer={getPaidFaster}
      step="paymentSchedule"
      title={
        <View style={styles.title}>
          <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>{t(title)}</TextContentDetail>
          <InfoButton
            onPress={() => dispatch(showSimplePrompt({ title: t(dialog.title), content: t(dialog.content) }))}
            testID="schedule_info"
          />
        </View>
      }
    />
  );
};

const styles = StyleSheet.create({
  option: { fontSize: FontSize.ContentDetail },
  title: { flexDirection: 'row', alignItems: 'center', padding: Spacing.ScreenSide },
});
