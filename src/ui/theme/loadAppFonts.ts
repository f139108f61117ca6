import { loadFonts } from '../../native/fonts';
import { Fonts } from './Fonts';

// Each face is taken by its path: the packages' indexes would bundle every weight.
const faces = {
  [Fonts.Euclid_Light]: require('@expo-google-fonts/figtree/300Light/Figtree_300Light.ttf'),
  [Fonts.Euclid_Light_Italic]: require('@expo-google-fonts/figtree/300Light_Italic/Figtree_300Light_Italic.ttf'),
  [Fonts.Euclid_Regular]: require('@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf'),
  [Fonts.Euclid_Medium]: require('@expo-google-fonts/figtree/500Medium/Figtree_500Medium.ttf'),
  [Fonts.Euclid_SemiBold]: require('@expo-google-fonts/figtree/600SemiBold/Figtree_600SemiBold.ttf'),
  [Fonts.Euclid_Bold]: require('@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf'),
  [Fonts.Taviraj_Regular]: require('@expo-google-fonts/taviraj/Taviraj_400Regular.ttf'),
};

let loading: Promise<void> | undefined;

/** Loads the app's faces. One that fails to load gives way to the system's own. */
export function loadAppFonts() {
  loading ??= Promise.resolve()
    .then(() => loadFonts(faces))
    .catch(() => {});
  return loading;
}
