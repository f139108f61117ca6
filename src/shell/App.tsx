import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AppWindow } from '../ui/frames/AppWindow';
import { useAppFonts } from '../ui/theme/useAppFonts';
import { AppNavigator } from './AppNavigator';

export function App() {
  if (!useAppFonts()) return null;
  return (
    <SafeAreaProvider>
      <AppWindow>
        <AppNavigator />
      </AppWindow>
    </SafeAreaProvider>
  );
}
