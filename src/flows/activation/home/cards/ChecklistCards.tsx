/*
 * Draws the list of things the customer still has to do. The two exported cards differ only in the
 * function that makes rows from the order and the activation state. Checklist renders those rows,
 * and the `step` of a row leads to its action and its busy flag in useSteps.
 */
import { isTestBuild } from '../../../../base/AppConfig';
import { GreenIdVerificationStatusEnum as Status } from '../../../../base/AppEnums';
import { useActivateContext } from '../../../../stores/activate/ActivateContext';
import { useGreenIdContext } from '../../../../stores/greenId/GreenIdContext';
import { CardTodoItem } from '../../../../ui/cards/CardTodoItem';
import { CardWithItems } from '../../../../ui/cards/CardWithItems';
import { newNumberRows, portNumberRows, type Row } from '../checklist';
import { useSteps } from '../useSteps';

/**
 * The only statuses that show as a badge, and only on the 'verify-id' row.
 */
const badges: Status[] = [Status.PENDING, Status.REJECTED];

function Checklist({ rows }: { rows: Row[] }) {
  const { steps, busy } = useSteps();
  const status = useGreenIdContext((greenId) => greenId.status.status);
  // Zero while the order has no SIM details. The count appears in test builds, on the rows that
  // set up an eSIM.
  const attempts = useActivateContext(({ order }) => order.simCardDetails?.esimAttempts ?? 0);

  // iconRef is also the React key and part of the testID, so it must be unique among the rows. A
  // row whose step is null never loads and gets null for onPress.
  return (
    <CardWithItems testID="activation-checklist" showSeparator>
      {rows.map(({ step, ...row }) => (
        <CardTodoItem
          key={row.iconRef}
          {...row}
          testID={`todo-${row.iconRef}`}
          extraLabel={isTestBuild && (step === 'setUpESIM' || step === 'setUpPortedESIM') ? String(attempts) : null}
          statusBadge={row.iconRef === 'verify-id' && badges.includes(status) ? status : null}
          isLoading={step !== null && busy[step]}
          onPress={step && (() => void steps[step]())}
        />
      ))}
    </CardWithItems>
  );
}

export function NewNumberCardWithItems() {
  const { order, activateState } = useActivateContext('order', 'activateState');
  return <Checklist rows={newNumberRows(order, activateState)} />;
}

export function PortNumberCardWithItems() {
  const { order, activateState } = useActivateContext('order', 'activateState');
  return <Checklist rows={portNumberRows(order, activateState)} />;
}
