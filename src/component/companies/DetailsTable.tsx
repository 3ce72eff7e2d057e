import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextContentDetail, TextContentDetailDarkBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';

type Row = { title: string; render: () => ReactNode };

/** For rows whose value is plain text. */
export const renderText = (testID: string, text: string) => () => (
  <TextContentDetailDarkBold testID={testID}>{text}</TextContentDetailDarkBold>
);

/** Facts about a company or a person: names at the left, values beside them. */
export const DetailsTable = ({ rows }: { rows: readonly Row[] }) => (
  <View>
    {rows.map(({ title, render }) => (
      <View key={title} style={styles.row}>
        <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.title}>
          {title}
        </TextContentDetail>
        <View style={styles.value}>{render()}</View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  // High enough for a gloved thumb: many of the values are links.
  row: { flexDirection: 'row', alignItems: 'center', minHeight: ElementSize.ButtonHeight },
  title: { width: '30%', paddingRight: Spacing.InterElementHorizontal },
  value: { flex: 1 },
});
