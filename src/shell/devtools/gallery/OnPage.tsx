import { NavigationContext } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { AppNavigation } from '../../../base/routeParams';
import { BuyContextProvider } from '../../../stores/buy/BuyContext';
import { ServiceContextProvider } from '../../../stores/service/ServiceContext';

/** A page that leads nowhere. */
export const navigation = { navigate() {} } as unknown as AppNavigation;

/** What cards expect around them: the page that they stand on, and the stores. */
export const OnPage = ({ children }: { children: ReactNode }) => (
  <NavigationContext.Provider value={navigation as never}>
    <BuyContextProvider>
      <ServiceContextProvider>{children}</ServiceContextProvider>
    </BuyContextProvider>
  </NavigationContext.Provider>
);
