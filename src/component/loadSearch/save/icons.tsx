/*
 * Picks the icons of the save and alert toggles: orange with a fill when on, gray with a stroke
 * alone when off. On and off also use different drawings, so the state does not rest on colour
 * alone.
 */
import { BellAddIcon, BellIcon } from '@/component/ui/icon/people';
import { SaveSearchFilledIcon, SaveSearchOutlineIcon } from '@/component/ui/icon/searches';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ColorGroup } from '@/component/ui/theme/colors';

const { MAIN_ORANGE, TEXT_GRAY } = ColorGroup;

export const SaveSearchIcon = ({ isSaved }: { isSaved: boolean }) =>
  isSaved ? (
    <SvgWrapper fill={MAIN_ORANGE} stroke={MAIN_ORANGE} Svg={SaveSearchFilledIcon} />
  ) : (
    <SvgWrapper stroke={TEXT_GRAY} Svg={SaveSearchOutlineIcon} />
  );

export const SetAlertIcon = ({ isSet }: { isSet: boolean }) =>
  isSet ? (
    <SvgWrapper fill={MAIN_ORANGE} stroke={MAIN_ORANGE} Svg={BellIcon} />
  ) : (
    <SvgWrapper stroke={TEXT_GRAY} Svg={BellAddIcon} />
  );
