/*
 * Draws the parts of the truck post form, from the two ends of the trip down to the anonymous
 * switch. The parts keep no state of their own, and data takes two paths. The locations part sends
 * each edit to the store through `truckPostingActions`, while truck, size, rate and anonymity come
 * in as `values` and go back through `change` as partial changes. The dates part just shows the
 * days it is given and leaves picking and clearing to its callbacks. Explanations open as dialogs
 * through the store.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ABLocationPicker } from '@/component/loadSearch/form/ABLocationPicker';
import { renderPickupDateChipsContainer } from '@/component/loadSearch/form/dates';
import { canStandAt, type TruckPostValues, validateDesiredRate } from '@/component/truckPosts/postValues';
import { LengthAndWidthSliders } from '@/component/trucks/LengthAndWidthSliders';
import { InfoButton } from '@/component/ui/button/InfoButton';
import { ChoiceChip } from '@/component/ui/chip/chips';
import { useDispatch } from '@/component/ui/hooks/store';
import { CalendarIcon } from '@/component/ui/icon/loads';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ValidatedTextInput } from '@/component/ui/input/ValidatedTextInput';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { FakePickerField, FakePickerTextField } from '@/component/ui/picker/FakePickerField';
import { Checkbox } from '@/component/ui/selection/Checkbox';
import { TextContentBold, TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { createOkButton } from '@/store/dialog/buttons';
import { truckPostingActions } from '@/store/truckPosts/truckPosting';
import { EquipmentType } from '@/util/domain/equipment';
import { LoadSize } from '@/util/domain/load';
import { getStringifiedEquipmentTypeAndName } from '@/util/search/pickLists';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import type { PostForm } from './usePostForm';

const { postTruck } = T.common;
/**
 * Fills the two picker callbacks for which this form has no work: the press on the trip length,
 * which is hidden here, and the update of form fields.
 */
const nothing = () => undefined;

/**
 * A section without `info` gets no button beside its title.
 */
type SectionProps = { title: string; info?: () => void; children: ReactNode };

/**
 * The label of the info button ends with the section title, because the form shows more than one
 * such button and a screen reader would otherwise read them all alike.
 */
const Section = ({ title, info, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.title}>
      <TextContentBold>{title}</TextContentBold>
      {info && <InfoButton aria-label={`${t(T.loadGeneric.moreInfo)}: ${title}`} onPress={info} />}
    </View>
    {children}
  </View>
);

type LocationsProps = {
  /**
   * Not nullable here: `PostTruckForm` returns before it draws this part when there is no form
   * yet.
   */
  form: NonNullable<PostForm['form']>;
  isRealTime: boolean;
  /**
   * Both flags already take into account whether errors may be shown, so they go to the picker as
   * they are.
   */
  originError: boolean;
  destinationError: boolean;
};

/**
 * The rest parameter gathers `originError` and `destinationError` and spreads them into the picker
 * under the same names. A prop added to `LocationsProps` would reach the picker too, unless it is
 * taken out by name here.
 */
export const TruckPostLocationsForm = ({
  form: { location, pickup, dropoff, hasPickedLocation, locationEditFocus },
  isRealTime,
  ...errors
}: LocationsProps) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // Mind the order of arguments: `setRadius` takes the focus first, `updateLocationTextInput`
  // takes the text first.
  const { setRadius, setLocationEditFocus, swapLocations, updateLocationTextInput } = truckPostingActions;
  // A real-time post has no chosen origin: the picker gets `undefined`, a disabled field and the
  // label for the current location, even if the store still holds an origin. The swap button is
  // left out as well, since there is nothing to exchange. For other posts it appears when
  // `canStandAt` accepts the destination, because a swap puts that place where the truck stands.
  return (
    <ABLocationPicker
      {...errors}
      currentFocus={locationEditFocus}
      destLocation={location.destination}
      disabledLabel={t(T.loadGeneric.currentLocation)}
      dropoff={dropoff}
      hasPickedLocation={hasPickedLocation}
      isPickupRequired
      isSwapButtonDisplayed={!isRealTime && canStandAt(location.destination)}
      isTripLengthHidden
      onDropoffPress={() => navigatePush(navigation, NavigationRoutes.DropoffLocationPicker)}
      onPickupPress={() => navigatePush(navigation, NavigationRoutes.PickupLocationPicker)}
      onTripLengthPress={nothing}
      originLocation={isRealTime ? undefined : location.origin}
      pickup={pickup}
      setLocationEditFocus={focus => dispatch(setLocationEditFocus(focus))}
      setRadius={(focus, radius) => dispatch(setRadius(focus, radius))}
      shouldDisableOrigin={isRealTime}
      swap={() => dispatch(swapLocations())}
      updateFormFields={nothing}
      updateLocationTextInput={(text, focus) => dispatch(updateLocationTextInput(text, focus))}
    />
  );
};

