import { Overpass_400Regular } from '@expo-google-fonts/overpass/400Regular';
import { Overpass_400Regular_Italic } from '@expo-google-fonts/overpass/400Regular_Italic';
import { Overpass_700Bold } from '@expo-google-fonts/overpass/700Bold';
import { Asset } from 'expo-asset';
import { FontFamily } from '@/component/ui/theme/tokens';

const faces: Record<string, number> = {
  [FontFamily.Regular]: Overpass_400Regular,
  [FontFamily.Bold]: Overpass_700Bold,
  [FontFamily.Italic]: Overpass_400Regular_Italic,
};

/** Only names them: the browser fetches a face when a text needs it, and nothing has to wait. */
export const loadFonts = async () => {
  const style = document.createElement('style');
  style.textContent = Object.entries(faces)
    .map(([name, file]) => `@font-face{font-family:"${name}";src:url("${Asset.fromModule(file).uri}")}`)
    .join('');
  document.head.append(style);
};
