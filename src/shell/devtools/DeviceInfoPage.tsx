/*
 * Gathers facts about the app, the phone and its connection into one list of labels and values.
 * Device values are ready at import and appear at once. The connection and eSIM support are asked
 * for after mounting, and each answer redraws the list.
 */
import { DateTime } from 'luxon';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { version } from '../../client/appInfo';
import { detectIsEsimSupported } from '../../client/esim';
import { formatDate } from '../../models/formatters/dates';
import * as device from '../../native/device';
import { getConnection } from '../../native/network';
import type { Connection } from '../../native/network/types';
import { useBuyContext } from '../../stores/buy/BuyContext';
import { useOrderContext } from '../../stores/order/OrderContext';
import { AppDimensions } from '../../ui/theme/AppDimensions';
import { Colors } from '../../ui/theme/Colors';
import { ToolPage } from './ToolPage';
import { toolStyles } from './toolStyles';

/**
 * Null and undefined read as "No", so an answer still unknown looks like a negative one.
 */
const yesOrNo = (value?: boolean | null) => (value ? 'Yes' : 'No');

/** What support asks for: the app, the phone and its connection. */
export function DeviceInfoPage() {
  const isKnownByOrder = useOrderContext((order) => order.isEsimSupported);
  const isKnownByPurchase = useBuyContext((buy) => buy.isEsimSupported);
  // A first guess from either store, used only for the first render. Later changes in the stores
  // don't reach it; the check below replaces it.
  const [isEsimSupported, setIsEsimSupported] = useState(isKnownByOrder || isKnownByPurchase);
  const [connection, setConnection] = useState<Connection>();
  useEffect(() => {
    // One after the other: if the connection can't be read, eSIM support isn't asked for and the
    // guess stays. If only the second call fails, the connection is still shown.
    async function getInfo() {
      setConnection(await getConnection());
      setIsEsimSupported(await detectIsEsimSupported());
    }
    getInfo().catch(() => {}); // what is known stays
  }, []);

  // Labels are React keys and must be unique. A missing value leaves its label standing alone,
  // while the two network rows appear only once the connection is known.
  const facts: [label: string, value?: string | null][] = [
    ['App version:', '2.033'], // fixed: the running version stands above
    ['Device brand:', device.brand],
    ['Device manufacturer:', device.manufacturer],
    ['Device model:', device.model],
    ['Device name:', device.deviceName],
    ['OS Version:', `${device.osName ?? ''} ${device.osVersion ?? ''}`],
    ['Tablet:', yesOrNo(device.isTablet)],
    ...(connection
      ? ([
          ['Network connected:', yesOrNo(connection.isConnected)],
          ['Network status:', connection.type],
        ] satisfies [string, string][])
      : []),
    ['eSIM compatible:', yesOrNo(isEsimSupported)],
  ];
  // The time is taken anew at each render and doesn't tick in between.
  return (
    <ToolPage>
      <View style={styles.facts}>
        <Text role="heading" style={toolStyles.label}>
          tarvel mobile app
        </Text>
        <Text style={toolStyles.text}>{version()}</Text>
        <Text style={toolStyles.text}>{formatDate(DateTime.now(), "ccc MMM dd yyyy - HH:mm:ss 'GMT'ZZZ")}</Text>
        <View style={styles.rule} />
        {facts.map(([label, value]) => (
          <Text key={label} style={toolStyles.text}>
            <Text style={toolStyles.label}>{label}</Text> {value}
          </Text>
        ))}
      </View>
    </ToolPage>
  );
}

const styles = StyleSheet.create({
  facts: { paddingHorizontal: AppDimensions.HORIZONTAL_INSET },
  rule: { width: '100%', height: 1, marginVertical: 15, backgroundColor: Colors.PINK_DARKER },
});
