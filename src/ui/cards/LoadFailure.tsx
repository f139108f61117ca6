import { ServiceContext } from '../../stores/service/ServiceContext';
import { CardFooter } from './CardFooter';
import { CardLineItem } from './CardLineItem';

type Props = { onRetry?: () => unknown };

const reload = () => ServiceContext.getState().hydrate();

/** Fills a card whose records couldn't be read, with the way to ask again: for the service's, unless told otherwise. */
export const LoadFailure = ({ onRetry = reload }: Props) => (
  <>
    <CardLineItem iconRef="alert" label="Something went wrong." />
    <CardFooter label="Try again" onPress={() => void onRetry()} />
  </>
);
