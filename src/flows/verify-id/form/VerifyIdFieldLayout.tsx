import type { ReactNode } from 'react';
import { Background } from '../../../ui/background/Background';
import { type BackgroundPosition, BackgroundPositionEnum } from '../../../ui/background/positions';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';

type Props = {
  title: string;
  subtitle: string;
  /** Without it the page has no button. */
  buttonLabel?: string;
  onSubmit?: () => void;
  backgroundPosition?: BackgroundPosition;
  children?: ReactNode;
  testID?: string;
};

/** The frame of every page that asks for something on a document. */
export const VerifyIdFieldLayout = ({
  onSubmit,
  backgroundPosition = BackgroundPositionEnum.DEEP_FIELD,
  children,
  testID,
  ...layout
}: Props) => (
  <>
    <Background position={backgroundPosition} />
    <NavBarLayout testID={testID} insetForFixedNavBar>
      <ComponentLayout {...layout} onPress={onSubmit} enforceTitleMinimumHeight={false} style={{ paddingTop: 10 }}>
        {children}
      </ComponentLayout>
    </NavBarLayout>
  </>
);
