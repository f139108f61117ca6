/*
 * Shows the price on a white panel with a fixed "Change Plan" button and the help link under it.
 * The price options pass through to the panel, which words them, and their loading state also
 * turns the button off.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ButtonRounded } from '../buttons/ButtonRounded';
import { HelpLink } from '../help/HelpLink';
import { useSupportChat } from '../help/useSupportChat';
import { Colors } from '../theme/Colors';
import { PricePanel } from './PricePanel';
import type { PriceOptions } from './priceLines';

/**
 * With no forced price to pass, the amount shown is the total from the data.
 */
type Props = Omit<PriceOptions, 'forcedPrice'> & {
  /** Accepted, as by `SummaryFooter`, and not shown. */
  label?: string;
  /**
   * Without it the button is disabled, unlike in `SummaryFooter`.
   */
  onPress?: () => void;
  testID?: string;
  /**
   * Goes to the block around the button and the help link, not to the panel.
   */
  style?: StyleProp<ViewStyle>;
};

/** The price and the button of a plan change that starts from the order's summary. */
export function SummaryFooterChangePlan({ onPress, testID = 'summaryFooter', style, label: _label, ...price }: Props) {
  const openSupportChat = useSupportChat();
  return (
    <PricePanel testID={testID} color={Colors.WHITE} {...price}>
      <View style={[styles.actions, style]}>
        <ButtonRounded
          testID={`${testID}-button`}
          autoWidth
          useMinWidth
          disableBoundingBox
          isLoading={price.isLoading}
          disabled={!onPress || price.isLoading}
          onPress={onPress}
        >
          Change Plan
        </ButtonRounded>
        <HelpLink opacity={1} onPress={openSupportChat} />
      </View>
    </PricePanel>
  );
}

const styles = StyleSheet.create({ actions: { alignItems: 'flex-end', marginTop: 8, gap: 16 } });
