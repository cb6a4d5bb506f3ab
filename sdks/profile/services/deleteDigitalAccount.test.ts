/*
 * Runs the account deletion against a mocked service whose calls fail in a given order, and checks
 * both whether the promise resolves and how many calls it took.
 */
import { ServiceError, ServiceErrorType } from '@core/errors';

import { getDeleteDigitalAccountServiceTolva } from './deleteDigitalAccount';

const lost = new ServiceError({ [ServiceError.TYPE]: ServiceErrorType.CONNECTION });
const refused = (status: number) => new ServiceError({ status });

test.each([
  ['deleted when only the answer was lost', [lost, refused(404)], true],
  ['deleted when its session went with it', [lost, refused(401)], true],
  ['not deleted when nobody can tell', [lost, lost], false],
  ['not deleted when the session had run out before', [refused(401)], false],
])('an account is %s', async (_, failures, isDeleted) => {
  const callService = jest.fn();
  // Each failure is used up by one call. A call too many would get no rejection, but the count
  // below would show it.
  for (const failure of failures) callService.mockRejectedValueOnce(failure);
  const { deleteDigitalAccount } = getDeleteDigitalAccountServiceTolva({ callService });
  const outcome = await deleteDigitalAccount().then(
    () => true,
    () => false,
  );
  expect([outcome, callService.mock.calls.length]).toEqual([isDeleted, failures.length]);
});
