/*
 * Describes an action on the plan card as plain data: PlanActionRow draws the picture and label,
 * reports ctaText and navigates to the route.
 */
import { AppTexts } from '../../../base/AppTexts';
import type { PictureName } from '../../../ui/pictures/drawings';

/** Something to do about the plan. */
export type PlanAction = {
  picture: PictureName;
  label: string;
  /** What a press reports. */
  ctaText: string;
  route:
    | 'BillingInfoPage'
    | 'PlanRepurchaseSummaryPage'
    | 'PlanResumeModalPage'
    | 'UpgradePlanPage'
    | 'AddDataModalPage';
  params?: { navbarTitle: string };
};

/**
 * Given a label alone, the report repeats it; pass ctaText where the two should differ.
 */
export const repurchase = (label: string, ctaText = label): PlanAction => ({
  picture: 'messageBubble',
  label,
  ctaText,
  route: 'PlanRepurchaseSummaryPage',
  params: { navbarTitle: AppTexts.PRSP_NavbarTitle_repurchase },
});
