/*
 * Shows the model, brand and OS version, which the native device module offers as ready values, so
 * no state or effect is needed.
 */
import { Text } from 'react-native';
import { brand, model, osVersion } from '../../native/device';
import { ToolSection } from './ToolSection';
import { toolStyles } from './toolStyles';

export const DeviceFacts = ({ isBusy }: { isBusy: boolean }) => (
  <ToolSection title="DEVICE INFO" note="Info for the current device" isBusy={isBusy}>
    <Text style={toolStyles.text}>Device Model: {model}</Text>
    <Text style={toolStyles.text}>Device Brand: {brand}</Text>
    <Text style={toolStyles.text}>OS Version: {osVersion}</Text>
  </ToolSection>
);
