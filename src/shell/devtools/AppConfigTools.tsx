/*
 * Shows two stored settings as switches with a label on either side. Storage is read once on
 * mount, and each toggle writes the opposite value, then turns the switch, then asks for a
 * restart. The state here only mirrors storage for display.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppConfig } from '../../base/AppConfig';
import { localStorageService as storage } from '../../client/localStorageService';
import { showAlert } from '../../native/alert';
import { Toggle } from '../../ui/fields/Toggle';
import { Colors } from '../../ui/theme/Colors';
import { ToolSection } from './ToolSection';
import { toolStyles } from './toolStyles';

/**
 * In seconds, as the label divides it by 3600: 7200 would read "2h".
 */
const { lockTimeoutDuration } = AppConfig.constants;
/**
 * Also in seconds. It is both the value written and the mark by which a stored short lock is
 * recognised.
 */
const SHORT_LOCK = 10;

type ChoiceProps = { title: string; off: string; on: string; isOn: boolean; onToggle: () => void };

const Choice = ({ title, off, on, isOn, onToggle }: ChoiceProps) => (
  <>
    <Text style={toolStyles.label}>{title}</Text>
    <View style={styles.choice}>
      <Text style={toolStyles.text}>{off}</Text>
      <Toggle label={title} value={isOn} onValueChange={onToggle} onColor={Colors.RED} />
      <Text style={toolStyles.text}>{on}</Text>
    </View>
  </>
);

/** Settings that this phone keeps for test builds. */
export function AppConfigTools({ isBusy }: { isBusy: boolean }) {
  // Both switches stand at off until storage has answered.
  const [isShortLock, setIsShortLock] = useState(false);
  const [isPrefilled, setIsPrefilled] = useState(false);
  useEffect(() => {
    // Only an exact match turns the switch on: a stored 10 does, while 3600 or a missing value
    // shows the configured time.
    void storage.getLockTimeoutDuration().then((seconds) => setIsShortLock(seconds === SHORT_LOCK));
    void storage.getOTPPrefill().then(setIsPrefilled);
  }, []);

  async function toggleLockTime() {
    // Written before the state changes: if the write fails, the switch stays where it was and no
    // restart is asked for. Turning it off stores the configured duration instead of removing the
    // entry.
    await storage.setLockTimeoutDuration(isShortLock ? lockTimeoutDuration : SHORT_LOCK);
    setIsShortLock(!isShortLock);
    showAlert('App needs to be rebooted!');
  }
  async function toggleOTPPrefill() {
    await storage.setOTPPrefill(!isPrefilled);
    setIsPrefilled(!isPrefilled);
    showAlert('App needs to be rebooted!');
  }

  return (
    <ToolSection title="App configs" isBusy={isBusy}>
      <Choice
        title="Lock time"
        off={`${lockTimeoutDuration / 3600}h`}
        on={`${SHORT_LOCK}s`}
        isOn={isShortLock}
        onToggle={toggleLockTime}
      />
      <Choice title="OTP Prefill" off="NO" on="YES" isOn={isPrefilled} onToggle={toggleOTPPrefill} />
    </ToolSection>
  );
}

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 10 },
});
