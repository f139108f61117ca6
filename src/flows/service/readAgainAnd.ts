import { ServiceContext } from '../../stores/service/ServiceContext';

/** For the buttons of an answer in doubt: what was asked for may have been carried out since the service was read. */
export const readAgainAnd = (leave?: (() => unknown) | null) => () => {
  void ServiceContext.getState().hydrate();
  return leave?.();
};
