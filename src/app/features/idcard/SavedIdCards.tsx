import { useEffect, useState } from 'react';

import { lazyComponent } from '@core/sdk';

import { useTavrinContext } from '../../state';
import { usesMicroAppForSavedCards } from './getHasOfflineIdCards';

const IDCardColdStateWrapper = lazyComponent('IDCardColdStateWrapper', () => import('./IDCardWrapper'));
const SavedIdCardLumenoApp = lazyComponent('SavedIdCardLumenoApp', () => import('@microapps/host/IdCardLumenoApp'));

/** The cards that are saved on this phone, in the front end that has them. */
export function SavedIdCards() {
  const { enabledFeatures } = useTavrinContext().businessContext;
  const [usesMicroApp, setUsesMicroApp] = useState<boolean>();
  // Decided once: the last card may be removed while its screen is open.
  const [decision] = useState(() => usesMicroAppForSavedCards(enabledFeatures));
  useEffect(() => void decision.then(setUsesMicroApp, () => setUsesMicroApp(false)), [decision]);

  if (usesMicroApp === undefined) return null;
  return usesMicroApp ? <SavedIdCardLumenoApp /> : <IDCardColdStateWrapper />;
}
