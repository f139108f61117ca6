/*
 * Shows the rows, headers and footers that cards are made of, grouped in cards much as a real page
 * would combine them. All content is fixed sample text and there is no state, so a press changes
 * nothing on the page. Each specimen sets variants of a component side by side, which makes a
 * change in spacing, icons or colours visible across the whole family.
 */
import { Card } from '../../../ui/cards/Card';
import { CardDotListItem } from '../../../ui/cards/CardDotListItem';
import { CardFooter } from '../../../ui/cards/CardFooter';
import { CardFooterSummary } from '../../../ui/cards/CardFooterSummary';
import { CardHeader } from '../../../ui/cards/CardHeader';
import { CardIconTextItem } from '../../../ui/cards/CardIconTextItem';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardStatItem } from '../../../ui/cards/CardStatItem';
import { CardSuperHeader } from '../../../ui/cards/CardSuperHeader';
import { CardTextItem } from '../../../ui/cards/CardTextItem';
import { CardTodoItem } from '../../../ui/cards/CardTodoItem';
import { CardWithItems } from '../../../ui/cards/CardWithItems';
import { Specimen } from './Specimen';

/**
 * Passed wherever a row should be pressable. Rows without a handler are there too, so both kinds
 * can be compared.
 */
const nothing = () => {};

/**
 * Amounts are finished strings such as "$45" and "-$12.50". Nothing here adds them up, so a sample
 * price can be changed without adjusting another.
 */
export function CardRowsSection() {
  // Some strings contain <b> tags. They are passed on as plain text, and turning them into bold
  // type is up to the row that receives them. In the CardTodoItem list the flags make the stages:
  // isCompleted on the first row, isActive on the middle three, neither on the last. The four
  // CardStatItems stand in an array within the braces, so CardWithItems receives three children:
  // the dot list, the array and the summary. Being in an array, they need keys. Their percentages
  // cover a rise of 7, a fall of 12 and two rows with no figures, one of them without a label.
  return (
    <>
      <Specimen label="CardLineItem: priced lines, under a CardSuperHeader">
        <CardSuperHeader label="Your monthly total" />
        <Card>
          <CardLineItem iconRef="tarvel" label="Unlimited" subtext="Speeds of up to <b>100Mbps</b>" amount="$45" />
          <CardLineItem
            iconRef="sphere"
            label="International calls & text"
            subtext="To 35 countries"
            amount="$10"
            isRemovable
            onRemovePress={nothing}
          />
          <CardLineItem iconImage="upgrade" label="Pay $5 to upgrade from $40 to your $45 plan" />
          <CardLineItem iconRef="wallet" label="Your tarvel wallet (credits)" amount="-$12.50" showSeparator />
          <CardLineItem isBold label="Your old plan" amount="(EXPIRED)" isRedAmount />
          <CardFooter label="Plan info" onPress={nothing} />
        </Card>
      </Specimen>
      <Specimen label="Compact with info glyphs, a choice, captions above values, disabled">
        <Card>
          <CardLineItem isCompact iconRef="confirm" label="40GB data" onSeeMorePress={nothing} />
          <CardLineItem isCompact iconRef="confirm" label="Unlimited calls & text to Australian numbers" />
          <CardLineItem iconRef="ticked" label="Prepaid" hideArrow onPress={nothing} />
          <CardLineItem title="First name" label="Ada" onPress={nothing} />
          <CardLineItem title="Email" label="ada@demo.example" isDisabled onPress={nothing} />
          <CardLineItem label="Payment history" onPress={nothing} showSeparator />
          <CardLineItem label="Usage history" onPress={nothing} />
        </Card>
      </Specimen>
      <Specimen label="CardTodoItem: done, under way, next with a badge, later">
        <CardWithItems showSeparator>
          <CardTodoItem label="Order your SIM" iconRef="sim" isCompleted />
          <CardTodoItem label="Verify your email" iconRef="envelope" isActive isLoading onPress={nothing} />
          <CardTodoItem label="Verify your ID" iconRef="id" statusBadge="PENDING" isActive onPress={nothing} />
          <CardTodoItem label="Forward to…" extraLabel="0412 345 678" isActive onPress={nothing} />
          <CardTodoItem label="Activate your SIM" iconRef="rocket" onPress={nothing} />
        </CardWithItems>
      </Specimen>
      <Specimen label="CardHeader, CardTextItem, CardFooter with an amount">
        <Card>
          <CardHeader iconRef="pause" label="Your subscription is paused" />
          <CardTextItem text="You can restart it <b>at any time</b>." />
          <CardTextItem isBold showSeparator text="Your data bank waits for you." />
          <CardTextItem isRed text="Your credit card has expired, please update your payment details now." />
          <CardFooter iconRef="wallet" label="Wallet" amount="$25" />
        </Card>
        <Card>
          <CardHeader theme="red" label="Your subscription is no longer active" />
          <CardIconTextItem iconRef="warning" label="You’re scheduled to switch to the 20GB/$25 plan in 3 days" />
          <CardFooter label="What happens to my data?" withInfo onPress={nothing} />
        </Card>
      </Specimen>
      <Specimen label="CardDotListItem, CardStatItem: more, less, nothing to compare with">
        <CardWithItems>
          <CardDotListItem
            iconRef="doc"
            label="You will need"
            items={['Your driver licence or passport', 'Your current SIM card, in your phone and switched on']}
          />
          {[
            <CardStatItem key="data" label="Data" value="12.5GB" percentage={7} />,
            <CardStatItem key="calls" label="Calls" value="48 mins" percentage={-12} />,
            <CardStatItem key="sms" label="SMS" isEmpty />,
            <CardStatItem key="none" isEmpty />,
          ]}
          <CardFooterSummary showSeparator title="Pay today" subtitle="Then <b>$45</b> on 1 October" amount="$5" />
        </CardWithItems>
      </Specimen>
      <Specimen label="Loading">
        <Card isLoading />
      </Specimen>
    </>
  );
}
