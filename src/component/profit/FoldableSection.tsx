/*
 * A calculator section that a press on its header opens and closes. The header stays visible with
 * a caret for the current state, and the children are rendered below it while it is open.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DownCaretIcon, UpCaretIcon } from '@/component/ui/icon/arrows';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { CalculatorSection } from './pieces';

/**
 * `title` is what a screen reader reads for the header; `heading` is what is seen there.
 */
type Props = { title: string; heading: ReactNode; children: ReactNode; testID: string };

/** Its body is there while it is open. */
export const FoldableSection = ({ title, heading, children, testID }: Props) => {
  // Starts closed. Closing unmounts the children, so whatever they must remember has to live above
  // this component, as the calculator's values do.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <CalculatorSection style={styles.section}>
      <Touchable
        accessibilityLabel={title}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        testID={testID}
      >
        <View style={styles.header}>
          <View style={styles.heading}>{heading}</View>
          <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={isOpen ? UpCaretIcon : DownCaretIcon} />
        </View>
      </Touchable>
      {isOpen && children}
    </CalculatorSection>
  );
};

/**
 * The section gives up its vertical padding so that the header alone sets the height when closed.
 * That is a minimum, so a taller heading can still grow.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: 0 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: ElementSize.ButtonHeight,
    paddingRight: Spacing.ScreenSide,
  },
  heading: { flex: 1 },
});
