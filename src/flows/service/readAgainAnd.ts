import { ServiceContext } from '../../stores/service/ServiceContext';

/** Reloads the service first: an unanswered request may have gone through since. */
export const readAgainAnd = (leave?: (() => unknown) | null) => () => {
  void ServiceContext.getState().hydrate();
  return leave?.();
};
