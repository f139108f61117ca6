/*
 * Adds a choice of country to the fields page of a foreign passport. It has the store load the
 * fields of the form's source, reads the countries from there, and passes the picker and its check
 * to FieldsPage, which runs the check on submit and keeps its result together with the typed
 * number. Until then the pick lives in this component.
 */
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { GreenIdFieldEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { newestOnly } from '../../../base/newestOnly';
import { useAppNavigation } from '../../../base/routeParams';
import { GreenIdContext, useGreenIdContext } from '../../../stores/greenId/GreenIdContext';
import { InputSelect } from '../../../ui/fields/InputSelect';
import { leadTo } from '../../../ui/fields/leadTo';
import { useOnOpenOrChange } from '../../../ui/hooks/useOnOpenOrChange';
import { FieldsPage } from '../form/FieldsPage';
import { useDocument } from '../form/useDocument';
import { useErrorPage } from '../start/useErrorPage';

const countriesOf = ({ fields }: Pick<ReturnType<typeof GreenIdContext.getState>, 'fields'>) =>
  fields.find(GreenIdFieldEnum.VISA_country_of_issue)?.selectItem;

/** Where a foreign passport was issued, and its number. The countries are those that the identity service knows. */
export function DocumentDetailsPage() {
  const navigation = useAppNavigation();
  const { form } = useDocument();
  const showFailure = useErrorPage();
  const verificationId = useGreenIdContext((check) => check.status.verificationId);
  const items = useGreenIdContext(countriesOf);
  const countries = items?.filter(({ value }) => value !== '') ?? [];

  // Created once and held in state, so that successive loads share it and a late answer can tell
  // that a newer load has begun.
  const [loads] = useState(newestOnly);
  const [isLoading, setIsLoading] = useState(true);
  const [isMissing, setIsMissing] = useState(false);
  const field = useRef<View>(null);
  // A choice that isn't kept yet goes with the list that it was made from.
  const [choice, setChoice] = useState({ items, value: '' });
  // A pick counts while the store still holds the very list it was made from; otherwise the form's
  // country applies. If that isn't among the countries either, nothing is chosen.
  const value = (choice.items === items && choice.value) || form.countryOfIssue;
  const chosen = countries.find((country) => country.value === value);

  // An overtaken load stops before it touches the spinner or the failure. The countries are read
  // from the store again after the wait, because `items` belongs to the render that started the
  // load. If there are any, no failure is passed on, even when this load failed.
  async function load() {
    const isNewest = loads.start();
    setIsLoading(true);
    const result = await GreenIdContext.getState().getFields(form.sourceId);
    if (!isNewest()) return;
    setIsLoading(false);
    const hasCountries = countriesOf(GreenIdContext.getState())?.some((country) => country.value !== '');
    showFailure(hasCountries ? undefined : { error: result.isOk() ? undefined : result.getFailure() });
  }
  useOnOpenOrChange(verificationId, load);

  // Null makes FieldsPage stop before it keeps anything or moves on; the object is merged into the
  // form.
  function checkCountry() {
    setIsMissing(!chosen);
    if (!chosen) leadTo(field.current);
    return chosen ? { countryOfIssue: chosen.value } : null;
  }

  const openList = () =>
    navigation.navigate('DynamicListSelectPage', {
      title: AppTexts.FPDDDN_OptionsTitle,
      options: countries.map((country) => ({ key: country.value, value: country.name })),
      selected: chosen?.value,
      onDone(key) {
        setChoice({ items: countriesOf(GreenIdContext.getState()), value: key }); // a newer list may have come meanwhile
        setIsMissing(false);
      },
    });

  return (
    <FieldsPage
      isLoading={isLoading && !countries.length}
      checkChoice={checkCountry}
      choice={
        <InputSelect
          ref={field}
          value={chosen?.name}
          placeholder={AppTexts.FPDDCOI_Placeholder}
          hasFailedValidation={isMissing && !chosen}
          invalidMessage={AppTexts.FPDDCOI_InvalidMessage}
          onPress={openList}
        />
      }
    />
  );
}
