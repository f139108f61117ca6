import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useAppFonts } from '../../../ui/theme/useAppFonts';
import { Gallery } from './Gallery';

/** The gallery in place of the app. */
export function GalleryApp() {
  if (!useAppFonts()) return null;
  return (
    <SafeAreaProvider>
      <Gallery />
    </SafeAreaProvider>
  );
}
