import { StyleSheet } from 'react-native';
import { Colors } from '../theme/Colors';
import { CardSwitchItem } from './CardSwitchItem';
import { InfoText } from './fieldParts';
import { type ConfirmedSwitchOptions, useConfirmedSwitch } from './useConfirmedSwitch';

type Props = ConfirmedSwitchOptions & { label: string; testID?: string };

/** A setting in a card whose change takes the back end a while. It waits until the change reads back. */
export function AsyncCardSwitchItem({ label, testID, ...options }: Props) {
  const { position, isWaiting, failure, flip } = useConfirmedSwitch(options);
  return (
    <>
      <CardSwitchItem testID={testID} label={label} value={position} isLoading={isWaiting} onSwitch={flip} />
      {failure && (
        <InfoText role="alert" color={Colors.RED} style={styles.failure}>
          {failure}
        </InfoText>
      )}
    </>
  );
}

const styles = StyleSheet.create({ failure: { marginLeft: 0, paddingHorizontal: 22, paddingBottom: 10 } });
