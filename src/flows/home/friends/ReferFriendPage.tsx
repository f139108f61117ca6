/*
 * Presents the referral offer with the wallet balance, the customer's code and a button that
 * shares a link. The dashboard store supplies the texts; the service store supplies the code, the
 * balance and the amount that fills the {{price}} placeholder. A share runs in a fixed order:
 * link, message, share sheet, then the report. The way to the wallet history reports a page visit
 * before it navigates.
 */
import { StyleSheet, View } from 'react-native';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import type { RichText } from '../../../models/content/pageItems';
import { formatPrice } from '../../../models/formatters/money';
import { LegalTypeEnum } from '../../../models/SDKModels';
import { shareText } from '../../../native/share';
import { useDashboardContext } from '../../../stores/dashboard/DashboardContext';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { ButtonAction } from '../../../ui/buttons/ButtonAction';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { CardFooter } from '../../../ui/cards/CardFooter';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardWithImage } from '../../../ui/cards/CardWithImage';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { useRequest } from '../../../ui/hooks/useRequest';
import { IconFont } from '../../../ui/icons/IconFont';
import { parse } from '../../../ui/text/parse';
import { StyledText } from '../../../ui/text/StyledText';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { ReferralCode } from './ReferralCode';
import { makeReferralLink, shareMessage } from './referralLink';

/** Stands for what a friend brings. */
const PRICE = '{{price}}';
/**
 * Searches the serialised text, so the placeholder is found at whatever depth of the rich text it
 * stands. It has to lie unbroken within one string: split over two nodes it would go unnoticed.
 */
const hasPrice = (text?: RichText) => Boolean(text) && JSON.stringify(text).includes(PRICE);

/** Brings friends to Tarvel, which pays both. */
export function ReferFriendPage() {
  const navigation = useAppNavigation();
  const service = useServiceContext((store) => store.service);
  // While this is null or empty, the items that mention the amount are hidden and shareMessage
  // returns the bare link.
  const price = useServiceContext((store) => store.referralCodeValue);
  const { items, shareText: template } = useDashboardContext((store) => store.referAFriendPage);
  const cover = useDashboardContext((store) => store.walletCoverAsset);
  const { isBusy, send } = useRequest();
  const { referralCode, hasWalletBalance, walletBalance } = service;
  useOnOpen(() => Actioner.trigger(keyDefs.PAGE_VISIT, { pageName: 'Refer A Friend' }));

  // Failures end in here, so the promise handed to `send` resolves even when the link or the share
  // sheet fails.
  async function share() {
    try {
      // Awaited first, because the message has to end with the finished link.
      const link = await makeReferralLink(referralCode);
      await shareText(shareMessage(template, { price, referralCode }, link), 'Share your tarvel code');
      // Reached only after shareText has resolved; a rejection jumps to the catch and nothing is
      // reported.
      Actioner.trigger(keyDefs.SHARE_RAFCODE);
    } catch {
      // The customer can press again.
    }
  }
  function openHistory() {
    // WalletHistoryPage triggers no page visit in its own body, so it is done here, ahead of the
    // navigation.
    Actioner.trigger(keyDefs.PAGE_VISIT, { pageName: 'Tarvel Wallet History' });
    navigation.navigate('WalletHistoryPage');
  }

  // With no price, of the texts "Get {{price}}" and "Share your code" only the second is drawn;
  // with "$10" both are, the first with the amount put in. Row keys are positions after the
  // filter, so they shift when the amount arrives: anything stateful put into a row would need a
  // steadier key.
  return (
    <ScrollLayout testID="refer-friend" insetForFixedNavBar>
      <CardWithImage imageURL={cover?.url}>
        {hasWalletBalance && (
          <CardLineItem label={AppTexts.RFP_HeaderBalance} amount={formatPrice(walletBalance)} style={styles.balance} />
        )}
        <View style={styles.items}>
          {items
            .filter(({ text }) => price || !hasPrice(text)) // never with a gap for the amount
            .map(({ iconRef, text }, i) => (
              <View key={i} style={styles.item}>
                <IconFont iconRef={iconRef} size={36} style={styles.icon} />
                <View style={styles.text}>{parse(text, { from: PRICE, to: price ?? '' })}</View>
              </View>
            ))}
        </View>
        <View style={styles.referral}>
          {referralCode ? (
            <>
              <StyledText style={styles.label}>Your referral code:</StyledText>
              <ReferralCode code={referralCode} />
            </>
          ) : null}
          <ButtonRounded
            disableBoundingBox
            isLoading={isBusy}
            onPress={() => send(share, () => {})}
            style={styles.share}
          >
            {AppTexts.RFP_ShareCode}
          </ButtonRounded>
        </View>
        <ButtonAction
          disableBoundingBox
          onPress={() => navigation.navigate('LegalPage', { key: LegalTypeEnum.REFERRALTERMS })}
          style={styles.terms}
        >
          {AppTexts.RFP_TermsConditions}
        </ButtonAction>
        <CardFooter label={AppTexts.RFP_FooterHistory} onPress={openHistory} />
      </CardWithImage>
    </ScrollLayout>
  );
}

const styles = StyleSheet.create({
  balance: { backgroundColor: Colors.GREY_LIGHT },
  items: { width: '100%', paddingTop: 18, paddingHorizontal: 22 },
  item: { flexDirection: 'row', gap: 12 },
  icon: { marginBottom: 12 }, // rich text ends with a gap
  text: { flex: 1, paddingTop: 8 },
  referral: { width: '100%', paddingHorizontal: 22, paddingBottom: 10 },
  label: { ...TextStyles.small },
  terms: { paddingHorizontal: 22 },
  share: { width: '100%', marginTop: 14 },
});
