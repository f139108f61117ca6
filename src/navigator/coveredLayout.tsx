import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Covered } from '../native/covered';
import { ErrorBoundary } from '../ui/frames/ErrorBoundary';
import { useIsInFront } from '../ui/hooks/useIsInFront';
import { FailedPage } from './FailedPage';

type Props = { children: ReactNode };

function CoveredScreen({ children }: Props) {
  const isInFront = useIsInFront();
  const { name } = useRoute();
  return (
    <Covered isCovered={!isInFront} name={name}>
      <ErrorBoundary instead={<FailedPage />}>{children}</ErrorBoundary>
    </Covered>
  );
}

/** What every navigator lays around its pages. It is called as a plain function, and so can't use hooks itself. */
export const coveredLayout = ({ children }: Props) => <CoveredScreen>{children}</CoveredScreen>;
