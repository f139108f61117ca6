import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { fillText } from '../../../models/formatters/fillText';
import { InputText } from '../../../ui/fields/InputText';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { AppDimensions } from '../../../ui/theme/AppDimensions';

const SIZE = 20;
/** The first digits are the same on every SIM. */
const START = '8961030000';
/** The field holds them already. Whoever reads the number off the card types them once more, behind or in front of these. */
const withOneStart = (typed: string) => typed.replace(new RegExp(`^(${START}.*?)${START}`), '$1');
/** The whole number shows on the smallest phones, too. */
const TEXT_SIZE = AppDimensions.FULL_WIDTH < 350 ? 19 : 21;

/** Takes the number of a SIM. What is done with it is up to whoever opened the page. */
export function SimCardInputPage() {
  const navigation = useAppNavigation();
  const { onSubmit, retail = false, barcode = START } = useRouteParams<'SimCardInputPage'>();
  const [number, setNumber] = useState(() => barcode.replace(/\D/g, '').slice(0, SIZE));
  const [forcedMessage, setForcedMessage] = useState<string | null>(null);
  const [isLoading, setIsLoading] = useState(false);
  const subtitle = retail ? AppTexts.SCIP_Subtitle_Retail : AppTexts.SCIP_Subtitle;

  function submit(simNumber: string) {
    if (isLoading) return; // the keyboard's return key can submit once more
    const navigateToHome = () => navigation.navigate('HomeBottomTabNavigator', { transition: 'slideFromLeft' });
    onSubmit?.(simNumber, { setForcedMessage, setIsLoading, navigation, navigateToHome });
  }

  return (
    <NavBarLayout testID="sim-card-input" insetForFixedNavBar>
      <ComponentLayout
        testID="sim-card-input"
        title={AppTexts.SCIP_Title}
        subtitle={fillText(subtitle, { size: SIZE })}
        buttonLabel={retail ? AppTexts.SCIP_NextButton_Retail : AppTexts.SCIP_NextButton}
        isLoading={isLoading}
      >
        <InputText
          testID="sim-card-number"
          placeholder={AppTexts.SCIP_Placeholder}
          mask={'%d'.repeat(SIZE)}
          clean={withOneStart}
          textSize={TEXT_SIZE}
          fullWidthBorder
          keyboardType="number-pad"
          autoCapitalize="none"
          returnKeyType="go"
          returnKeyLabel="Go"
          value={number}
          isValid={number.length === SIZE}
          validMessage={AppTexts.SCIP_ValidMessage}
          invalidMessage={AppTexts.SCIP_InvalidMessage}
          forcedMessage={forcedMessage}
          hasFailedValidation={forcedMessage !== null}
          onChange={(text) => {
            setNumber(text);
            setForcedMessage(null);
          }}
          onSubmit={submit}
        />
      </ComponentLayout>
    </NavBarLayout>
  );
}
