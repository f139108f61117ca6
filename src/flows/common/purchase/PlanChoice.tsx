import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { LegalTypeEnum } from '../../../models/SDKModels';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { LegalLink } from './LegalLink';

type Props = Omit<ComponentProps<typeof ButtonRounded>, 'children'> & { label: string };

/** Ends the card of a plan: the small print beside the button that takes it. */
export const PlanChoice = ({ label, ...button }: Props) => (
  <View style={styles.choice}>
    <LegalLink legalText={LegalTypeEnum.SHORTTERMSCONDITIONS} style={styles.terms}>
      {AppTexts.TermsAndConditionsText}
    </LegalLink>
    <ButtonRounded autoWidth disableBoundingBox {...button}>
      {label}
    </ButtonRounded>
  </View>
);

const styles = StyleSheet.create({
  choice: {
    width: '100%',
    paddingHorizontal: 22,
    paddingTop: 10,
    paddingBottom: 16,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  /** Its lines may break before the button goes below it. */
  terms: { ...TextStyles.small, flexGrow: 1, flexBasis: 50, paddingVertical: 10, opacity: 0.6 },
});
