import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import { Logo } from '@/component/ui/icon/illustration/logos';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ThemedStatusBar } from '@/component/ui/theme/ThemedStatusBar';

const GROWING = 600;

export const Splash = () => {
  // The logo stands there already: the phone or the page has shown it since the start.
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // A page has better things to do at its start.
    if (Platform.OS === 'web') return;
    Animated.timing(scale, {
      toValue: 1.1,
      duration: GROWING,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    }).start();
  }, [scale]);

  return (
    <ColoredView backgroundColor={ColorGroup.BACKGROUND} style={styles.page} testID="splash">
      <ThemedStatusBar hidden />
      <Animated.View style={{ transform: [{ scale }] }}>
        <Logo />
      </Animated.View>
    </ColoredView>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
