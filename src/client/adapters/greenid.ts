import type { Address, GreenId, GreenIdStatus } from '../../models/SDKModels';
import type { Outcome } from '../Outcome';

export type GreenIdRegistration = {
  firstName: string;
  lastName: string;
  email: string;
  address?: Address | null;
  dob: string;
};
export type GreenIdInput = {
  verificationId: string;
  sourceId: string;
  inputFields: { name: string; value: string }[];
};

export type GreenIdOperations = {
  getStatus(email: string): Outcome<GreenIdStatus>;
  register(customer: GreenIdRegistration): Outcome<GreenId>;
  getSources(verificationId: string): Outcome<GreenId>;
  getFields(verificationId: string, sourceId: string): Outcome<GreenId>;
  saveFields(input: GreenIdInput): Outcome<GreenId>;
};
