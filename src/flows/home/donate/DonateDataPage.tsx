/*
 * Lays out the donation page: a card with a drawing of trees, the explanation and the balance with
 * its button, then further information and two links filled by the content service. Only the
 * balance part depends on the service store, so the rest of the page shows while the plan is
 * loading or has failed. The button merely opens the modal page with a fixed amount; the sending
 * happens there.
 */
import { StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { DATA_TO_DONATE_IN_KB } from '../../../base/constants';
import { useAppNavigation } from '../../../base/routeParams';
import { convertKbToGb } from '../../../models/formatters/convertKbToGb';
import { ServiceContext, useServiceContext } from '../../../stores/service/ServiceContext';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { Card } from '../../../ui/cards/Card';
import { CardDonateInfo } from '../../../ui/cards/impact/CardDonateInfo';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { Spinner } from '../../../ui/icons/Spinner';
import { Picture } from '../../../ui/pictures/Picture';
import { StyledText } from '../../../ui/text/StyledText';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { LoadAgain } from '../../common/history/LoadAgain';
import { AnimatedPixelTree } from './AnimatedPixelTree';
import { DonateDataInfo } from './DonateDataInfo';
import { DonateDataLink } from './DonateDataLink';
import { mayDonate } from './mayDonate';
import { PlantingLocationsDataProvider, PlantingProgramDataProvider } from './plantingDataProviders';

/** The balance, and the way to give some of it. */
function Donation() {
  const navigation = useAppNavigation();
  const planLoad = useServiceContext((store) => store.planLoad);
  const planState = useServiceContext((store) => store.planState);
  // A data bank that is missing counts as empty, so the texts and the check below always have a
  // number to work with.
  const banked = useServiceContext((store) => store.myDataBank?.dataBankBalance ?? 0);
  const hasPlan = useServiceContext((store) => store.service.isActivationCompleted); // before, there is none to load
  // Has to come before the spinner: "failed" is also not "loaded", and the customer would wait
  // without a way to try again. A successful reload changes planLoad in the store, which renders
  // this part anew.
  if (hasPlan && planLoad === 'failed') return <LoadAgain onPress={() => void ServiceContext.getState().hydrate()} />;
  // Anything short of "loaded" waits here, so that an old or empty balance isn't taken for the
  // current one. Without a completed activation both checks are skipped and the balance is shown
  // right away.
  if (hasPlan && planLoad !== 'loaded') return <Spinner />;
  const availableData = convertKbToGb(banked);
  // Takes the converted amount, the same one that the text shows, together with the state of the
  // plan. The result sets both the colour of the button and whether it can be pressed.
  const isOffered = mayDonate(availableData, planState);
  return (
    <>
      <DonateDataInfo availableData={availableData} />
      <ButtonRounded
        testID="donate-data-button"
        theme={isOffered ? 'black' : 'grey'}
        disabled={!isOffered}
        autoWidth
        disableBoundingBox
        onPress={() => navigation.navigate('DonateDataModalPage', { dataToDonate: DATA_TO_DONATE_IN_KB })}
        style={styles.button}
      >
        {AppTexts.DDP_DonateCard_Button}
      </ButtonRounded>
    </>
  );
}

/** Turns data from the data bank into trees. */
export const DonateDataPage = () => (
  <ScrollLayout testID="donate-data" insetForFixedNavBar>
    <Card style={styles.card}>
      <View style={styles.content}>
        <Picture name="treeIntersect" style={styles.ground} />
        <View style={styles.trees}>
          <Picture name="pixelTree" size={45} style={styles.leftTree} />
          <AnimatedPixelTree style={styles.middleTree} />
          <Picture name="pixelTree" size={71} style={styles.rightTree} />
        </View>
        <StyledText role="heading" style={styles.title}>
          {AppTexts.DDP_DonateCard_Title}
        </StyledText>
        <StyledText style={styles.text}>{AppTexts.DDP_DonateCard_Content}</StyledText>
        <Donation />
      </View>
    </Card>
    <CardDonateInfo />
    <DonateDataLink provider={PlantingProgramDataProvider} />
    <DonateDataLink provider={PlantingLocationsDataProvider} />
  </ScrollLayout>
);

/**
 * The ground starts half a width to the left and is one and a half wide, so it ends at the right
 * edge (-50% + 150% = 100%), and the content's hidden overflow cuts off the rest. It is the first
 * child, so the trees and texts lie on top. The middle tree keeps the proportions of its drawing:
 * 180 × 42 / 61 is about 124. The card gives up its own vertical padding because the content
 * brings 28.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 0 },
  content: {
    width: '100%',
    paddingHorizontal: 24,
    paddingVertical: 28,
    borderRadius: 20,
    overflow: 'hidden',
    alignItems: 'center',
    gap: 12,
  },
  ground: { position: 'absolute', top: '40%', left: '-50%', width: '150%', height: '60%' },
  trees: { height: 190, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center' },
  leftTree: { marginRight: -16 },
  middleTree: { width: 124, height: 180 },
  rightTree: { marginLeft: -26 },
  title: { ...TextStyles.heading, fontSize: 16, textAlign: 'center' },
  text: { ...TextStyles.small, textAlign: 'center' },
  button: { marginTop: 8 },
});
