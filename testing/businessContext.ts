import type { BusinessContext } from '@app/business';
import { RemoteLogQueue } from '@app/logging';
import { ConsoleTransport } from '@app/logging/transports/ConsoleTransport';
import { mockTable } from '@app/transport/mockTable';
import type { Business } from '@core/models';

import { type CannedAnswers, fakeServiceProvider, type RecordedCall } from './service';

// For good, because an alert is logged a moment after it shows, maybe after its test. A batch of logs that waits for
// its next try would keep Jest from exiting.
Object.assign(RemoteLogQueue.prototype, { add: () => undefined });
Object.assign(ConsoleTransport.prototype, { shouldLog: () => false });

function mockAnswers(business: Business): CannedAnswers {
  const rows = Object.entries(mockTable).filter(([, byLine]) => business in byLine);
  return Object.fromEntries(
    rows.map(([key, { [business]: answer }]) => [
      key,
      ({ body }: RecordedCall): unknown => (typeof answer === 'function' ? answer(JSON.stringify(body)) : answer),
    ]),
  );
}

/**
 * Cuts a business context off from the network: it answers from `answers`, and otherwise from its line's mocks.
 * Gives the function that lists the calls of one config key so far.
 */
export function answerCalls(businessContext: BusinessContext, answers?: CannedAnswers) {
  const provider = fakeServiceProvider(answers, mockAnswers(businessContext.business));
  businessContext.serviceProvider.callService = provider.callService;
  return (key: string): RecordedCall[] => provider.calls.filter((call) => call.key === key);
}
