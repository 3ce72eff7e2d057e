/*
 * Names a folder at the top of a sheet and, if the folder belongs to a load, turns that heading
 * into a link to the load. The hook that opens the load is exported, so other screens can lead
 * there in the same way.
 */
import { StyleSheet, View } from 'react-native';
import { createStandaloneDetailsParams } from '@/component/loadDetails/params';
import { RightCaretIcon } from '@/component/ui/icon/arrows';
import { FolderIcon } from '@/component/ui/icon/documents';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ListItem } from '@/component/ui/list/ListItem';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import type { FolderIdentifier } from './params';

/** The screens of a load's papers lead back to the load, without a way to hide it. */
export const useOpenLoadOfFolder = () => {
  const navigation = useNavigation();
  return (loadID: string) =>
    navigatePush(
      navigation,
      NavigationRoutes.StandaloneLoadDetails,
      createStandaloneDetailsParams(loadID, undefined, false, true),
      `StandaloneLoadDetails_${loadID}`,
    );
};

type Props = Pick<FolderIdentifier, 'name' | 'loadInfo' | 'loadID'> & { onClose: () => void };

/** On a sheet: the folder that it is about, and the way to its load. */
export const FolderHeader = ({ name, loadInfo, loadID, onClose }: Props) => {
  const openLoad = useOpenLoadOfFolder();
  const icon = <SvgWrapper stroke={ColorGroup.MAIN_ORANGE} Svg={FolderIcon} />;
  // Both values are needed for the link; if either is missing or empty, the heading is plain,
  // without caret or press handler.
  if (!loadInfo || !loadID)
    return (
      <View style={styles.still}>
        <ListItem description={loadInfo} leftIcon={icon} testID="folder_header" title={name} />
      </View>
    );
  return (
    <ListItem
      description={loadInfo}
      leftIcon={icon}
      onPress={() => {
        // Closing comes before opening. If onClose works by going back, the reverse order would
        // remove the load screen that was just pushed.
        onClose();
        openLoad(loadID);
      }}
      rightIcon={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={RightCaretIcon} />}
      testID="folder_header"
      title={name}
    />
  );
};

/**
 * Lets touches pass by the plain heading, so it gives no sign of being pressable.
 */
const styles = StyleSheet.create({ still: { pointerEvents: 'none' } });
