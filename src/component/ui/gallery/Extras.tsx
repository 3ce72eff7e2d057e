/*
 * Brings together a code field, a bottom sheet and a line chart, each with its own state. Choices
 * made in the sheet and in the chart are echoed as text near the top, the chart's also as its
 * accessibility value. The chart data is computed once at module level from twelve monthly
 * averages.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { TextOnlyButton } from '@/component/ui/button/Button';
import { LineChart } from '@/component/ui/chart/LineChart';
import { BaseBottomSheet } from '@/component/ui/dialog/BaseBottomSheet';
import { DocumentUploadIcon, PhotoUploadIcon, ScanIcon } from '@/component/ui/icon/documents';
import { CodeField } from '@/component/ui/input/CodeField';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { TextBody } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';

const averages = [2.1, 2.2, 2.05, 2.4, 2.6, 2.55, 2.3, 2.2, 2.35, 2.5, 2.7, 2.65];
/**
 * The shift grows with x modulo 3, so the outer lines do not run parallel to the average. With
 * 0.5, the first three points become 2.1 + 0.5 = 2.60, 2.2 + 0.67 = 2.87 and 2.05 + 0.83 = 2.88; a
 * shift of 0 leaves the averages as they are.
 */
const line = (key: string, color: ColorGroup, shift: number) => ({
  key,
  color,
  points: averages.map((rate, x) => ({ x, y: rate + shift * (1 + (x % 3) / 3) })),
});
const series = [
  line('high', ColorGroup.TEXT_GRAY, 0.5),
  line('low', ColorGroup.SUBTEXT_GRAY, -0.5),
  line('average', ColorGroup.MAIN_GREEN, 0),
];
/**
 * Indexed by the same x as averages, so both need the same length and order.
 */
const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

export const Extras = () => {
  const { width } = useWindowDimensions();
  const [code, setCode] = useState('24');
  const [month, setMonth] = useState<number>();
  const [isOpen, setOpen] = useState(false);
  const [chosen, setChosen] = useState('');
  const option = (title: string, icon: typeof ScanIcon) => ({ title, icon, onPress: () => setChosen(title) });
  // Compared with undefined because January is month 0, which is falsy. Month 3 reads as "Apr:
  // $2.40".
  const told = month === undefined ? '' : `${months[month]}: $${averages[month]?.toFixed(2)}`;
  return (
    <ScrollableScreenView>
      <View style={{ padding: 16, gap: 8 }}>
        <CodeField accessibilityLabel="Code" onChange={setCode} value={code} />
        <TextOnlyButton onPress={() => setOpen(true)} testID="open_sheet" title="Add a document" />
        <TextBody testID="chosen">{chosen}</TextBody>
        <TextBody testID="month">{told}</TextBody>
      </View>
      <LineChart
        accessibilityLabel="Rates of the past year"
        accessibilityValue={told}
        emptyText="no data"
        formatX={x => months[x] ?? ''}
        formatY={y => `$${y.toFixed(2)}`}
        height={width * 0.8}
        onSelect={setMonth}
        selected={month}
        series={series}
        width={width - 16}
        xRange={[-0.6, 11]}
        xTicks={months.map((_, index) => index)}
        yMax={5.3}
      />
      <BaseBottomSheet
        contents={[
          option('Scan document', ScanIcon),
          option('Upload photo', PhotoUploadIcon),
          { ...option('Upload file', DocumentUploadIcon), textColor: ColorGroup.ERROR_RED },
        ]}
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        subtitle="Rate confirmation"
        title="Document type: Invoice"
      />
    </ScrollableScreenView>
  );
};
