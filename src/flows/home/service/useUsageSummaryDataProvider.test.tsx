/*
 * Guards the rule that a failed reload doesn't replace the plan's figure with that of another
 * period. The fake client answers 12 GB for the plan's own period and 31 GB for any other, so a
 * wrong fallback would show in the text.
 */
import { act, renderHook } from '@testing-library/react-native';
import { ErrorResponse, Failure, Success, UsageTotal } from '../../../models/SDKModels';
import { ServiceContextProvider } from '../../../stores/service/ServiceContext';
import { useUsageSummaryDataProvider } from './useUsageSummaryDataProvider';

test('the figure stays when the plan’s newest period can’t be read again', async () => {
  const ofPlan = {};
  const getUsageTotals = async (period: object) =>
    Success(
      UsageTotal.ConstructList([
        { type: 'data', unit: 'KB', value: period === ofPlan ? 12 * 1024 ** 2 : 31 * 1024 ** 2 },
      ]),
    );
  const getUsagePeriods = jest.fn().mockResolvedValue(Success({ content: [ofPlan] }));
  const client = { current: { getUsagePeriods, getUsageTotals } as never };
  const { result } = await renderHook(() => useUsageSummaryDataProvider(client), {
    wrapper: ServiceContextProvider,
  });
  const before = result.current.unlimitedDataUsage;
  expect(before).toContain('12');
  // Just the list of periods fails from here on. The totals can still be read, so falling back to
  // the last month would succeed and give 31.
  getUsagePeriods.mockResolvedValue(Failure(ErrorResponse.NetworkError()));
  await act(() => result.current.load());
  expect(result.current.unlimitedDataUsage).toBe(before);
});
