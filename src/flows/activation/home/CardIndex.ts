/** Every card that can stand on the home before activation, and the one that ends it. */
export { Activated } from './cards/Activated';
export { NewNumberCardWithItems, PortNumberCardWithItems } from './cards/ChecklistCards';
export { ErrorFatal, ErrorPortingTimeout, ErrorProviderMismatch, ErrorRetry } from './cards/ErrorCards';
export { NewNumberActivationInProgress, PortNumberPortingInProgress } from './cards/ProgressCards';
export { ErrorSMSCode1, ErrorSMSCode2, PortNumberSMSSent, PortNumberWaiting } from './cards/SMSCards';
