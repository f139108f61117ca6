import { SafeAreaProvider } from 'react-native-safe-area-context';
import { loadAppFonts } from '../../../ui/theme/loadAppFonts';
import { Gallery } from './Gallery';

void loadAppFonts();

/** The gallery in place of the app. */
export const GalleryApp = () => (
  <SafeAreaProvider>
    <Gallery />
  </SafeAreaProvider>
);
