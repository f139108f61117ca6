import { SIMChannelEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { fillText } from '../../../models/formatters/fillText';

export const deliverySteps = [AppTexts.CT_Ordered, AppTexts.CT_OnItsWay, AppTexts.CT_Arriving, AppTexts.CT_Arrived];
const DELIVERED = 3;

export type Delivery = {
  /** A template, which takes the date as "eta". */
  text?: string | null;
  date?: string | null;
  status: number;
  trackingUrl?: string | null;
  simChannel?: `${SIMChannelEnum}` | null;
};

/** What the tracker says of a delivery: when it comes, whether its steps show, and how to follow it. */
export function trackDelivery({ text, date, status, trackingUrl, simChannel }: Delivery) {
  const isDelivered = status === DELIVERED;
  const link = isDelivered ? 'delivered' : 'track';
  return {
    expected: text && date && !isDelivered ? fillText(text, { eta: date }) : null,
    hasSteps: !isDelivered,
    // Nobody sends a SIM that was bought in a shop.
    corner: simChannel === SIMChannelEnum.NON_RETAIL ? (trackingUrl ? link : 'soon') : null,
  } as const;
}
