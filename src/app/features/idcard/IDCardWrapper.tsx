/*
 * Mounts the ID card SDK in two ways: with the profile service, which must be in context, and
 * without it for the cold state.
 */
import { useRequiredContext } from '@core/hooks';
import { IDCardSDK } from '@sdks/idcard';
import { ProfileContext } from '@sdks/profile';

import { useIDCardConfig } from './useIDCardConfig';

export function IDCardWrapper() {
  const { profileService } = useRequiredContext(ProfileContext, 'IDCard SDK requires profileContext');
  return <IDCardSDK config={useIDCardConfig(profileService)} />;
}

export function IDCardColdStateWrapper() {
  return <IDCardSDK config={useIDCardConfig()} />;
}
