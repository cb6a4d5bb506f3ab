/*
 * Signs in one member twice and then another, to check that only the change of member ends the
 * health data session.
 */
import { waitFor } from '@testing-library/react-native';

import { ValidicCore } from '@platform/vendors';
import { renderScreen } from '@testing/render';

import { HealthDataOwner } from './HealthDataOwner';

test('health data is sent on for the same member, and for nobody once another signs in', async () => {
  const signIn = (username: string) => renderScreen(<HealthDataOwner />, { member: { username } });
  const end = jest.spyOn(ValidicCore, 'endSession');
  await (await signIn('maria')).unmount();
  await ValidicCore.startSession({ accessToken: 't', organizationID: 'o', userID: 'u' });
  await (await signIn('maria')).unmount();
  await signIn('devon');
  // The hand-over runs on after the render, so its result has to be waited for.
  await waitFor(() => expect(end).toHaveBeenCalledTimes(1));
  expect(await ValidicCore.getCurrentUser()).toBeUndefined();
});
