/*
 * Shows the stored environment and network header, and stores another choice. Choosing an
 * environment runs into choosing a header, and that into the reset, so either choice ends in a
 * single logout and one alert.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { AppConfig, type Environment } from '../base/AppConfig';
import { localStorageService as storage } from '../client/localStorageService';
import { showAlert } from '../native/alert';
import { RadioButtonGroup } from '../ui/fields/RadioButtonGroup';
import { SectionTitle } from '../ui/text/SectionTitle';
import { logOut } from './logOut';

const { environmentOptions, networkHeadersOptions } = AppConfig.debug;

/**
 * Cuts the scheme in front and `/api/v3/` at the end, which leaves the host. An address with
 * another ending keeps it.
 */
const hostOf = (environment: Environment) =>
  AppConfig[`BASE_URL_${environment}`].replace(/^https?:\/\//, '').replace(/\/api\/v3\/$/, '');

/** Chooses the back end that a test build talks to from its next start on. */
export function RadioButtonGroupEnvironment() {
  // Undefined until the storage has answered; until then no host is shown and the list of headers
  // is empty.
  const [environment, setEnvironment] = useState<Environment>();
  const [networkHeader, setNetworkHeader] = useState('');
  useEffect(() => {
    void storage.getEnvironment().then(setEnvironment);
    void storage.getNetworkHeader().then(setNetworkHeader);
  }, []);

  /** The customer of one environment is unknown in the others. */
  async function resetApp() {
    await logOut();
    showAlert("You've been logged out. Reboot the app!");
  }
  async function chooseHeader(header: string) {
    setNetworkHeader(header);
    // Awaited, so that the choice is stored before the logout begins.
    await storage.setNetworkHeader(header);
    await resetApp();
  }
  async function chooseEnvironment(name: string) {
    setEnvironment(name as Environment);
    await storage.setEnvironment(name as Environment);
    // Each environment has its own headers, so the old one may not be among them; the first of the
    // new list takes its place. That list must not be empty.
    await chooseHeader(networkHeadersOptions[name as Environment][0]);
  }

  return (
    <View>
      <SectionTitle>Current host:</SectionTitle>
      {environment && <SectionTitle>{hostOf(environment)}</SectionTitle>}
      <SectionTitle>ENV</SectionTitle>
      <RadioButtonGroup options={environmentOptions} selectedOptionKey={environment} onSelect={chooseEnvironment} />
      <SectionTitle>Network headers</SectionTitle>
      <RadioButtonGroup
        options={environment ? networkHeadersOptions[environment] : []}
        selectedOptionKey={networkHeader}
        onSelect={chooseHeader}
      />
    </View>
  );
}
