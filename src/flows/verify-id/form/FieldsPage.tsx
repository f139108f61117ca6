import { useRoute } from '@react-navigation/native';
import { DateTime } from 'luxon';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useAccountContext } from '../../../stores/account/AccountContext';
import { birthLimits } from '../../../ui/fields/birthLimits';
import { InputDate } from '../../../ui/fields/InputDate';
import { type InputHandle, InputText } from '../../../ui/fields/InputText';
import { Spinner } from '../../../ui/icons/Spinner';
import { Picture } from '../../../ui/pictures/Picture';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';
import type { Field, FieldsOfPage, Step } from './DocumentForm';
import { useDocument } from './useDocument';
import { VerifyIdFieldLayout } from './VerifyIdFieldLayout';

type Texts = Record<string, string>;

/** What was typed over which form, and the fields that were refused. */
type Typed = { form: Texts; texts: Texts; wrong: string[] };

type Props = {
  /** Shows a spinner in place of everything to fill in. */
  isLoading?: boolean;
  /** A choice above the fields. */
  choice?: ReactNode;
  /** What the choice adds to the form; null when nothing is chosen, and then the choice has the focus. */
  checkChoice?: () => Texts | null;
};

/** Asks for what stands in one place of the document, and keeps it once all of it can be right. */
export function FieldsPage({ isLoading = false, choice, checkChoice = () => ({}) }: Props) {
  const navigation = useAppNavigation();
  const { document, form, keep } = useDocument();
  const { fields, picture, next, ...layout }: FieldsOfPage<Texts> = document.pages[useRoute().name as Step]!(form);
  const account = useAccountContext((store) => store.account);
  const inputs = useRef<Record<string, InputHandle | null>>({});
  const last = fields[fields.length - 1].name;

  // What is typed belongs to the form as it was then: another form replaces it.
  const untouched: Typed = { form, texts: {}, wrong: [] };
  const [typed, setTyped] = useState(untouched);
  const { texts, wrong } = typed.form === form ? typed : untouched;
  const entered = Object.fromEntries(fields.map(({ name }) => [name, texts[name] ?? form[name]]));

  const edit = (name: string, text: string) =>
    setTyped({ form, texts: { ...texts, [name]: text }, wrong: wrong.filter((other) => other !== name) });

  /** The last field hands its text over, which may be newer than what the page knows. */
  function submit(lastText?: string) {
    const now = DateTime.now();
    const all = lastText === undefined ? entered : { ...entered, [last]: lastText };
    // Nobody sees a blank at the end, which would be no match.
    const sent = Object.fromEntries(fields.map(({ name }) => [name, all[name].trim()]));
    const failed = fields.filter(({ name, isGood }) => !isGood(sent[name], form, now)).map(({ name }) => name);
    setTyped({ form, texts, wrong: failed });
    const chosen = checkChoice();
    if (!chosen) return;
    if (failed.length) return inputs.current[failed[0]]?.focus();
    keep({ ...sent, ...chosen });
    navigation.navigate(next);
  }

  const isChanged = ({ name, isOfAccount }: Field<Texts>) =>
    isOfAccount === true && entered[name] !== account[name as 'firstName'];

  function draw(field: Field<Texts>) {
    const { name, isDate, isOfAccount, isGood, ...look } = field;
    const hasFailed = wrong.includes(name);
    const input = {
      ...look,
      ref(handle: InputHandle | null) {
        inputs.current[name] = handle;
      },
      value: entered[name],
      hasFailedValidation: hasFailed,
      onChange: (text: string) => edit(name, text),
      onSubmit: name === last ? submit : () => inputs.current[last]?.focus(),
    };
    if (isDate) return <InputDate key={name} {...input} {...birthLimits(DateTime.now())} />;
    const note = isChanged(field) && entered[name] ? `${field.placeholder} updated` : undefined;
    return <InputText key={name} {...input} isValid={!hasFailed} infoMessage={note} autoCapitalize="words" />;
  }

  return (
    <VerifyIdFieldLayout {...layout} beginsWithField={!picture} onSubmit={() => submit()}>
      {picture && <Picture name={picture} size={FULL_WIDTH - 2 * HORIZONTAL_INSET} style={styles.picture} />}
      {isLoading ? (
        <Spinner color={Colors.BLACK} style={styles.spinner} />
      ) : (
        <>
          {choice}
          {fields.map(draw)}
        </>
      )}
      {fields.some((field) => field.isDate || isChanged(field)) && (
        <StyledText style={styles.consent}>{AppTexts.DLNP_ConsentLabel.replace('Next', '<b>Next</b>')}</StyledText>
      )}
    </VerifyIdFieldLayout>
  );
}

const { FULL_WIDTH, HORIZONTAL_INSET, HORIZONTAL_INSET_LARGE } = AppDimensions;

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginBottom: 16 },
  spinner: { width: '100%', marginVertical: 84 }, // as high as the fields
  consent: { ...TextStyles.small, paddingHorizontal: HORIZONTAL_INSET_LARGE, paddingTop: 8 },
});
