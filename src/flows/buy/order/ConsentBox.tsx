/*
 * Shows the checkbox by which the customer agrees to the terms and to being charged, with links to
 * both legal texts. Whether it is ticked is up to the parent, which gets each press through
 * onPress.
 */
import type { Ref } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useAppNavigation } from '../../../base/routeParams';
import { Checkbox, type CheckboxHandle } from '../../../ui/fields/Checkbox';
import { Fonts } from '../../../ui/theme/Fonts';

/**
 * The ref is an ordinary prop here and goes straight to the Checkbox, so the parent holds the
 * checkbox's own handle.
 */
type Props = { ref?: Ref<CheckboxHandle>; isChecked: boolean; onPress(): void };

/** The customer's word that the order may be charged. */
export function ConsentBox({ ref, isChecked, onPress }: Props) {
  const navigation = useAppNavigation();
  // The key travels as a route parameter and tells the legal page which text to show.
  const link = (label: string, key: string) => (
    <Text role="link" style={styles.link} onPress={() => navigation.navigate('LegalPage', { key })}>
      {label}
    </Text>
  );
  return (
    <Checkbox ref={ref} testID="buy-summary-consent" checked={isChecked} onPress={onPress}>
      Yes, I agree to the {link('Terms and Conditions', 'terms-and-conditions')} and the{' '}
      {link('Privacy Policy', 'privacy-policy')}, and authorise tarvel to debit my nominated payment method for this
      order and for my recurring monthly subscription.
    </Checkbox>
  );
}

const styles = StyleSheet.create({ link: { fontFamily: Fonts.Euclid_SemiBold } });
