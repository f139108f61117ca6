// Writes the app's glyphs to src/ui/icons/glyphs.json: outlines of the Material Design Icons under the names that pages,
// texts and back-end records use, and our own drawings. Run it after a change to the tables below.
import { writeFileSync } from 'node:fs';
import mdi from '@mdi/js';

const named = {
  // Controls and navigation
  back: 'ArrowLeft',
  forward: 'ArrowRight',
  close: 'Close',
  chevron_down: 'ChevronDown',
  chevron_left: 'ChevronLeft',
  chevron_right: 'ChevronRight',
  arrow_up_right: 'ArrowTopRight',
  external_link: 'OpenInNew',
  help: 'HelpCircleOutline',
  FAQ: 'TextSearch',
  info: 'InformationOutline',
  info_baseline: 'InformationSlabCircleOutline',
  eye: 'EyeOutline',
  eye_hidden: 'EyeOffOutline',
  ticked: 'CheckCircle',
  unticked: 'CircleOutline',
  upload: 'TrayArrowUp',
  // Outcomes and notices
  alert: 'AlertCircleOutline',
  error: 'CloseCircleOutline',
  failed: 'CloseCircleOutline',
  warning: 'AlertOutline',
  success: 'CheckCircleOutline',
  'tick-outlined': 'CheckCircleOutline',
  confirm: 'ThumbUpOutline',
  tick: 'Check',
  tick_mark: 'CheckBold',
  envelope: 'EmailOutline',
  mail: 'EmailOutline',
  sale: 'CheckDecagramOutline',
  rocket: 'RocketLaunchOutline',
  clip: 'ClipboardTextOutline',
  doc: 'FileDocumentOutline',
  family: 'AccountGroupOutline',
  loading: 'Loading',
  'wifi-on': 'Wifi',
  'wifi-off': 'WifiOff',
  // Tabs; the selected one takes the form with "_on"
  service: 'ViewDashboardOutline',
  service_on: 'ViewDashboard',
  tree: 'TreeOutline',
  tree_on: 'Tree',
  more: 'DotsHorizontalCircleOutline',
  more_on: 'DotsHorizontalCircle',
  // Service, account and products
  phone: 'PhoneOutline',
  comment: 'MessageTextOutline',
  cloud: 'CloudOutline',
  sphere: 'Web',
  databanking: 'PiggyBankOutline',
  bank: 'BankOutline',
  wallet: 'WalletOutline',
  sim: 'SimOutline',
  'plastic-sim': 'SimOutline',
  switch: 'SwapHorizontal',
  id: 'CardAccountDetailsOutline',
  'verify-id': 'AccountCheckOutline',
  'verify-id-large': 'AccountCheckOutline',
  card: 'CreditCardOutline',
  creditcard: 'CreditCardOutline',
  lock: 'LockOutline',
  unlock: 'LockOpenVariantOutline',
  security: 'ShieldLockOutline',
  bell: 'BellOutline',
  gear: 'CogOutline',
  user: 'AccountOutline',
  pause: 'Pause',
  play: 'Play',
  tower: 'RadioTower',
  speed: 'Speedometer',
  unlimited: 'Infinity',
  iphone: 'Cellphone',
};

// The brand's shape is a circle with one sharp corner, top right. Shapes drawn anticlockwise are holes.
const shape = 'M12 1.5H21.6a.9.9 0 0 1 .9.9V12A10.5 10.5 0 1 1 12 1.5z';
const shapeHole = 'M12 3.4A8.6 8.6 0 1 0 20.6 12V3.4z';
const letter =
  'M10 6.2H12.7V9H15.5V11.3H12.7V14.4C12.7 15.4 13.2 15.8 14.2 15.8 14.6 15.8 15.1 15.7 15.5 15.6V17.9C14.9 18.1 14.2 18.2 13.5 18.2 11.3 18.2 10 17.1 10 14.9V11.3H8.1V9H10z';
const letterHole =
  'M10 6.2V9H8.1V11.3H10V14.9C10 17.1 11.3 18.2 13.5 18.2 14.2 18.2 14.9 18.1 15.5 17.9V15.6C15.1 15.7 14.6 15.8 14.2 15.8 13.2 15.8 12.7 15.4 12.7 14.4V11.3H15.5V9H12.7V6.2z';

// A SIM card with an "e" in place of its contacts.
const simOutline = mdi.mdiSimOutline.split('M9.5')[0];
const letterE =
  'M7.8 14A4.2 4.2 0 0 1 16.2 14V14.8H9.6A2.5 2.5 0 0 0 14.3 15.7H16A4.2 4.2 0 0 1 7.8 14zM9.7 13.2H14.3A2.4 2.4 0 0 0 9.7 13.2z';

const drawn = {
  logo: shape + letterHole,
  tarvel: shape + shapeHole + letter,
  tarvel_on: shape + letterHole,
  esim: simOutline + letterE,
};

const glyphs = Object.fromEntries(Object.entries(named).map(([name, source]) => [name, mdi[`mdi${source}`]]));
const missing = Object.keys(named).filter((name) => !glyphs[name]);
if (missing.length) throw new Error(`No such icon: ${missing.join(', ')}`);

writeFileSync(
  new URL('../src/ui/icons/glyphs.json', import.meta.url),
  `${JSON.stringify({ ...drawn, ...glyphs }, null, 2)}\n`,
);
