/*
 * Draws a summary of one plan as a card: headline, monthly price, a row for each item of the plan,
 * a row for each selected product, and a footer that opens a legal page. Everything shown comes
 * from the two props, and the card keeps no state of its own. Rows that have an info text open it
 * through navigateInfoModalPage, while the footer goes through navigation directly.
 */
import { StyleSheet } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { formatPrice } from '../../../models/formatters/money';
import { LegalTypeEnum, type PlanProduct, type Product } from '../../../models/SDKModels';
import { useNavigationHelper } from '../../../ui/bars/useNavigationHelper';
import { Card } from '../../../ui/cards/Card';
import { CardFooter } from '../../../ui/cards/CardFooter';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { StyledText } from '../../../ui/text/StyledText';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { planHeadline } from '../../common/purchase/planWords';

type Props = { plan: PlanProduct; selectedProducts: Product[] };

/** The chosen plan with all that comes with it. */
export function ChosenPlanCard({ plan, selectedProducts }: Props) {
  const navigation = useAppNavigation();
  const { navigateInfoModalPage } = useNavigationHelper(navigation);
  // An empty headline means there is nothing to announce. The test against '' yields false, which
  // React skips, whereas a bare empty string would be handed to the card as a child.
  const headline = planHeadline(plan);
  // Plan items are keyed by label, so two items of one plan must not share a label; products are
  // keyed by id. A row without info gets no press handler.
  return (
    <Card testID="plan-card">
      {headline !== '' && (
        <StyledText role="heading" style={styles.headline}>
          {headline}
        </StyledText>
      )}
      <StyledText style={styles.price}>
        {formatPrice(plan.price)}
        <StyledText style={styles.month}>/mth</StyledText>
      </StyledText>
      {plan.items.map(({ iconRef, label, info }) => (
        <CardLineItem
          key={label}
          isCompact
          iconRef={iconRef}
          label={label}
          onPress={info && (() => navigateInfoModalPage(info))}
        />
      ))}
      {selectedProducts.map(({ id, iconRef, name, info }) => (
        <CardLineItem
          key={id}
          isCompact
          iconRef={iconRef}
          label={name}
          onPress={info && (() => navigateInfoModalPage(info, null, true))}
        />
      ))}
      <CardFooter
        label={AppTexts.BPSP_AboutTarvel}
        onPress={() => navigation.navigate('LegalPage', { key: LegalTypeEnum.ABOUTTARVEL })}
        style={styles.footer}
      />
    </Card>
  );
}

/**
 * Spread first in headline and price, so that both keep the same inset and colour and can still
 * override either.
 */
const text = { paddingHorizontal: 22, color: Colors.BLACK };

const styles = StyleSheet.create({
  headline: { ...text, paddingTop: 8, fontFamily: Fonts.Euclid_SemiBold, fontSize: 20, lineHeight: 28 },
  price: { ...text, paddingBottom: 8, fontFamily: Fonts.Euclid_Medium, fontSize: 20, lineHeight: 28 },
  month: { ...TextStyles.body },
  footer: { marginTop: 16 },
});
