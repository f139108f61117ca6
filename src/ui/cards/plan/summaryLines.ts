/*
 * Turns an order into the flat list of lines that a summary shows. Small builders make the
 * product, SIM and number lines, and summaryLines joins them with the credit, promotion and wallet
 * lines in one fixed order. An optional part is spread in as an array that is empty when there is
 * nothing to say, so no gaps reach the caller. Nothing is added up here: amounts are finished
 * strings, and deductions carry their own minus sign.
 */
import { SIMTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { FormatMobile } from '../../../models/formatters/FormatMobile';
import { fillText } from '../../../models/formatters/fillText';
import { formatPrice } from '../../../models/formatters/money';
import type { Campaign, OnboardingDetails, PlanSummary, PlanSummaryProduct } from '../../../models/SDKModels';

export type SummaryLine = {
  kind: 'product' | 'sim' | 'credit' | 'number' | 'campaign' | 'wallet' | 'promo';
  iconRef: string;
  label?: string;
  subtext?: string | null;
  amount?: string | null;
  testID?: string;
  /** What the line stands for, when it is a product. */
  product?: PlanSummaryProduct;
};

type Options = {
  data: PlanSummary;
  order: Pick<OnboardingDetails, 'useNewNumber' | 'keepCurrentNumber' | 'currentNumber' | 'retailSimDetails'>;
  /** The promotion that the customer has entered. */
  applied: Campaign | null;
  /**
   * Prefix of the test IDs on promotion lines: "summary" and campaign 101 give
   * "summary-campaign-101".
   */
  testID: string;
  eSIM: boolean;
  /** What a SIM from a shop has already paid, in dollars. */
  retailCredit?: number | null;
  showSimType: boolean;
  showNumber: boolean;
  /**
   * Governs only the applied promotion. When false, that promotion is left out altogether and does
   * not move back among the other campaigns.
   */
  showPromoCode: boolean;
  showSubtext: boolean;
};

const FREE = '$0';

/**
 * Shows the full price, not the discounted one, because promotions have lines of their own. A plan
 * of 40.5 discounted to 20 reads $40.50.
 */
function productLine(product: PlanSummaryProduct): SummaryLine {
  const { iconRef, responseData: record } = product;
  // The record may come without `appUserData`; the empty object keeps the destructuring from
  // throwing.
  const { productSummary, textOverseas } = record.appUserData ?? {};
  return {
    kind: 'product',
    iconRef,
    label: record.name,
    subtext: productSummary?.dataSpeedDescription || textOverseas,
    amount: formatPrice(record.price),
    product,
  };
}

const simLine = (eSIM: boolean): SummaryLine => ({
  kind: 'sim',
  iconRef: AppTexts.CSC_Icon[eSIM ? SIMTypeEnum.ESIM : SIMTypeEnum.PLASTIC],
  label: eSIM ? AppTexts.PS_eSIM : AppTexts.CSC_Title[SIMTypeEnum.PLASTIC],
  amount: FREE,
});

/**
 * Returns a list of one line or none, so that the caller can spread it. A new number wins over a
 * kept one when both flags are set.
 */
function numberLine({ useNewNumber, keepCurrentNumber, currentNumber, retailSimDetails }: Options['order']) {
  const line = { kind: 'number', iconRef: 'phone', amount: FREE } as const;
  if (useNewNumber) return [{ ...line, label: AppTexts.PS_NewNumber, subtext: retailSimDetails.msisdn }];
  // A customer may have chosen to keep a number without having entered it yet; there is no line
  // until then.
  if (!keepCurrentNumber || !currentNumber) return [];
  return [{ ...line, label: fillText(AppTexts.PS_KeepNumber, { number: FormatMobile(currentNumber) }) }];
}

/** What a summary lists, in its order. An applied promotion that brings nothing here has no line. */
export function summaryLines(options: Options): SummaryLine[] {
  const { data, order, applied, testID, eSIM, retailCredit, showSimType, showNumber, showPromoCode, showSubtext } =
    options;
  const { products, campaigns, walletCreditsApplied } = data;
  const isPlan = ({ type }: PlanSummaryProduct) => type === 'PLAN';
  // Plans go first. Both filters keep the incoming order, so products within each group stay as
  // `data` has them.
  const sorted = [...products.filter(isPlan), ...products.filter((product) => !isPlan(product))].map(productLine);
  // Compares by ID, since the entered promotion and the one on a product may be different objects.
  // With nothing applied this matches none, and every campaign is listed as an ordinary one.
  const isApplied = ({ id }: Campaign) => applied !== null && id === applied.id;
  const campaignLine = (kind: 'campaign' | 'promo') => (campaign: Campaign) => ({
    kind,
    testID: `${testID}-campaign-${campaign.id}`,
    iconRef: 'sale',
    label: campaign.name,
    amount: campaign.amount,
  });
  // The order of these spreads is the order on screen. A retail credit of 0 or null gives no line,
  // and neither does a wallet credit of 0.
  return [
    ...(showSubtext ? sorted : sorted.map((line) => ({ ...line, subtext: null }))),
    ...(showSimType ? [simLine(eSIM)] : []),
    ...(retailCredit
      ? [
          {
            kind: 'credit' as const,
            iconRef: 'bank',
            label: `${formatPrice(retailCredit)} credit applied `,
            subtext: 'Purchased with SIM card',
            amount: `-${formatPrice(retailCredit)}`,
          },
        ]
      : []),
    ...(showNumber ? numberLine(order) : []),
    ...campaigns.filter((campaign) => !isApplied(campaign)).map(campaignLine('campaign')),
    ...(walletCreditsApplied > 0
      ? [
          {
            kind: 'wallet' as const,
            iconRef: 'wallet',
            label: AppTexts.PS_WalletCredits,
            amount: `-${formatPrice(walletCreditsApplied)}`,
          },
        ]
      : []),
    // One promotion can stand on several products.
    ...(showPromoCode ? campaigns.filter(isApplied).slice(0, 1).map(campaignLine('promo')) : []),
  ];
}
