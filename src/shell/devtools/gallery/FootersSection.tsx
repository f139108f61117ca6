/*
 * Renders footers outside any navigator, in groups that set their states side by side. Page stands
 * in for the screen: it puts a hand-made route into NavigationRouteContext, so that useRoute
 * beneath it finds one, with navbarPosition among its params. Without the prop that param is
 * undefined, which is the ordinary page; the second BuyFlowFooter gets 1, the first page. One
 * FreshContextProvider encloses all the specimens.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { FreshContextProvider } from '../../../stores/chat/FreshContext';
import { BuyFlowFooter } from '../../../ui/footers/BuyFlowFooter';
import { SummaryFooter } from '../../../ui/footers/SummaryFooter';
import { SummaryFooterChangePlan } from '../../../ui/footers/SummaryFooterChangePlan';
import { TextFooter } from '../../../ui/footers/TextFooter';
import { AppVersion } from '../../../ui/text/AppVersion';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { BoundingBox } from '../../../ui/theme/BoundingBox';
import { Specimen } from './Specimen';

/**
 * Makes the buttons pressable without leading anywhere.
 */
const nothing = () => {};
/**
 * Both SummaryFooters get this same object, so they differ only in isLoading and onPress. The
 * second promotional line carries bold markup, to show how a footer renders it.
 */
const offer = { totalAmount: 12.5, promotionalText: ['Offer', '<b>Half price</b> for three months.', 'Then $25'] };

/** The page that a footer stands on. */
const Page = ({ navbarPosition, children }: { navbarPosition?: number; children: ReactNode }) => (
  <NavigationRouteContext.Provider value={{ key: 'gallery', name: 'Gallery', params: { navbarPosition } }}>
    <BoundingBox paddingHorizontal={36}>{children}</BoundingBox>
  </NavigationRouteContext.Provider>
);

/**
 * Each footer of the first three specimens needs a Page of its own, because a route's params hold
 * for everything beneath it. The last specimen has no Page, so its parts get neither a route nor
 * the side padding of 36.
 */
export function FootersSection() {
  return (
    <FreshContextProvider>
      <Specimen label="BuyFlowFooter on an ordinary page, on a first page, busy, without a button">
        <Page>
          <BuyFlowFooter onPress={nothing} />
        </Page>
        <Page navbarPosition={1}>
          <BuyFlowFooter onPress={nothing} buttonLabel="Get started" />
        </Page>
        <Page>
          <BuyFlowFooter onPress={nothing} isLoading />
        </Page>
        <Page>
          <BuyFlowFooter showButton={false} />
        </Page>
      </Specimen>
      <Specimen label="SummaryFooter: with an offer, updating">
        <Page>
          <SummaryFooter label="Buy now" data={offer} onPress={nothing} />
        </Page>
        <Page>
          <SummaryFooter label="Buy now" data={offer} isLoading />
        </Page>
      </Specimen>
      <Specimen label="SummaryFooterChangePlan">
        <Page>
          <SummaryFooterChangePlan data={{ totalAmount: 40 }} onPress={nothing} />
        </Page>
      </Specimen>
      <Specimen label="TextFooter, SectionTitle, AppVersion">
        <TextFooter>We only use your date of birth to check your identity.</TextFooter>
        <SectionTitle isLoading>Your plan</SectionTitle>
        <SectionTitle showSeparator>Documents</SectionTitle>
        <AppVersion />
      </Specimen>
    </FreshContextProvider>
  );
}
