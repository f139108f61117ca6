/*
 * Puts a PlanSummaryList into a titled card. The heading, the loading flag and the layout props
 * are taken off here, and the rest goes on to the list as it came, so the list and the total row
 * read the same `data`. The total row follows a separator and is drawn only under `showTotal`.
 */
import { StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { formatPrice } from '../../../models/formatters/money';
import { SectionTitle } from '../../text/SectionTitle';
import { BoundingBox } from '../../theme/BoundingBox';
import { Card } from '../Card';
import { CardLineItem } from '../CardLineItem';
import { CardSeparator } from '../CardSeparator';
import { cardStyles } from '../cardStyles';
import { PlanSummaryList, type PlanSummaryListProps } from './PlanSummaryList';

/**
 * `showPromoCode` is not open to callers because it is derived here as the opposite of
 * `hidePromoCode`. A caller that passes neither gets the promotion shown.
 */
type Props = Omit<PlanSummaryListProps, 'itemStyle' | 'showPromoCode'> & {
  heading: string;
  /**
   * The lines stay in place while this is true and only take on the `cardStyles.old` look.
   */
  isLoading?: boolean;
  hidePromoCode?: boolean;
  disableBoundingBox?: boolean;
};

/** A summary in a card, under a heading, and with its total when there is one to show. */
export const SummaryCard = ({
  heading,
  isLoading,
  hidePromoCode = false,
  disableBoundingBox,
  style,
  ...list
}: Props) => (
  <BoundingBox disableBoundingBox={disableBoundingBox}>
    <View style={style}>
      <SectionTitle isLoading={isLoading}>{heading}</SectionTitle>
      <Card>
        <View style={[styles.lines, isLoading && cardStyles.old]}>
          <PlanSummaryList {...list} showPromoCode={!hidePromoCode} />
          {list.showTotal && (
            <>
              <CardSeparator style={styles.separator} />
              <CardLineItem
                isBold
                iconRef="tarvel_on"
                label={AppTexts.PS_Total}
                amount={formatPrice(list.data.totalAmount)}
              />
            </>
          )}
        </View>
      </Card>
    </View>
  </BoundingBox>
);

const styles = StyleSheet.create({
  lines: { width: '100%' },
  separator: { width: '80%', alignSelf: 'center' },
});
