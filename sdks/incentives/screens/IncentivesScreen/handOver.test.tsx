import { Incentives } from '@core/models';
import { RewardsSdk } from '@platform/vendors/rewards';
import { fakeLogger } from '@testing/service';

import type { IncentiveAuditEvent, IncentiveToken } from '../../services/types';
import { handOver } from './handOver';

const token: IncentiveToken = { brevantID: 'id', employerID: 'group', env: 'DEV', signature: 'signed', timestamp: '' };

function start(getToken = async () => token) {
  const controller = new AbortController();
  const events: IncentiveAuditEvent[] = [];
  const logger = fakeLogger();
  const outcome = handOver({ audit: (event) => events.push(event), getToken, logger, signal: controller.signal });
  return { close: () => controller.abort(), codes: () => events.map(({ errorCode }) => errorCode), logger, outcome };
}

afterEach(() => jest.restoreAllMocks());

test('the SDK runs until the screen closes', async () => {
  const { close, codes, outcome } = start();
  expect([await outcome, codes(), RewardsSdk.isInitialized]).toEqual(['ready', [undefined], true]);
  close();
  expect(RewardsSdk.isInitialized).toBe(false);
});

test('a member who is not eligible is never handed over', async () => {
  const { codes, outcome } = start(async () => ({
    ...token,
    incentiveEligibilityStatus: Incentives.IncentiveEligibilityStatus.FAILED,
  }));
  expect([await outcome, codes(), RewardsSdk.isInitialized]).toEqual(['failed', ['TAVRIN_ELIGIBILITY_ERROR'], false]);
});

test.each([
  ['the token fails', () => Promise.reject(new Error('down')), ['TAVRIN_TOKEN_ERROR']],
  ['the SDK refuses', async () => token, ['MHC_SDK_INIT_FAILURE', 'MHC_SDK_AUTH_FAILURE']],
])('when %s, it is audited and logged once', async (_case, getToken, expected) => {
  jest.spyOn(RewardsSdk, 'initialize').mockResolvedValue(false);
  const { codes, logger, outcome } = start(getToken);
  expect([await outcome, codes()]).toEqual(['error', expected]);
  expect(logger.error).toHaveBeenCalledTimes(1);
});

test('an SDK that comes up after the screen has closed is shut down again', async () => {
  const initialize = RewardsSdk.initialize.bind(RewardsSdk);
  const { close, codes, outcome } = start();
  jest.spyOn(RewardsSdk, 'initialize').mockImplementation((record) => {
    close();
    return initialize(record);
  });
  expect([await outcome, codes(), RewardsSdk.isInitialized]).toEqual([undefined, [], false]);
});
