/*
 * Shows three ways to get a SIM as a radio group in one card, and unfolds the details of the
 * chosen one beneath its row. The component holds no selection: a tap calls setSelectedSimType,
 * and the type prop that comes back decides which row is ticked and opened. Choosing the shop SIM
 * only selects it; the button in its details starts the retail flow.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SIMChannelEnum, SIMTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import type { AppNavigation } from '../../../base/routeParams';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { Card } from '../../../ui/cards/Card';
import { CardSeparator } from '../../../ui/cards/CardSeparator';
import { InfoGlyph } from '../../../ui/cards/InfoGlyph';
import { ESIMCompatibilityBanner } from '../../../ui/cards/sim/ESIMCompatibilityBanner';
import { IconFont } from '../../../ui/icons/IconFont';
import { StyledText } from '../../../ui/text/StyledText';
import { TextStyles } from '../../../ui/theme/TextStyles';

/** How the customer gets a SIM: as an eSIM, by post, or from a shop, where it was bought already. */
export type SimChoice = SIMTypeEnum | typeof SIMChannelEnum.RETAIL;

/**
 * The parent owns the selection and must pass the new type back after setSelectedSimType, or the
 * tick won't move.
 */
type Props = {
  type: SimChoice;
  /**
   * Null is handled like false for the eSIM description, which appears only when this is true. The
   * compatibility banner receives the value as it is.
   */
  isEsimSupported: boolean | null;
  setSelectedSimType(type: SimChoice): void;
  onNavigateToRetailSimFlow(): void;
  /**
   * Narrowed to the one method in use, so a caller can pass any object with a matching navigate.
   */
  navigation: Pick<AppNavigation, 'navigate'>;
  disableBoundingBox?: boolean;
};

const { ESIM, PLASTIC } = SIMTypeEnum;
const { RETAIL } = SIMChannelEnum;
/**
 * The order here is the order on screen. A separator goes before each row but the first, which
 * makes two for three choices.
 */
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
  // Functions rather than ready elements, so that only the details of the chosen row are built.
  // The Record type demands an entry for each SimChoice, so a choice added to the type without
  // details fails to compile.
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
  // The eSIM row has an info glyph beside its touch area, so that area keeps to its content; the
  // other two grow to fill the row and can be tapped across its width. The glyph sits outside the
  // touch area, so it opens SIMInfoPage through its own handler and the selection stays as it is.
  return (
    <Card testID="sim-type" disableBoundingBox={disableBoundingBox}>
      <View role="radiogroup" aria-label={'SIM'} style={styles.group}>
        {choices.map((choice, i) => (
          <Fragment key={choice}>
            {i > 0 && <CardSeparator style={styles.separator} />}
            <View style={styles.row}>
              <TouchableOpacityActionWrapper
                testID={`sim-type-${choice}`}
                accessibilityRole="radio"
                aria-checked={type === choice}
                onPress={() => setSelectedSimType(choice)}
                style={[styles.choice, choice !== ESIM && styles.wide]}
              >
                <IconFont iconRef={type === choice ? 'ticked' : 'unticked'} size={36} />
                <StyledText style={styles.name}>{AppTexts.NCST_Title[choice]}</StyledText>
              </TouchableOpacityActionWrapper>
              {choice === ESIM && (
                <InfoGlyph
                  topic={AppTexts.NCST_Title[ESIM]}
                  onPress={() => navigation.navigate('SIMInfoPage', { type: ESIM })}
                />
              )}
            </View>
            {type === choice && <View style={styles.details}>{details[choice]()}</View>}
          </Fragment>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  group: { width: '100%' },
  row: { minHeight: 54, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20 },
  choice: { minHeight: 54, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  wide: { flexGrow: 1 },
  name: { flexShrink: 1, ...TextStyles.strong },
  separator: { alignSelf: 'stretch', marginHorizontal: 22 },
  details: { width: '100%', paddingBottom: 14 },
  description: {
    paddingHorizontal: 22,
    ...TextStyles.body,
  },
  button: { alignSelf: 'flex-end', marginTop: 12, marginRight: 22 },
});
