import { Card, type CardProps } from './Card';

/** The frame of one plan among others. It keeps no space above and below, since a carousel has its own. */
export const ChoosePlanCard = ({ testID = 'ChoosePlanCard', ...card }: Omit<CardProps, 'paddingVertical'>) => (
  <Card testID={testID} paddingVertical={0} {...card} />
);
