import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { CLIPPED } from '../ui/frames/frameStyles';

type Props = Parameters<typeof useNavigationBuilder>[1];

/** Shows the one route that its state holds, with nothing that moves and nothing beneath. */
function SwitchNavigator(props: Props) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props as never);
  const { key } = state.routes[state.index];
  return render(
    <View key={key} style={styles.route}>
      {descriptors[key].render()}
    </View>,
  );
}

export const createSwitchNavigator = createNavigatorFactory(SwitchNavigator);

const styles = StyleSheet.create({ route: { flex: 1, overflow: CLIPPED } });
