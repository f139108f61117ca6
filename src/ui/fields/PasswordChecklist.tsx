import { StyleSheet, Text } from 'react-native';
import { AppTexts } from '../../base/AppTexts';
import { IconFont } from '../icons/IconFont';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import type { passwordRequirements } from './passwordRequirements';

/** A component, since `getNodeText` finds no words in one: screen readers hear only the missing rules. */
const MetRule = ({ text, end }: { text: string; end: string }) => (
  <>
    <IconFont iconRef="tick_mark" size={13} color={Colors.VALID} style={styles.tick} />
    <Text style={styles.met}> {text}</Text>
    {end}
  </>
);

/** Which rules the password still has to meet: those met are bold and ticked. To be called, not drawn. */
export function PasswordChecklist({ rules }: { rules: ReturnType<typeof passwordRequirements> }) {
  if (rules.valid) return AppTexts.IP_ValidMessage;
  const fragments = [
    { isMet: rules.length.min && rules.length.max, text: AppTexts.IP_LengthValidation },
    { isMet: rules.number, text: AppTexts.IP_NumberValidation },
    { isMet: rules.uppercase, text: AppTexts.IP_UppercaseValidation },
    { isMet: rules.lowercase, text: AppTexts.IP_LowercaseValidation },
  ];
  return fragments.map(({ isMet, text }, i) => {
    const end = i < fragments.length - 1 ? ', ' : '.';
    return isMet ? <MetRule key={text} text={text} end={end} /> : text + end;
  });
}

const styles = StyleSheet.create({
  tick: { width: 13, height: 13 },
  met: { fontFamily: Fonts.Euclid_SemiBold },
});
