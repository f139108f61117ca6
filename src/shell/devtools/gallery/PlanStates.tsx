/*
 * Offers a row of radio buttons that put the ServiceContext into one of several plan states.
 * Pressing one sets the chosen name, an effect hands it to play, and play looks up the record,
 * resets the store and fills it with models built from that record. The cards aren't told
 * directly; they follow the store. Records are variations on one running plan, so each state
 * spells out just what differs.
 */
import { DateTime } from 'luxon';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { ProductRecord } from '../../../models/Product';
import { ATUSchedule, PaymentMethod, Product, Service } from '../../../models/SDKModels';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';

const inDays = (days: number) => DateTime.now().plus({ days });

/**
 * The base of the other two plans, which copy it and share its wallets. The wallet's expiry is
 * worked out once, on import, unlike the recharge date in play.
 */
const plan = {
  id: 1,
  name: '50GB',
  price: 40,
  type: 'PLAN',
  family: 'CORE',
  wallets: [{ walletType: 'DATA', expiry: inDays(12).toISO() }],
  appUserData: { productSummary: { dataInclusionText: '50GB' } },
};
const largest = {
  ...plan,
  id: 2,
  name: 'Unlimited',
  price: 65,
  planCode: 'TARVELa',
  campaigns: [{ campaignId: 'QMR-FB' }],
};
/**
 * The cheaper plan that every loaded state has as its scheduled item.
 */
const smallest = { ...plan, id: 3, price: 25, appUserData: { productSummary: { dataInclusionText: '20GB' } } };
const calls = { id: 10, name: 'International calls & text', price: 5, type: 'ADDON', family: 'IDD' };

const card = { mask: '411111******1111', expiry: '12/48', paymentType: 'CREDIT_CARD' };
/**
 * The type of this record is the type of all states. The cast to ProductRecord[] widens it:
 * without it, products would have to match plan exactly, and calls, which has no wallets, wouldn't
 * fit.
 */
const running = {
  isPaused: false,
  isEnabled: true,
  products: [plan] as ProductRecord[],
  debtOutstanding: 0,
  paymentRetries: 0,
  payment: card,
};
/**
 * An empty product list marks a plan that is over. 'Will pause' and 'Will end' set the same flags
 * as these but keep their product, because the plan still runs.
 */
const ended = { ...running, isEnabled: false, products: [] };

/** Service records in each state of a plan. */
const states: Record<string, typeof running | null> = {
  Loading: null,
  'Could not load': null,
  Active: running,
  'Discount, calls stop': { ...running, products: [largest, calls] },
  'Will pause': { ...running, isPaused: true },
  'Will end': { ...running, isEnabled: false },
  'Payment failed': { ...running, debtOutstanding: 40 },
  Paused: { ...ended, isPaused: true },
  'Ended unpaid': { ...ended, paymentRetries: 3, payment: { ...card, expiry: '01/20' } },
  'Nothing to pay with': { ...running, payment: { ...card, paymentType: '' } },
};

function play(name: string) {
  const state = states[name];
  // Comes first so that nothing of the previous state lingers: the branch for a missing record
  // sets three fields only and would otherwise leave the old plan in place.
  ServiceContext.getState().resetState();
  // Two states have null for a record, so the name has to tell them apart: 'Loading' gives
  // 'loading', and 'Could not load' gives 'failed'.
  if (!state) {
    const load = name === 'Loading' ? 'loading' : 'failed';
    return ServiceContext.setState({ isHydrated: true, planLoad: load, paymentMethodLoad: load });
  }
  // Service, schedule and payment method are all built from one record, so they can't contradict
  // each other. 'Payment failed', for example, gives a service that owes 40 while its schedule
  // stays enabled. The recharge date and amount are the same in each loaded state.
  ServiceContext.setState({
    service: Service.Construct({
      serviceId: 1,
      isScheduled: state.isEnabled,
      debtOutstanding: state.debtOutstanding,
      lastScheduledPaymentFailure: inDays(-2).toISO(),
    }),
    serviceProducts: Product.ConstructList(state.products),
    availableProducts: Product.ConstructList([plan]),
    atuSchedule: ATUSchedule.Construct({ ...state, items: [{ id: 1, product: smallest }] }),
    paymentMethod: PaymentMethod.Construct(state.payment),
    nextRechargeDate: inDays(12),
    hasNextRechargeDate: true,
    nextRechargeAmount: 40,
    hasNextRechargeAmount: true,
    planLoad: 'loaded',
    isHydrated: true,
    paymentMethodLoad: 'loaded',
  });
}

/** Puts the customer's plan into a state, for the cards that show it. */
export function PlanStates() {
  const [chosen, setChosen] = useState('Active');
  // Runs after the cards have rendered once, so they first see whatever the store held before.
  // What play returns is handed to React as the effect's cleanup, so it must be undefined or a
  // function.
  useEffect(() => play(chosen), [chosen]);
  return (
    <View role="radiogroup" style={styles.states}>
      {Object.keys(states).map((name) => (
        <Pressable
          key={name}
          role="radio"
          aria-checked={name === chosen}
          onPress={() => setChosen(name)}
          style={[styles.state, name === chosen && styles.chosen]}
        >
          <Text style={styles.name}>{name}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  states: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, paddingHorizontal: 27, paddingTop: 12 },
  state: { paddingHorizontal: 10, paddingVertical: 5, borderRadius: 12, backgroundColor: Colors.GREY },
  chosen: { backgroundColor: Colors.PINK_DARK },
  name: { fontFamily: Fonts.Euclid_Regular, fontSize: 12, color: Colors.BLACK },
});
