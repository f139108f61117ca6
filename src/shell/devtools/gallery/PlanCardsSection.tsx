/*
 * Shows the cards for a customer's plan, its payments, usage and add-ons. PlanStates sets the
 * state in the ServiceContext, and the current and scheduled plan cards get only navigation and a
 * header flag, so their plan has to come from there. The cards below take their data as props and
 * keep the same content whichever state is picked.
 */
import { DateTime } from 'luxon';
import { UsageWallet } from '../../../models/SDKModels';
import { Card } from '../../../ui/cards/Card';
import { CardScheduleItem } from '../../../ui/cards/CardScheduleItem';
import { CardAddOn } from '../../../ui/cards/plan/CardAddOn';
import { CardCurrentPlan } from '../../../ui/cards/plan/CardCurrentPlan';
import { CardScheduledPlan } from '../../../ui/cards/plan/CardScheduledPlan';
import { CardUsage } from '../../../ui/cards/plan/CardUsage';
import { navigation, OnPage } from './OnPage';
import { PlanStates } from './PlanStates';
import { Specimen } from './Specimen';

const nothing = () => {};
/**
 * Counts from the moment of the call, and is called while rendering, so 'yesterday' and 'soon'
 * stay true on whatever day the gallery is opened.
 */
const inDays = (days: number) => DateTime.now().plus({ days });

/**
 * Data amounts are counted in kilobytes, so a gigabyte is 1024 * 1024 = 1048576 of them.
 */
const GB = 1024 * 1024;
/**
 * The three wallets cover partly used, nearly full and used up: 2.5 of 4 GB is 62.5% left, 5700 of
 * 6000 is 95%, and 0 of 100 is none. Data stands first because the second CardUsage shows just the
 * first wallet.
 */
const wallets = UsageWallet.ConstructList([
  { walletType: 'DATA', allowanceRemaining: 2.5 * GB, allowanceTotal: 4 * GB },
  { walletType: 'CALLS', allowanceRemaining: 5700, allowanceTotal: 6000 },
  { walletType: 'SMS', allowanceRemaining: 0, allowanceTotal: 100 },
]);

/**
 * The schedule dates sit on either side of a border: 5 days is the soon case and 6 the later one.
 * The row without a date has a title that needs none.
 */
export function PlanCardsSection() {
  return (
    <OnPage>
      <PlanStates />
      <Specimen label="CardCurrentPlan and CardScheduledPlan in this state">
        <CardCurrentPlan showHeader navigation={navigation} />
        <CardScheduledPlan navigation={navigation} />
      </Specimen>
      <Specimen label="CardScheduleItem: yesterday, today, soon, later, without a date">
        <Card>
          <CardScheduleItem title="Payment failed on:" date={inDays(-1)} amount="$40" />
          <CardScheduleItem title="Next automatic payment:" date={inDays(0)} amount="$40" />
          <CardScheduleItem title="Your subscription will be paused on:" date={inDays(5)} />
          <CardScheduleItem title="Next automatic payment:" date={inDays(6)} amount="$40" />
          <CardScheduleItem title="Your subscription has been paused" amount="$40" />
        </Card>
      </Specimen>
      <Specimen label="CardUsage: ends soon, later">
        <CardUsage
          iconRef="sphere"
          title="International Roaming"
          expiry={inDays(3)}
          data={wallets}
          label="Add another booster"
          showUsageGraph
          onPress={nothing}
          onFooterPress={nothing}
        />
        <CardUsage title="International Roaming" expiry={inDays(14)} data={wallets.slice(0, 1)} />
      </Specimen>
      <Specimen label="CardAddOn: on offer, already taken, loading">
        <CardAddOn
          iconRef="sphere"
          name="International calls & text"
          inclusions={['Unlimited calls to <b>35 countries</b>', 'Unlimited texts to any number overseas']}
          onAddPress={nothing}
        />
        <CardAddOn iconRef="databanking" name="10GB data pack" inclusions={['Add 10GB of data for $10']} />
        <CardAddOn isLoading />
      </Specimen>
    </OnPage>
  );
}