type DatesProps = { dates: readonly string[]; isError: boolean; onPress: () => void; onClear: () => void };

/**
 * The chosen days are joined with spaces for the screen reader, so two days are read one after the
 * other and an empty list adds no text. The clear button needs at least one day. Everything but
 * `dates` passes straight to the field, including `isError`.
 */
export const TruckPostPickupDatesForm = ({ dates, ...field }: DatesProps) => (
  <FakePickerField
    {...field}
    accessibilityLabel={t(T.truckPostingEditScreen.accessibility.pickupDate, { dates: dates.join(' ') })}
    icon={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={CalendarIcon} />}
    label={t(T.truckPostingEditScreen.date)}
    showClearButton={dates.length > 0}
    style={styles.dates}
    testID="post_dates"
  >
    {renderPickupDateChipsContainer(dates, t(T.common.select))}
  </FakePickerField>
);

/**
 * A section sends just the fields it owns, so one section cannot overwrite what another has
 * changed since the last render.
 */
type ValuesProps = { values: TruckPostValues; change: (changes: Partial<TruckPostValues>) => void };

const { loadSizes, loadSizeTitle } = T.loadSearch.truckSpec;
/**
 * The order here is the order of the chips. `as const` keeps each entry a pair of size and title;
 * without it, both places would widen to the union of the two types and fit neither `change` nor
 * `t`.
 */
const sizes = [
  [LoadSize.TL, loadSizes.TL],
  [LoadSize.LTL, loadSizes.LTL],
] as const;

/**
 * The error mark belongs to the truck field alone; size, length and weight have none here.
 */
export const TruckFormWithSize = ({
  values: { equipmentType, displayName, size, length, weight },
  change,
  isError,
  onTruckPress,
}: ValuesProps & { isError: boolean; onTruckPress: () => void }) => {
  // Stays `undefined` until a truck is chosen. The field then shows the text that asks for a
  // choice, and the label is the bare title, its trailing space trimmed away.
  const truck = equipmentType && getStringifiedEquipmentTypeAndName(equipmentType, displayName);
  // The sliders report an array, of which the first number counts. If it is empty, the default
  // keeps the present figure: with a length of 40, `[]` sends 40 again and `[48]` sends 48. Both
  // sliders are disabled for power-only equipment. A chip always sends its own size, so a size can
  // be replaced here but not removed.
  return (
    <>
      <Section title={t(postTruck.postForm.availableCapacity)}>
        <FakePickerTextField
          accessibilityLabel={`${t(T.truckScreen.editTruck.trailerSelectionMenuTitle)} ${truck ?? ''}`.trim()}
          hasRightArrow
          isError={isError}
          label={t(T.routing.truckTrailerType)}
          onPress={onTruckPress}
          testID="post_truck_type"
          value={truck || t(T.common.select)}
        />
      </Section>
      <Section title={t(loadSizeTitle)}>
        <View style={styles.sizes}>
          {sizes.map(([value, title]) => (
            <ChoiceChip
              key={value}
              onSelected={() => change({ size: value })}
              selected={value === size}
              shouldDisableIfSelected
              testID={`post_size_${value}`}
              title={t(title)}
            />
          ))}
        </View>
        <LengthAndWidthSliders
          isDisabled={equipmentType === EquipmentType.PowerOnly}
          length={length}
          onLengthChange={([next = length]) => change({ length: next })}
          onWeightChange={([next = weight]) => change({ weight: next })}
          weight={weight}
        />
      </Section>
    </>
  );
};

