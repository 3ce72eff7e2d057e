/*
 * Renders a bordered row of three text buttons, for anywhere, the USA and Canada. It holds no
 * state and leaves it to the callbacks what a press selects.
 */
import { StyleSheet } from 'react-native';
import { TextOnlyButton } from '@/component/ui/button/Button';
import { ColoredBorder } from '@/component/ui/container/containers';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';

type Props = { onAnywherePress: () => void; onUsaPress: () => void; onCanadaPress: () => void };

const { anywhere, usa, canada } = T.locationPicker.options;

export const AnywhereChoices = ({ onAnywherePress, onUsaPress, onCanadaPress }: Props) => (
  <ColoredBorder
    backgroundColor={ColorGroup.BLACK_WHITE}
    borderColor={ColorGroup.BORDER_GRAY}
    style={styles.row}
  >
    <TextOnlyButton compact containerStyle={styles.choice} onPress={onAnywherePress} title={t(anywhere)} />
    <TextOnlyButton compact containerStyle={styles.choice} onPress={onUsaPress} title={t(usa)} />
    <TextOnlyButton compact containerStyle={styles.choice} onPress={onCanadaPress} title={t(canada)} />
  </ColoredBorder>
);

/**
 * flexGrow shares out only the width left over beside the titles, so a longer title keeps a wider
 * button.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderTopWidth: 1, borderBottomWidth: 1 },
  choice: { flexGrow: 1 },
});
