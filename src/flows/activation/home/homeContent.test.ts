/*
 * Checks which card and which tracker the home gets for a state and a SIM type. Each case lays a
 * few fields over one initialised empty state, so what it leaves out keeps its empty value. No
 * case sets the dashboard state itself, which means that the model's way of deriving it is tested
 * along with `homeContent`.
 */
import { OrderTypeEnum, SIMTypeEnum } from '../../../base/AppEnums';
import { ActivateState } from '../../../models/SDKModels';
import { homeContent } from './homeContent';

const { ESIM, PLASTIC } = SIMTypeEnum;
const notStarted = ActivateState.ConstructEmpty().update({ isAccountInitialised: true });
const port = {
  orderType: OrderTypeEnum.PORT_NUMBER,
  isEmailVerified: true,
  isPlanTypeSelected: true,
  isSimCardScanned: true,
  isActivationInProgress: true,
  isActivationFailed: false,
};
/**
 * Builds on `port`, and `arrived` builds on this in turn, so a change to one of them reaches the
 * cases further along.
 */
const answered = { ...port, isPrePortCompleted: true, isPortingInProgress: true, isPortingCompleted: false };
const arrived = { ...answered, isPortingCompleted: true, hasProducts: true, isESIMSetup: true };

test.each([
  ['before anything is loaded', ESIM, { isAccountInitialised: false }, null, null],
  ['a new number, SIM in the post', PLASTIC, {}, 'NewNumberCardWithItems', 'delivery'],
  ['a new number, eSIM', ESIM, {}, 'NewNumberCardWithItems', 'wifi'],
  ['the SMS was sent', ESIM, { ...port, isPrePortInProgress: true }, 'PortNumberSMSSent', null],
  ['a number on its way to an eSIM', ESIM, answered, 'PortNumberPortingInProgress', 'wifi'],
  ['a number on its way to a SIM card', PLASTIC, answered, 'PortNumberPortingInProgress', null],
  ['a number that is here, its eSIM installed but not reported', ESIM, arrived, 'PortNumberCardWithItems', 'wifi'],
  ['records that fit no state', PLASTIC, { isActivationFailed: true }, 'ErrorFatal', null],
])('%s', (_, simType, part, card, tracker) => {
  expect(homeContent(notStarted.update(part), simType)).toEqual(card && { card, tracker });
});
