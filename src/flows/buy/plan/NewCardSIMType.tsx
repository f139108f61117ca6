import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SIMChannelEnum, SIMTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import type { AppNavigation } from '../../../base/routeParams';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { Card } from '../../../ui/cards/Card';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardSeparator } from '../../../ui/cards/CardSeparator';
import { ESIMCompatibilityBanner } from '../../../ui/cards/sim/ESIMCompatibilityBanner';
import { StyledText } from '../../../ui/text/StyledText';
import { TextStyles } from '../../../ui/theme/TextStyles';

/** How the customer gets a SIM: as an eSIM, by post, or from a shop, where it was bought already. */
export type SimChoice = SIMTypeEnum | typeof SIMChannelEnum.RETAIL;

type Props = {
  type: SimChoice;
  isEsimSupported: boolean | null;
  setSelectedSimType(type: SimChoice): void;
  onNavigateToRetailSimFlow(): void;
  navigation: Pick<AppNavigation, 'navigate'>;
  disableBoundingBox?: boolean;
};

const { ESIM, PLASTIC } = SIMTypeEnum;
const { RETAIL } = SIMChannelEnum;
const choices = [ESIM, PLASTIC, RETAIL] as const;

export function NewCardSIMType({
  type,
  isEsimSupported,
  setSelectedSimType,
  onNavigateToRetailSimFlow,
  navigation,
  disableBoundingBox,
}: Props) {
  const description = (choice: SimChoice) => (
    <StyledText style={styles.description}>{AppTexts.CSC_Description[choice]}</StyledText>
  );
  const details: Record<SimChoice, () => ReactNode> = {
    [ESIM]: () => (
      <>
        <ESIMCompatibilityBanner isEsimSupported={isEsimSupported} />
        {isEsimSupported && description(ESIM)}
      </>
    ),
    [PLASTIC]: () => description(PLASTIC),
    [RETAIL]: () => (
      <>
        {description(RETAIL)}
        <ButtonRounded
          testID="activate-retail-sim"
          autoWidth
          disableBoundingBox
          onPress={onNavigateToRetailSimFlow}
          style={styles.button}
        >
          {AppTexts.WCP_OverlaySecondaryButton}
        </ButtonRounded>
      </>
    ),
  };
  return (
    <Card testID="sim-type" disableBoundingBox={disableBoundingBox}>
      {choices.map((choice, i) => (
        <Fragment key={choice}>
          {i > 0 && <CardSeparator style={styles.separator} />}
          <CardLineItem
            testID={`sim-type-${choice}`}
            iconRef={type === choice ? 'ticked' : 'unticked'}
            label={AppTexts.NCST_Title[choice]}
            isBold
            hideArrow
            onPress={() => setSelectedSimType(choice)}
            onSeeMorePress={choice === ESIM ? () => navigation.navigate('SIMInfoPage', { type: ESIM }) : null}
          />
          {type === choice && <View style={styles.details}>{details[choice]()}</View>}
        </Fragment>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  separator: { alignSelf: 'stretch', marginHorizontal: 22 },
  details: { width: '100%', paddingBottom: 14 },
  description: {
    paddingHorizontal: 22,
    ...TextStyles.body,
  },
  button: { alignSelf: 'flex-end', marginTop: 12, marginRight: 22 },
});
