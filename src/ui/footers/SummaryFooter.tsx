/*
 * Puts the buy flow's footer inside the price panel. The price options go to the panel whole, and
 * their loading state also drives the button.
 */
import { BuyFlowFooter } from './BuyFlowFooter';
import { PricePanel } from './PricePanel';
import type { PriceOptions } from './priceLines';

type Props = PriceOptions & {
  label: string;
  /**
   * Without it the button still looks enabled and a press does nothing, because the footer is
   * handed a wrapper function either way.
   */
  onPress?: () => void;
  forceHideBackButton?: boolean;
  testID?: string;
};

/** The price and the confirm button of a purchase summary. */
export const SummaryFooter = ({ label, onPress, forceHideBackButton, testID = 'summaryFooter', ...price }: Props) => (
  <PricePanel testID={testID} {...price}>
    <BuyFlowFooter
      testID={testID}
      buttonLabel={label}
      isLoading={price.isLoading}
      helpLinkOpacity={1}
      forceHideBackButton={forceHideBackButton}
      onPress={() => onPress?.()}
    />
  </PricePanel>
);
