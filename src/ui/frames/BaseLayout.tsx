/*
 * Nests three views: a coloured one that fills the page, the safe area within it, and a column for
 * the children.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { frameStyles } from './frameStyles';

/**
 * The colour is set outside the safe area, so it also shows behind the insets.
 */
type Props = { testID?: string; backgroundColor?: string; children?: ReactNode };

/** A plain page inside the safe area. */
export const BaseLayout = ({ testID = 'baseLayout', backgroundColor, children }: Props) => (
  <View testID={testID} style={[frameStyles.fill, { backgroundColor }]}>
    <SafeAreaView style={frameStyles.clip}>
      <View testID={`${testID}-content`} style={frameStyles.column}>
        {children}
      </View>
    </SafeAreaView>
  </View>
);
