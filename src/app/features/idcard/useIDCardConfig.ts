/*
 * Builds the ID card SDK's config from the app context, the metrics that earn rewards, the store
 * for saved cards and an optional profile service. The values that go into it are kept stable
 * between renders, so that the config changes only when one of them does.
 */
import { useMemo, useState } from 'react';
import { Dimensions } from 'react-native';

import { getServerTime } from '@core/utils';
import { CommercialIDCardService, type IDCardSDKConfig, TolvaIDCardService } from '@sdks/idcard';
import type { ProfileService } from '@sdks/profile/contract';

import type { BusinessContext } from '../../business';
import { defaultSDKConfig, useTavrinContext } from '../../state';
import { storage, StorageNamespace } from '../../storage';
import { useIncentivesMetrics } from '../incentives/incentivesMetrics';
import { removeMicroAppCopy } from './getHasOfflineIdCards';

const TABLET_MIN_SIDE = 600;
const screen = Dimensions.get('window');
/**
 * Measures the shorter side, so rotation makes no difference: 1024 by 768 gives 768 and is a
 * tablet, 844 by 390 gives 390 and is not. It is worked out once, when the module loads.
 */
const IS_TABLET = Math.min(screen.height, screen.width) >= TABLET_MIN_SIDE;

function getIDCardSDKConfig({ forLine }: BusinessContext): Pick<IDCardSDKConfig, 'services'> {
  const IDCardService = forLine({ COMMERCIAL: CommercialIDCardService, TOLVA: TolvaIDCardService });
  return { services: { idCard: (context) => new IDCardService(context) } };
}

/** Signed in and signed out the SDK gets the same store, so that it shows what was saved before. */
export function useIDCardConfig(profileService?: ProfileService): IDCardSDKConfig {
  const appContext = useTavrinContext();
  const metrics = useIncentivesMetrics();
  // Taken on the first render and then kept. A new time on each render would defeat the memo
  // below.
  const [serverTimestamp] = useState(() => getServerTime().toISOString());
  const store = useMemo(() => storage(StorageNamespace.IDCard), []);

  return useMemo(() => {
    const { loggedIn, memberContext } = appContext.appState;
    return {
      ...defaultSDKConfig(appContext, 'idCard'),
      ...getIDCardSDKConfig(appContext.businessContext),
      appState: { isTablet: IS_TABLET, loggedIn, memberContext, serverTimestamp },
      metrics,
      profileService,
      removeOtherCopy: removeMicroAppCopy,
      storage: store,
    };
  }, [appContext, metrics, profileService, serverTimestamp, store]);
}
