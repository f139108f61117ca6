import { ServiceContext } from '../../stores/service/ServiceContext';
import { CardFooter } from './CardFooter';
import { CardLineItem } from './CardLineItem';

/** Fills a card whose records couldn't be read, with the way to ask again. */
export const LoadFailure = () => (
  <>
    <CardLineItem iconRef="alert" label="Something went wrong." />
    <CardFooter label="Try again" onPress={() => void ServiceContext.getState().hydrate()} />
  </>
);
