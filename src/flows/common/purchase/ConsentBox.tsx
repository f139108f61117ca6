/*
 * Draws a checkbox whose label holds two links to legal texts. The caller owns the checked state:
 * a press calls `onPress`, and the new value comes back as `isChecked`. Each link opens the legal
 * page with its own key.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { useAppNavigation } from '../../../base/routeParams';
import { Checkbox, type CheckboxHandle } from '../../../ui/fields/Checkbox';
import { StyledText } from '../../../ui/text/StyledText';
import { Fonts } from '../../../ui/theme/Fonts';

type Props = {
  ref?: Ref<CheckboxHandle>;
  isChecked: boolean;
  onPress(): void;
  testID?: string;
  termsLabel?: string;
  /** What the customer authorises, after the links. */
  children?: string;
};

/**
 * Starts with a comma because it follows the second link directly: JSX drops the line break
 * between them. Other `children` must bring their own space or punctuation.
 */
const AUTHORISE =
  ', and authorise tarvel to debit my nominated payment method for this order and for my recurring monthly subscription.';

/** The customer's word that the order may be charged. */
export function ConsentBox({
  ref,
  isChecked,
  onPress,
  testID = 'buy-summary-consent',
  termsLabel = 'Terms and Conditions',
  children = AUTHORISE,
}: Props) {
  const navigation = useAppNavigation();
  /** By the key of the legal text. */
  const labels = { 'terms-and-conditions': termsLabel, 'privacy-policy': 'Privacy Policy' };
  const open = (key: string) => navigation.navigate('LegalPage', { key });
  // Takes only the keys of `labels`, so a link has both its words and the key that the page is
  // opened with.
  const link = (key: keyof typeof labels) => (
    <StyledText role="link" style={styles.link} onPress={() => open(key)}>
      {labels[key]}
    </StyledText>
  );
  return (
    <Checkbox ref={ref} testID={testID} checked={isChecked} onPress={onPress}>
      Yes, I agree to the {link('terms-and-conditions')} and the {link('privacy-policy')}
      {children}
    </Checkbox>
  );
}

const styles = StyleSheet.create({ link: { fontFamily: Fonts.Euclid_SemiBold } });
