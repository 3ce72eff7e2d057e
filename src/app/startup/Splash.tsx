import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import { Logo } from '@/component/ui/icon/illustration/logos';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ThemedStatusBar } from '@/component/ui/theme/ThemedStatusBar';

const ENTRANCE = 600;

export const Splash = () => {
  // A page shows the logo from its first moment on.
  const [progress] = useState(() => new Animated.Value(Platform.OS === 'web' ? 1 : 0));
  useEffect(() => {
    Animated.timing(progress, {
      toValue: 1,
      duration: ENTRANCE,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [progress]);

  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.9, 1] });
  return (
    <ColoredView backgroundColor={ColorGroup.BACKGROUND} style={styles.page} testID="splash">
      <ThemedStatusBar hidden />
      <Animated.View style={{ opacity: progress, transform: [{ scale }] }}>
        <Logo />
      </Animated.View>
    </ColoredView>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
