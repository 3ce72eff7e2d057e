/*
 * Lays out the two ends of a trip as rows, each with its mark before the caller's content. The
 * origin's mark is a filled point with a line running down towards the next row, the destination's
 * a hollow ring. Both containers pass view props through and put the caller's style last, so it
 * wins over the row's own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Color } from '@/component/ui/theme/colors';

type Props = ViewProps & { children?: ReactNode };

/** A grey point with the way that leads down from it. */
const OriginIcon = () => (
  <View style={styles.marker}>
    <View style={styles.point} />
    <View style={styles.way} />
  </View>
);

const DestinationIcon = () => (
  <View style={styles.marker}>
    <View style={styles.ring} />
  </View>
);

/** Puts the mark of a trip's start before its children. */
export const OriginContainer = ({ children, style, ...rest }: Props) => (
  <View {...rest} style={[styles.row, style]}>
    <OriginIcon />
    {children}
  </View>
);

export const DestinationContainer = ({ children, style, ...rest }: Props) => (
  <View {...rest} style={[styles.row, style]}>
    <DestinationIcon />
    {children}
  </View>
);

/**
 * The line hangs out of its marker to reach the row below: in a row 32 high it runs from 16 + 6 =
 * 22 down to 38.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  marker: { width: 16, height: '100%', alignItems: 'center', justifyContent: 'center' },
  point: { width: 7, height: 7, borderRadius: 4, backgroundColor: Color.GRAY_PLAIN },
  way: {
    position: 'absolute',
    top: '50%',
    bottom: -6,
    width: 1.5,
    marginTop: 6,
    backgroundColor: Color.GRAY_PLAIN,
  },
  ring: { width: 9, height: 9, borderRadius: 5, borderWidth: 1.5, borderColor: Color.MAIN_ORANGE },
});
