import { createMicroAppStack } from '@microapps/shell';
import { Feature } from '@models/lib/idcard';

import { IdCardLanding } from './landing/IdCardLanding';
import type { IdCardParamList, SavedIdCardParamList } from './paths';
import { ColdStateIdCard } from './saved/ColdStateIdCard';
import { useIdCardComponentContext } from './useIdCardComponentContext';

/** Signed in. */
export const HotNavigator = createMicroAppStack<IdCardParamList>(
  { IdCardLanding: { getComponent: () => IdCardLanding, isLanding: true, maintenanceFlags: [Feature.MAINTENANCE] } },
  () => useIdCardComponentContext('hotNavigator').content,
);

/** Signed out. */
export const ColdNavigator = createMicroAppStack<SavedIdCardParamList>(
  { ColdStateIdCard: { getComponent: () => ColdStateIdCard } },
  () => useIdCardComponentContext('coldNavigator').content,
);
