import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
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
  /** Keeps a field that comes first below the edge of the background; pictures and cards may lie across it. */
  beginsWithField?: boolean;
  children?: ReactNode;
  testID?: string;
};

/** The frame of every page that asks for something on a document. */
export const VerifyIdFieldLayout = ({
  onSubmit,
  backgroundPosition = BackgroundPositionEnum.DEEP_FIELD,
  beginsWithField = false,
  children,
  testID,
  ...layout
}: Props) => (
  <>
    <Background position={backgroundPosition} />
    <NavBarLayout testID={testID} insetForFixedNavBar>
      <ComponentLayout
        {...layout}
        onPress={onSubmit}
        enforceTitleMinimumHeight={beginsWithField}
        style={{ paddingTop: 10 }}
      >
        <View style={beginsWithField && styles.belowBackground}>{children}</View>
      </ComponentLayout>
    </NavBarLayout>
  </>
);

const styles = StyleSheet.create({ belowBackground: { marginTop: 28 } });
