import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { useLater } from '../../../ui/hooks/useLater';
import { ChoicePage } from '../../common/history/ChoicePage';

const delays = [5, 10, 15, 20, 25];

/** How long a phone rings before its call is forwarded. */
export function ActivateVoicemailDurationPage() {
  const navigation = useAppNavigation();
  const { initialValue = 10, onSubmit } = useRouteParams<'ActivateVoicemailDurationPage'>();
  const [chosen, setChosen] = useState<number | null>(null);
  const later = useLater();

  /** The first tap counts. Its tick is seen before the page closes. */
  function choose(seconds: number) {
    if (chosen !== null) return;
    setChosen(seconds);
    later(() => {
      onSubmit(seconds);
      navigation.goBack();
    }, 500);
  }
  const choices = delays.map((seconds) => ({
    label: `Activate after ${seconds} secs`,
    isChosen: seconds === (chosen ?? initialValue),
    onPress: () => choose(seconds),
  }));
  return <ChoicePage isModal isFrozen={chosen !== null} sections={[{ title: AppTexts.UHFP_PeriodsTitle, choices }]} />;
}
