import { AppTexts } from '../../base/AppTexts';
import { untilInFront } from '../../base/untilInFront';
import * as biometrics from '../../native/biometrics';
import type { Sensor } from '../../native/biometrics/types';
import { platform } from '../../native/device';
import { checkPermission, requestPermission } from '../../native/permissions';
import { appStart } from '../../start/appStart';
import { lockIfDue } from '../../start/lock';

/** `message`: what the customer has to do before the sensor can be used. */
export type SensorRecord = Pick<Sensor, 'available' | 'biometryType'> & { message?: string };

const isIOS = () => platform === 'ios';
const noSensor: SensorRecord = { available: false };

async function readSensor(): Promise<SensorRecord> {
  const { available, biometryType, isRefused } = await biometrics.getSensor().catch((): Sensor => noSensor);
  return isRefused ? { available, biometryType, message: 'You must accept permission' } : { available, biometryType };
}

function hasSensor(isDetailed: true): Promise<SensorRecord>;
function hasSensor(isDetailed?: false): Promise<boolean>;
async function hasSensor(isDetailed = false) {
  const sensor = await readSensor();
  return isDetailed ? sensor : sensor.available;
}

const hasSensorOfType = async (type: Sensor['biometryType']) => {
  const { available, biometryType } = await readSensor();
  return available && biometryType === type;
};
const hasFaceIDSensor = () => hasSensorOfType('FaceID');
const hasTouchIDSensor = () => hasSensorOfType('TouchID');

/** Only Face ID has a permission of its own. */
async function checkBioAuthPermission() {
  if (!isIOS()) return true;
  if (await hasFaceIDSensor()) return (await checkPermission('faceId').catch(() => null)) === 'granted';
  return hasTouchIDSensor();
}

async function requestBioAuthPermission() {
  if (await checkBioAuthPermission()) return true;
  return (await requestPermission('faceId').catch(() => null)) === 'granted';
}

/**
 * Prompts once the app is in front, and again if the phone closed the prompt. False also when the prompt is no longer
 * wanted, or the app has locked meanwhile.
 */
async function showBioAuthPrompt(isWanted: () => Promise<boolean> = async () => true) {
  const isSameStart = appStart.makeSameStartCheck();
  const canGoOn = async () => (await isWanted()) && isSameStart();
  const prompt = async () => {
    await untilInFront();
    await lockIfDue(); // a new lock prompts by itself
    return (await canGoOn()) && biometrics.prompt(AppTexts.SBAMP_BioauthPrompt, 'Cancel').catch(() => false);
  };
  if (!(await hasSensor())) return false;
  return Boolean((await prompt()) ?? (await prompt())) && canGoOn();
}

const helper = {
  hasSensor,
  hasFaceIDSensor,
  hasTouchIDSensor,
  checkBioAuthPermission,
  requestBioAuthPermission,
  showBioAuthPrompt,
};

/** The phone's fingerprint or face sensor. Nothing here fails: whatever goes wrong counts as "no". */
export const useBioAuthHelper = () => helper;
