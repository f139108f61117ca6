/*
 * Draws a bare page with the current route's name, and a Back button only where there is somewhere
 * to go back to.
 */
import { useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useAppNavigation } from '../base/routeParams';

/** Names its route and leads back. */
export function PlaceholderPage() {
  // Many routes may share this component, so the name comes from the route and not from a prop. It
  // also ends the `testID`, which tells such pages apart.
  const { name } = useRoute();
  const navigation = useAppNavigation();
  return (
    <View style={styles.page} testID={`placeholder-${name}`}>
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.text}>This page is not built yet.</Text>
      {navigation.canGoBack() && (
        <Pressable accessibilityRole="button" onPress={() => navigation.goBack()} style={styles.button}>
          <Text style={styles.text}>Back</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', alignItems: 'center', padding: 24, gap: 12, backgroundColor: '#FFFFFF' },
  name: { fontSize: 20, fontWeight: '600', textAlign: 'center' },
  text: { fontSize: 16 },
  button: { paddingVertical: 12, paddingHorizontal: 24, borderRadius: 24, borderWidth: 1 },
});
