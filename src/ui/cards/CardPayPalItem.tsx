import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { currentClient } from '../../client/currentClient';
import { maskEmail } from '../../models/formatters/maskEmail';
import type { PaymentMethod } from '../../models/SDKModels';
import { BuyContext } from '../../stores/buy/BuyContext';
import { Picture } from '../pictures/Picture';
import { cardStyles } from './cardStyles';

type Props = {
  /** Accepted, as by `CardCreditCardItem`. The account's name comes from the back end. */
  paymentMethod?: PaymentMethod;
  style?: StyleProp<ViewStyle>;
};

/** The PayPal account that pays. A new customer has none on record yet, but the one that PayPal has just told. */
async function findAccount() {
  const method = (await currentClient().getPaymentMethod()).getSuccess();
  return method?.mask ?? maskEmail(BuyContext.getState().onboardingDetails.paymentDetails.email ?? '');
}

/** A PayPal account. */
export function CardPayPalItem({ style }: Props) {
  const [account, setAccount] = useState('');
  useEffect(() => {
    let isShown = true;
    void findAccount().then((found) => isShown && setAccount(found));
    return () => {
      isShown = false;
    };
  }, []);
  return (
    <View accessible style={[cardStyles.row, style]}>
      <Picture name="payPal" size={28} style={styles.picture} />
      <View style={styles.words}>
        <Text style={[cardStyles.small, styles.caption]}>PayPal account</Text>
        <Text style={[cardStyles.strong, styles.account]}>{account}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { marginLeft: -5, marginRight: 17 },
  words: { flex: 1, gap: 2 },
  caption: { fontSize: 11 },
  account: { fontSize: 13 },
});
