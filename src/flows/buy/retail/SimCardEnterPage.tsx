/*
 * Offers two ways to one check: scan the SIM or type its number. Both pages get the same submit
 * callback as a route parameter, so the number is judged in one place however it came in, and this
 * page never sees it. Opening the page logs a step under the same form name that the check uses
 * for its refusals.
 */
import { StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useAnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { PayOption } from '../../../ui/cards/payment/PayOption';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { Picture } from '../../../ui/pictures/Picture';
import { TextSubtitle } from '../../../ui/text/TextSubtitle';
import { TextTitle } from '../../../ui/text/TextTitle';
import { TextLink } from '../common/TextLink';
import { onSubmitCheckSim } from './onSubmitCheckSim';
import { RetailLayout } from './RetailLayout';

/** Where the number of a SIM is found, and the two ways to enter it. */
export function SimCardEnterPage() {
  const navigation = useAppNavigation();
  const logFormStep = useAnalyticsContext((analytics) => analytics.logFormStep);
  useOnOpen(() => logFormStep(FormsNamesEnum.APP_ACTIVATE_RETAIL_SIM, 'Enter SIM Number'));

  // Shared by both routes so that scanning and typing can't drift apart; the scan route adds only
  // `from`.
  const sim = { onSubmit: onSubmitCheckSim, retail: true };
  // Handed over apart from the children, because the layout puts it at the lower edge.
  const footer = (
    <>
      <PayOption
        testID="sim-card-enter-scan"
        Img={<Picture name="camera" size={28} />}
        title={AppTexts.SCEP_PrimaryButton}
        onPress={() => navigation.navigate('BuySimCardScanPage', { ...sim, from: 'BuyFlow' })}
      />
      <TextLink isStrong onPress={() => navigation.navigate('BuySimCardInputPage', sim)}>
        {AppTexts.SCEP_SecondaryButton}
      </TextLink>
    </>
  );

  return (
    <RetailLayout testID="sim-card-enter" footer={footer}>
      <TextTitle align="center">{AppTexts.SCEP_Title}</TextTitle>
      <TextSubtitle align="center">{AppTexts.SCEP_Subtitle}</TextSubtitle>
      <View style={styles.picture}>
        <Picture name="sim" size={189} />
      </View>
    </RetailLayout>
  );
}

const styles = StyleSheet.create({ picture: { marginTop: 24 } });
