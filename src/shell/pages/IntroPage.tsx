import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { hideSplash } from '../../native/splash';
import { preloadApp } from '../../start/preloadApp';
import { useOnOpen } from '../../ui/hooks/useOnOpen';
import { AppDimensions } from '../../ui/theme/AppDimensions';
import { WaitingView } from './WaitingView';

/** The first page, there until the app knows where to begin. Whenever it comes to the front, it starts the app. */
export function IntroPage() {
  useOnOpen(hideSplash);
  useFocusEffect(
    useCallback(() => {
      void preloadApp();
    }, []),
  );

  return (
    <View testID="intro-page" style={styles.page}>
      <WaitingView />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: AppDimensions.FULL_WIDTH, height: AppDimensions.SCREEN_HEIGHT },
});
