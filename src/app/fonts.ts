import { Overpass_400Regular } from '@expo-google-fonts/overpass/400Regular';
import { Overpass_400Regular_Italic } from '@expo-google-fonts/overpass/400Regular_Italic';
import { Overpass_700Bold } from '@expo-google-fonts/overpass/700Bold';
import { loadAsync } from 'expo-font';
import { FontFamily } from '@/component/ui/theme/tokens';
import { reportError } from '@/reporting/reportError';

/** Resolves also when a font is missing: the app is still readable in the phone's own letters. */
export const loadFonts = () =>
  loadAsync({
    [FontFamily.Regular]: Overpass_400Regular,
    [FontFamily.Bold]: Overpass_700Bold,
    [FontFamily.Italic]: Overpass_400Regular_Italic,
  }).catch(reportError);
