/*
 * Shows one card for prepaid and one for postpaid, and passes the plan type of the pressed card to
 * `onSubmit`. It keeps no state and switches off the layout's own button, so a press on a card is
 * the whole answer. The caller sets which card comes first and where the optional message about
 * the provider stands.
 */
import { StyleSheet, View } from 'react-native';
import { PlanTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { CardOption } from '../../../ui/cards/CardOption';
import { ComponentLayout, type ComponentLayoutProps } from '../../../ui/frames/ComponentLayout';
import { IconFont } from '../../../ui/icons/IconFont';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';

const { PREPAID, POSTPAID } = PlanTypeEnum;

/**
 * Keyed by plan type, so that spreading one entry gives a card its test ID and texts. A plan type
 * also has to stand in `order` below to be shown.
 */
const options = {
  [PREPAID]: { testID: 'prepaid', title: AppTexts.APTP_PreTitle, text: AppTexts.APTP_PreText },
  [POSTPAID]: { testID: 'postpaid', title: AppTexts.APTP_PostTitle, text: AppTexts.APTP_PostText },
};

type Props = Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'footer'> & {
  prefixTestID?: string;
  /** A heading above the options. */
  contentTitle?: string;
  /** What customers of this provider should know. */
  infoMessage?: string;
  /** The option that it belongs to; else it stands above both. */
  infoMessagePlacement?: PlanTypeEnum;
  displayFirst?: PlanTypeEnum;
  onSubmit(planType: PlanTypeEnum): void;
};

const Info = ({ children }: { children: string }) => (
  <View style={styles.info}>
    <IconFont iconRef="id" size={36} color={Colors.BLACK} />
    <StyledText style={styles.text}>{children}</StyledText>
  </View>
);

/** The form that asks how the customer pays the previous provider. */
export function PlanTypeComponent({
  prefixTestID = 'plan-type',
  contentTitle,
  infoMessage,
  infoMessagePlacement,
  displayFirst = PREPAID,
  onSubmit,
  ...layout
}: Props) {
  // An empty string counts as no message. The element is placed once at most: above the cards
  // without a placement, else beneath the card whose type matches.
  const info = infoMessage ? <Info>{infoMessage}</Info> : null;
  // Only POSTPAID turns the order round. With PREPAID, or with nothing given, the prepaid card
  // stands first.
  const order = displayFirst === POSTPAID ? [POSTPAID, PREPAID] : [PREPAID, POSTPAID];
  return (
    <ComponentLayout {...layout} testID={prefixTestID} showButton={false} marginTop={0}>
      {contentTitle ? (
        <SectionTitle paddingHorizontal={AppDimensions.HORIZONTAL_INSET_LARGE}>{contentTitle}</SectionTitle>
      ) : null}
      {info && infoMessagePlacement === undefined && <View style={styles.above}>{info}</View>}
      {order.map((planType) => (
        <CardOption
          key={planType}
          {...options[planType]}
          buttonLabel={AppTexts.APTP_SelectButton}
          contentBeneathText={infoMessagePlacement === planType ? info : null}
          onPress={() => onSubmit(planType)}
        />
      ))}
    </ComponentLayout>
  );
}

const styles = StyleSheet.create({
  above: { marginHorizontal: AppDimensions.HORIZONTAL_INSET, marginBottom: 10 },
  info: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 10,
    borderRadius: 10,
    backgroundColor: Colors.GREY_LIGHT,
  },
  text: { ...TextStyles.small, flex: 1 },
});
