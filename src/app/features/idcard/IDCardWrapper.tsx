import { use } from 'react';

import { IDCardSDK } from '@sdks/idcard';
import { ProfileContext } from '@sdks/profile';

import { useIDCardConfig } from './useIDCardConfig';

export function IDCardWrapper() {
  const profileService = use(ProfileContext)?.profileService;
  if (!profileService) throw new Error('IDCard SDK requires profileContext');
  return <IDCardSDK config={useIDCardConfig(profileService)} />;
}

export function IDCardColdStateWrapper() {
  return <IDCardSDK config={useIDCardConfig()} />;
}
