import { page } from '../../navigator/navigators';
import { EditDOBPage } from './details/EditDOBPage';
import { EditEmailPage } from './details/EditEmailPage';
import { EditMobileNumberPage } from './details/EditMobileNumberPage';
import { EditPreferredNamePage } from './details/EditPreferredNamePage';
import { EditCreditCardDetailsPage } from './payment/EditCreditCardDetailsPage';
import { EditPlanPage } from './plan/EditPlanPage';
import { SIMTypeStack } from './SIMTypeStack';

/** Where the pages of this flow lie. */
export const buyRoutes = {
  /** Over everything. */
  overAll: {
    SIMTypeStack,
    EditMobileNumberPage: page(() => EditMobileNumberPage),
    EditEmailPage: page(() => EditEmailPage),
    EditDOBPage: page(() => EditDOBPage),
    EditCreditCardDetailsPage: page(() => EditCreditCardDetailsPage),
    EditPlanPage: page(() => EditPlanPage),
    EditPreferredNamePage: page(() => EditPreferredNamePage),
  },
};
