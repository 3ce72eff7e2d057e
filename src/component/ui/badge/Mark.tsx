/*
 * Looks up whether a feature carries a mark and draws it as a small red label. useFeatureMark
 * reads the store and turns a falsy result, such as that of a missing or empty key, into
 * undefined, so that callers can test it directly in their JSX.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import { useSelector } from '@/component/ui/hooks/store';
import { MarkText } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { markTypeOfElement } from '@/store/updatedFeatures/selectors';
import { MarkType } from '@/store/updatedFeatures/types';

/** The mark that a feature carries until the user has been there. */
export const useFeatureMark = (markKey?: string) =>
  useSelector(({ updatedFeatures }) => markKey && markTypeOfElement(markKey, updatedFeatures.featureNames)) ||
  undefined;

type Props = { markType: MarkType; style?: StyleProp<ViewStyle> };

/**
 * A dot draws nothing here. New has a text of its own, and the remaining case reads as updated.
 */
export const Mark = ({ markType, style }: Props) =>
  markType === MarkType.Dot ? null : (
    <ColoredView backgroundColor={ColorGroup.ERROR_RED} style={[styles.mark, style]}>
      <MarkText testID="mark">{t(markType === MarkType.New ? T.general.new : T.general.updated)}</MarkText>
    </ColoredView>
  );

const styles = StyleSheet.create({
  mark: {
    height: ElementSize.MarkHeight,
    paddingHorizontal: 5,
    borderRadius: BorderRadius.Mark,
    justifyContent: 'center',
  },
});
