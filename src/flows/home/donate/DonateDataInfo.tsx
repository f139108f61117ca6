/*
 * Picks one of two texts by comparing the amount with the minimum for a donation, and fills the
 * amount into it. The string is turned into a number just for the comparison: exactly the minimum
 * is enough, and something that isn't a number counts as too little.
 */
import { StyleSheet } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { MIN_DATA_TO_DONATE_IN_GB } from '../../../base/constants';
import { fillText } from '../../../models/formatters/fillText';
import { StyledText } from '../../../ui/text/StyledText';
import { TextStyles } from '../../../ui/theme/TextStyles';

/** What is in the data bank, in gigabytes, and whether that is enough. */
export const DonateDataInfo = ({ availableData }: { availableData: string }) => (
  <StyledText style={styles.text}>
    {fillText(
      Number(availableData) >= MIN_DATA_TO_DONATE_IN_GB
        ? AppTexts.DDP_DonateCard_HasData
        : AppTexts.DDP_DonateCard_HasNoData,
      { availableData },
    )}
  </StyledText>
);

const styles = StyleSheet.create({ text: { ...TextStyles.small, textAlign: 'center' } });
