/*
 * Shows a small info icon that can be pressed, with a touchable that can also be used around other
 * content.
 */
import { StyleSheet } from 'react-native';
import { InfoIcon } from '@/component/ui/icon/basic';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize } from '@/component/ui/theme/tokens';
import { Touchable, type TouchableProps } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';

/**
 * A style given by the caller replaces the default padding altogether; the two are not merged.
 */
export const InfoIconTouchable = ({ style, ...rest }: TouchableProps) => (
  <Touchable {...rest} style={style ?? styles.info} />
);

/**
 * The label stands before the caller's props and can be overridden, while the ripple colour stands
 * after them and cannot.
 */
export const InfoButton = (props: Omit<TouchableProps, 'children' | 'colorRipple'>) => (
  <InfoIconTouchable aria-label={t(T.loadGeneric.moreInfo)} {...props} colorRipple={ColorGroup.SUBTEXT_GRAY}>
    <SvgWrapper
      Svg={InfoIcon}
      height={ElementSize.TextIcon}
      stroke={ColorGroup.TEXT_GRAY}
      width={ElementSize.TextIcon}
    />
  </InfoIconTouchable>
);

const styles = StyleSheet.create({ info: { padding: 6, paddingBottom: 8 } });
