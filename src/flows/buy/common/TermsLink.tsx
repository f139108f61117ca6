/*
 * Shows the terms of use as a text link and reads their location from the configuration when
 * pressed.
 */
import { AppConfig } from '../../../base/AppConfig';
import { AppTexts } from '../../../base/AppTexts';
import { openLink } from '../../../ui/modal/openLink';
import { TextLink } from './TextLink';

export const TermsLink = () => (
  <TextLink onPress={() => openLink(AppConfig.constants.termsOfUseWebsite)}>{AppTexts.WCP_TermsButton}</TextLink>
);