/**
 * Returns the function that opens the dialog and does nothing visible before that is called.
 * `more` is either a plain subtitle or a function that draws the content. As a hook it has to run
 * on every render of its caller, outside any condition.
 */
const useInfoDialog = (title: string, more: { subtitle: string } | { renderContent: () => ReactNode }) => {
  const dispatch = useDispatch();
  return () =>
    dispatch(
      showDialog({
        title,
        ...more,
        buttons: [createOkButton(() => dispatch(dismissDialog()))],
        dismissable: true,
        hasCloseButton: true,
      }),
    );
};

/**
 * `maxLength` counts the decimal point too: 12.50 fits into the five characters, 100.50 does not.
 */
export const DesiredRateForm = ({ values: { minRate }, change }: ValuesProps) => {
  const title = t(postTruck.minRate.title);
  // `useInfoDialog` is a hook although it stands inside the markup, so no early return may be put
  // before this line.
  return (
    <Section info={useInfoDialog(title, { subtitle: t(postTruck.minRate.info) })} title={title}>
      <ValidatedTextInput
        changeParameterState={({ value }) => {
          // Passes on just a value that differs from the one held. A report of the same value
          // would otherwise change the form again and cause another render for nothing.
          if (value !== minRate) change({ minRate: value });
        }}
        displayErrorMessageWhileTyping
        keyboardType="decimal-pad"
        label={t(postTruck.minRate.inputLabel)}
        maxLength={5}
        returnKeyType="done"
        testID="desired_rate"
        validate={validateDesiredRate}
        value={minRate}
      />
    </Section>
  );
};

const { AnonymousPopup, header } = postTruck.AnonymousPost;
/**
 * These are keys for `t`, looked up when the dialog is drawn and not when the module loads. They
 * also serve as React keys, so an entry may not appear twice.
 */
const hidden = [
  AnonymousPopup.listItemOne,
  AnonymousPopup.listItemTwo,
  AnonymousPopup.listItemThree,
  AnonymousPopup.listItemFour,
];

const AnonymousExplanation = () => (
  <View style={styles.explanation}>
    <TextContentDetail>{t(AnonymousPopup.paragraph)}</TextContentDetail>
    <TextContentDetail style={styles.listTitle}>{t(AnonymousPopup.listTitle)}</TextContentDetail>
    {hidden.map(item => (
      <TextContentDetail key={item}>{`${t(T.common.bulletPoint)} ${t(item)}`}</TextContentDetail>
    ))}
  </View>
);

/**
 * The same title names both the checkbox and its dialog, while the section has a header of its
 * own. A press sends the opposite of the value passed in, so the tick moves once the parent has
 * taken the change and drawn again.
 */
export const AnonymousForm = ({ values: { anonymous }, change }: ValuesProps) => {
  const title = t(AnonymousPopup.title);
  const explain = useInfoDialog(title, { renderContent: () => <AnonymousExplanation /> });
  return (
    <Section info={explain} title={t(header)}>
      <Checkbox
        accessibilityLabel={title}
        isChecked={anonymous}
        onPress={() => change({ anonymous: !anonymous })}
        testID="post_anonymously"
        title={title}
      />
    </Section>
  );
};

const styles = StyleSheet.create({
  section: { marginTop: Spacing.TitleTopDistance, paddingHorizontal: Spacing.ScreenSide },
  title: { flexDirection: 'row', alignItems: 'center', marginBottom: Spacing.InterElementVertical },
  dates: { marginTop: Spacing.InterSection, marginHorizontal: Spacing.ScreenSide },
  sizes: { flexDirection: 'row' },
  explanation: { paddingBottom: Spacing.InterSection },
  listTitle: { marginVertical: Spacing.InterElementVertical },
});
