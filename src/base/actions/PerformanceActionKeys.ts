import { defineKeys } from './defineKeys';

/** Performance traces; the payload names the trace. */
export const PerformanceActionKeys = defineKeys({
  PERFORMANCE_TRACE_START: 'open',
  PERFORMANCE_TRACE_END: 'open',
});
