import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { preventAutoHideAsync } from 'expo-splash-screen';
import { Bootstrap } from './src/app/Bootstrap';

// Until the app has its own splash to show.
preventAutoHideAsync().catch(() => undefined);
registerRootComponent(Bootstrap);
