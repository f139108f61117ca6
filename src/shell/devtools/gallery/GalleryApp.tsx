/*
 * Mounts the Gallery as a root of its own, within the safe area and root context providers.
 */
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { RootContextProvider } from '../../../client/RootContext';
import { loadAppFonts } from '../../../ui/theme/loadAppFonts';
import { Gallery } from './Gallery';

// Starts on import and isn't awaited, so a first render may precede the fonts.
void loadAppFonts();

/** The gallery in place of the app. */
export const GalleryApp = () => (
  <SafeAreaProvider>
    <RootContextProvider>
      <Gallery />
    </RootContextProvider>
  </SafeAreaProvider>
);
