import { DriversLicenceStack } from './DriversLicenceStack';
import { ForeignPassportStack } from './ForeignPassportStack';
import { ManualUploadStack } from './ManualUploadStack';
import { MedicareStack } from './MedicareStack';
import { PassportStack } from './PassportStack';
import { VerifyIdStack } from './VerifyIdStack';

/** Where the pages of this flow lie. */
export const verifyIdRoutes = {
  /** Over everything. */
  overAll: {
    // First: the documents' stacks have pages of the same names.
    VerifyIdStack,
    DriversLicenceStack,
    ForeignPassportStack,
    MedicareStack,
    PassportStack,
    ManualUploadStack,
  },
};
