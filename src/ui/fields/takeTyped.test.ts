import { takeTyped } from './takeTyped';

const birth = '%D%D/%M%M/%Y%Y%Y%Y';
const cardExpiry = '%M%M/%Y%Y';
const medicareExpiry = '%D%D/%M%M/%Y%Y';
const name = '%g'.repeat(12);

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Types key by key where the cursor stands, "|". "<" deletes what is in front of it. */
function type(mask: string, held: string, keys: string) {
  let [before, behind = ''] = held.split('|');
  for (const key of keys) {
    const typed = key === '<' ? before.slice(0, -1) : before + key;
    const shown = takeTyped({ mask }, before + behind, typed + behind) ?? before + behind;
    let place = shown === typed + behind ? typed.length : shown.length;
    while (digitsOf(shown.slice(place)).length < digitsOf(behind).length) place -= 1;
    [before, behind] = [shown.slice(0, place), shown.slice(place)];
  }
  return before + behind;
}

test.each([
  ['a date', birth, '', '15051990', '15/05/1990'],
  ['a date with its separators', birth, '', '15/05/1990', '15/05/1990'],
  ['a date without noughts', birth, '', '5/7/1990', '05/07/1990'],
  ['a date with full stops', birth, '', '17.5.1990', '17/05/1990'],
  ['no separator without a number', birth, '', '/', ''],
  ['no day after the 31st', birth, '', '39', '3'],
  ['another day', birth, '15|/05/1990', '<<25', '25/05/1990'],
  ['another day in front of a month with two digits', birth, '15|/10/1990', '<<1', '1/10/1990'],
  ['a day without its nought into a date', birth, '15|/10/1990', '<<1/', '01/10/1990'],
  ['another day while the date is begun', birth, '15|/10', '<<17', '17/10/'],
  ['another day whose slash was deleted, too', birth, '15/|05/1990', '<<<25', '25/05/1990'],
  ['another month', birth, '15/05|/1990', '<<12', '15/12/1990'],
  ['a deleted slash by the next digit', birth, '15/|05/1990', '<<7', '17/05/1990'],
  ['no third digit of a day', birth, '2|5/05/1990', '1', '25/05/1990'],
  ['no third digit of a day while the date is begun', birth, '2|5/05/19', '1', '25/05/19'],
  ['nothing more behind a date', birth, '15/05/1990', '1/', '15/05/1990'],
  ['an expiry', cardExpiry, '', '1230', '12/30'],
  ['another month of expiry, its slash deleted, too', cardExpiry, '12/|30', '<<<11', '11/30'],
  ['an expiry without its nought', cardExpiry, '', '1/30', '01/30'],
  ['an expiry with its whole year', cardExpiry, '', '12/2030', '12/30'],
  ['a day of expiry with its whole year', medicareExpiry, '', '1/2/2030', '01/02/30'],
  ['a month of expiry', '%M%M/%Y%Y%Y%Y', '', '2/2030', '02/2030'],
  ['a name with its finer signs', name, '', '  O’Brien–Li', "O'Brien-Li"],
  ['a name whose letters all stay', name, '', 'Łukasz Zoë', 'Łukasz Zoë'],
  ['a name with marks that not all forms know', name, '', 'Trần Hōne', 'Tran Hone'],
  ['a name with other letters', name, '', 'Þór Kjærg', 'Thór Kjaerg'],
  ['a name between two others', name, 'Vera| Li', ' J', 'Vera J Li'],
])('takes %s, key by key', (_, mask, held, keys, shown) => {
  expect(type(mask, held, keys)).toBe(shown);
});

test.each([
  ['a date without noughts', birth, '', '5/7/1990', '05/07/1990'],
  ['a date over another', birth, '15/05/1990', '5-7-1991', '05/07/1991'],
  ['a date behind another', birth, '15/05/1990', '15/05/199017/07/1991', '17/07/1991'],
  ['a date behind a begun one', birth, '15/', '15/17/07/1991', '17/07/1991'],
  ['a day over the selected one', birth, '15/05/1990', '2/05/1990', '2/05/1990'],
  ['a date whose month does not exist', birth, '', '02/13/1990', '02/1/1990'],
  ['an expiry without separator', cardExpiry, '', '122030', '12/30'],
  ['a name whose marks are signs of their own', name, '', 'Đặng Nguyễn'.normalize('NFD'), 'Dang Nguyen'],
  ['a name with blanks around it', name, '', '\u00a0 Siobhán –  Mary', 'Siobhán - Ma'],
])('takes %s at once', (_, mask, held, entered, shown) => {
  expect(takeTyped({ mask }, held, entered)).toBe(shown);
});
