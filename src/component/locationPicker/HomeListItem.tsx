/*
 * Shows the user's home location as a row of the picker, read from the load search settings. With
 * a home set, the row shows its city and state and offers an edit button; without one, it shows a
 * hint to set it and no button.
 */
import { StyleSheet, View } from 'react-native';
import { RippleIconButton } from '@/component/ui/button/IconButton';
import { ColoredBorder } from '@/component/ui/container/containers';
import { useSelector } from '@/component/ui/hooks/store';
import { EditIcon } from '@/component/ui/icon/illustration/avatars';
import { HomeLocationIcon } from '@/component/ui/icon/places';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ListItem } from '@/component/ui/list/ListItem';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { stringifyLocation } from '@/util/location/text';

/**
 * onPress is called with or without a home and is not told which, so the caller has to look that
 * up for itself.
 */
type Props = { onPress: () => void; onEdit: () => void };

export const HomeListItem = ({ onPress, onEdit }: Props) => {
  // May be missing, which decides both the description and the edit button below. Of the home's
  // states only the first is shown.
  const home = useSelector(({ loadSearchSettings }) => loadSearchSettings.homeLocation);
  const title = t(T.HomePicker.title);
  return (
    <ColoredBorder borderColor={ColorGroup.BORDER_GRAY} style={styles.lines}>
      <ListItem
        accessibilityLabel={title}
        description={
          home
            ? stringifyLocation({ city: home.city, state: home.states?.[0] }).locationName
            : t(T.HomePicker.clickToEdit)
        }
        leftIcon={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={HomeLocationIcon} />}
        onPress={onPress}
        rightIcon={
          home && (
            <View style={styles.edit}>
              <RippleIconButton
                accessibilityLabel={`${t(T.common.edit)} ${title}`}
                icon={<EditIcon />}
                onPress={onEdit}
                testID="edit_home"
              />
            </View>
          )
        }
        rightIconHasSeparateAction
        testID="home_location"
        title={title}
      />
    </ColoredBorder>
  );
};

/**
 * The margin sits on a view around the button and keeps it off the edge of the row.
 */
const styles = StyleSheet.create({
  lines: { borderTopWidth: 1, borderBottomWidth: 1 },
  edit: { marginRight: Spacing.InterElementHorizontal },
});
