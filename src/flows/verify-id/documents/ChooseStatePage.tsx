/*
 * Lets the customer pick the issuing state from the licence sources in the identity store and
 * keeps the pick in the document's form. The selected option is worked out from the form on each
 * render, so a return to the page shows the earlier pick. Pressing the field opens a separate list
 * page, which hands the chosen key back through a callback. The button leads on when there is a
 * pick and otherwise marks the field.
 */
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { GreenIdLicenceStatesEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useGreenIdContext } from '../../../stores/greenId/GreenIdContext';
import { InputSelect } from '../../../ui/fields/InputSelect';
import { leadTo } from '../../../ui/fields/leadTo';
import { useDocument } from '../form/useDocument';
import { VerifyIdFieldLayout } from '../form/VerifyIdFieldLayout';

const states = Object.values(GreenIdLicenceStatesEnum);

/** Which state or territory has issued the licence: it decides what the card looks like and who checks it. */
export function ChooseStatePage() {
  const navigation = useAppNavigation();
  const { form, keep } = useDocument();
  const sources = useGreenIdContext((check) => check.sources.licenceSources);
  const [isMissing, setIsMissing] = useState(false);
  const field = useRef<View>(null);

  // The list page answers with a source id, while the later pages need the state: "NSW" belongs to
  // the source "nswregodvs".
  const options = sources.map(({ sourceId }) => ({
    key: sourceId,
    value: states.find((state) => sourceId === `${state.toLowerCase()}regodvs`) ?? '',
  }));
  const chosen = options.find(({ value }) => value === form.state);

  // Id and state are kept in one call so that they can't drift apart. A key that isn't among the
  // options leaves the form as it was.
  function choose(sourceId: string) {
    const option = options.find(({ key }) => key === sourceId);
    if (option) keep({ sourceId, state: option.value });
    setIsMissing(false);
  }

  function submit() {
    if (chosen) return navigation.navigate('LicenceNumberPage');
    setIsMissing(true);
    leadTo(field.current);
  }

  return (
    <VerifyIdFieldLayout
      testID="verifyid-drivers-licence-state-page"
      title={AppTexts.DLSP_Title}
      subtitle={AppTexts.DLSP_Subtitle}
      buttonLabel={AppTexts.DLSP_NextButton}
      beginsWithField
      onSubmit={submit}
    >
      <InputSelect
        ref={field}
        value={chosen?.value}
        placeholder={AppTexts.DLSP_Placeholder}
        hasFailedValidation={isMissing}
        invalidMessage={AppTexts.DLSP_EmptyMessage}
        onPress={() =>
          navigation.navigate('DynamicListSelectPage', {
            title: AppTexts.DLSP_OptionsTitle,
            options,
            selected: chosen?.key,
            onDone: choose,
          })
        }
      />
    </VerifyIdFieldLayout>
  );
}
