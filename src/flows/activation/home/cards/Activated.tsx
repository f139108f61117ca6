/*
 * Shows the card that ends an activation and reports the completed form to analytics. It calls
 * onMount as it opens and onPress from its button; what these do is up to the host. The order and
 * the number come from the activation store, the renewal date from the service store, and the
 * start of the form from the analytics store.
 */
import { useState } from 'react';
import { Actioner, keyDefs } from '../../../../base/Actioner';
import { OrderTypeEnum } from '../../../../base/AppEnums';
import { AppTexts } from '../../../../base/AppTexts';
import { FormatMobile } from '../../../../models/formatters/FormatMobile';
import { fillDated } from '../../../../models/formatters/fillDated';
import { useActivateContext } from '../../../../stores/activate/ActivateContext';
import { useAnalyticsContext } from '../../../../stores/analytics/AnalyticsContext';
import { FormsNamesEnum } from '../../../../stores/analytics/forms';
import { timeToComplete } from '../../../../stores/analytics/timeToComplete';
import { useServiceContext } from '../../../../stores/service/ServiceContext';
import { CardWithIcon } from '../../../../ui/cards/CardWithIcon';
import { useOnOpen } from '../../../../ui/hooks/useOnOpen';
import { useOnOpenOrChange } from '../../../../ui/hooks/useOnOpenOrChange';

/**
 * Spread into the report by order type, so a new number counts under the form of the SIM scan and
 * a number that is kept under that of the switch. An order type without an entry would be reported
 * without a form name.
 */
const reports = {
  [OrderTypeEnum.NEW_NUMBER]: {
    form_name: FormsNamesEnum.APP_ACTIVATION__SCAN_SIM,
    phone_number_choice: 'NewNumber',
  },
  [OrderTypeEnum.PORT_NUMBER]: {
    form_name: FormsNamesEnum.APP_PORTING__START_SWITCH,
    phone_number_choice: 'KeepNumber',
  },
};

type Props = { onMount(): void; onPress(): void };

/** The service works. The card stays until its host takes it away. */
export function Activated({ onMount, onPress }: Props) {
  const { orderType, simType } = useActivateContext(({ order }) => order);
  const msisdn = useActivateContext(({ service }) => service.msisdn);
  const renewal = useServiceContext((service) => service.nextRenewal);
  const formStart = useAnalyticsContext(({ formStartTime }) => formStartTime);
  const [isLoading, setIsLoading] = useState(false);

  useOnOpen(onMount);
  // The key joins the form's start and the order type, so the report goes out on opening and again
  // when one of them changes, such as when the start becomes known only after the card has opened.
  useOnOpenOrChange(`${formStart} ${orderType}`, () =>
    Actioner.trigger(keyDefs.FORM_SUBMIT_SUCCESS, {
      ...reports[orderType],
      ...timeToComplete(),
      simcard_type: 'Physical', // of eSIMs too: the reports have always counted them together
    }),
  );

  // Nothing here sets isLoading back to false, so after a press the card stays in its loading
  // state until the host removes it. A host that keeps it would leave the customer with a card
  // that seems busy.
  function finish() {
    setIsLoading(true);
    onPress();
  }

  return (
    <CardWithIcon
      iconRef="success"
      title={AppTexts.THPPN_A_Title[orderType][simType]}
      text={fillDated(AppTexts.THPPN_A_Text[orderType], renewal, 'dd/MM/yyyy', { msisdn: FormatMobile(msisdn) })}
      buttonLabel={AppTexts.THPPN_A_ButtonLabel}
      isLoading={isLoading}
      onPress={finish}
    />
  );
}
