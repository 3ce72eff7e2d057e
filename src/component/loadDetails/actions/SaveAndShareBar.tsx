/*
 * Draws the row of buttons for saving, updating, sharing and hiding a load. Saving, sharing and
 * hiding dispatch actions, and the load's entry in the store tells when saving or sharing is under
 * way. Sharing takes two steps: the press fetches a message, and useShareSheet opens the share
 * sheet when that message arrives. Updating is left to the caller.
 */
import { StyleSheet } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { EyeSlashIcon } from '@/component/ui/icon/basic';
import type { Drawing } from '@/component/ui/icon/drawing';
import { SavedLoadIcon, SaveIcon, ShareIcon, UpdateStatusIcon } from '@/component/ui/icon/loads';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Opacity, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { onShareLoad } from '@/store/appActions/share';
import { fetchSharedLoad, hideLoad, saveLoad } from '@/store/loadDetails/actions';
import { loadInfoOf } from '@/store/loadDetails/selectors';
import type { Load } from '@/util/domain/load';
import { isLoadSaved } from '@/util/load/status';
import { ActionButton } from './ActionButton';
import { isLoadUnbookedAndAvailable } from './openForms';

type Props = {
  load?: Load;
  isLoading: boolean;
  /**
   * Keeps a message that arrives late from opening the sheet over another load.
   */
  isCurrentlyDisplaying: boolean;
  onUpdateStatus: () => void;
  shouldNotShowHideButton: boolean;
};

/** Opens for the load in view only: the user may have swiped on. */
const useShareSheet = (loadID: string | undefined, isShown: boolean) => {
  const shared = useSelector(loadInfoOf(loadID)).sharedLoadMessage;
  const isFocused = useIsFocused();
  // The message is the only dependency: visibility and focus are read when it changes, so swiping
  // or coming back to the screen does not open the sheet by itself.
  useDidUpdate(() => {
    // A missing message or address leaves its half of the text empty. Nothing waits for the sheet
    // to close.
    if (shared && isShown && isFocused) void onShareLoad(`${shared.message ?? ''} ${shared.url ?? ''}`);
  }, [shared]);
};

/** What the user can do with the load without its poster. */
export const SaveAndShareBar = ({
  load,
  isLoading,
  isCurrentlyDisplaying,
  onUpdateStatus,
  shouldNotShowHideButton,
}: Props) => {
  const dispatch = useDispatch();
  // The fields are taken without a check, so loadInfoOf has to answer with an object even while
  // there is no load.
  const { isSavingLoad, isLoadingShareLoadUrl } = useSelector(loadInfoOf(load?.id));
  useShareSheet(load?.id, isCurrentlyDisplaying);

  // One flag picks the icon, the title and the next state: for a saved load the press dispatches
  // saveLoad with false.
  const isSaved = isLoadSaved(load);
  // When this is false the save button is gone, and the status icon is marked in orange instead.
  const isAvailable = isLoadUnbookedAndAvailable(load);
  // One state for the whole bar: while a save is running, sharing and updating are dimmed and
  // disabled too.
  const isBusy = isLoading || isSavingLoad || isLoadingShareLoadUrl;
  const look = { color: ColorGroup.MAIN_ORANGE, opacity: isBusy ? Opacity.translucent : Opacity.clear };
  // Draws outlines only; the icon of a saved load is also filled, which is why it is built
  // separately.
  const icon = (Svg: Drawing, isMarked = false) => (
    <SvgWrapper stroke={isMarked ? ColorGroup.MAIN_ORANGE : ColorGroup.TEXT_GRAY} Svg={Svg} />
  );
  return (
    <ColoredView style={styles.bar} testID="save_and_share_bar">
      {isAvailable && (
        <ActionButton
          {...look}
          icon={
            isSaved ? (
              <SvgWrapper fill={ColorGroup.MAIN_ORANGE} stroke={ColorGroup.MAIN_ORANGE} Svg={SavedLoadIcon} />
            ) : (
              icon(SaveIcon)
            )
          }
          isDisabled={isBusy}
          onPress={() => load && dispatch(saveLoad(load.id, !isSaved))}
          style={styles.first}
          testID="save_button"
          title={t(isSaved ? T.common.load.Saved_Load : T.common.load.Save_Load)}
        />
      )}
      <ActionButton
        {...look}
        icon={icon(UpdateStatusIcon, !isAvailable)}
        isDisabled={isBusy}
        onPress={onUpdateStatus}
        testID="update_status_button"
        title={t(T.common.loadDetails.updateStatus)}
      />
      <ActionButton
        {...look}
        icon={icon(ShareIcon)}
        isDisabled={isBusy}
        onPress={() => load && dispatch(fetchSharedLoad(load.id))}
        testID="share_button"
        title={t(T.general.share)}
      />
      {!shouldNotShowHideButton && (
        <ActionButton
          {...look}
          icon={icon(EyeSlashIcon)}
          onPress={() => load && dispatch(hideLoad(load.id))}
          testID="hide_button"
          title={t(T.common.load.Hide)}
        />
      )}
    </ColoredView>
  );
};

/**
 * ActionButton puts the passed style after its own, so the first button can drop the left margin
 * that separates the others.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.ScreenSide,
    marginBottom: 2,
  },
  first: { marginLeft: 0 },
});
