import { Fragment } from 'react';
import { StyleSheet, Text } from 'react-native';
import { AppTexts } from '../../base/AppTexts';
import { IconFont } from '../icons/IconFont';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import type { passwordRequirements } from './passwordRequirements';

type Rules = ReturnType<typeof passwordRequirements>;

const fragmentsOf = (rules: Rules) => [
  { isMet: rules.length.min && rules.length.max, text: AppTexts.IP_LengthValidation },
  { isMet: rules.number, text: AppTexts.IP_NumberValidation },
  { isMet: rules.uppercase, text: AppTexts.IP_UppercaseValidation },
  { isMet: rules.lowercase, text: AppTexts.IP_LowercaseValidation },
];

/** The rules that the password still has to meet, in words. */
export function missingRules(rules: Rules) {
  if (rules.valid) return AppTexts.IP_ValidMessage;
  const missing = fragmentsOf(rules).filter(({ isMet }) => !isMet);
  return missing.map(({ text }) => text).join(', ');
}

/** All rules: those met are bold and ticked. Screen readers, which see no ticks, are told the words between the tags. */
export function PasswordChecklist({ rules }: { rules: Rules; children: string }) {
  if (rules.valid) return AppTexts.IP_ValidMessage;
  return fragmentsOf(rules).map(({ isMet, text }, i, { length }) => (
    <Fragment key={text}>
      {isMet && <IconFont iconRef="tick_mark" size={13} color={Colors.VALID} style={styles.tick} />}
      <Text style={isMet && styles.met}>
        {isMet && ' '}
        {text}
      </Text>
      {i < length - 1 ? ', ' : '.'}
    </Fragment>
  ));
}

const styles = StyleSheet.create({
  tick: { width: 13, height: 13 },
  met: { fontFamily: Fonts.Euclid_SemiBold },
});
