import { useEffect, useEffectEvent } from 'react';

import { consoleLog } from '@core/utils';
import { system } from '@platform/system';

import { useTavrinContext } from '../../state';
import { signedInApp } from '../hot/signedInApp';
import { ColdStateWrapper } from './ColdStateWrapper';
import { useAkamaiBmp } from './useAkamaiBmp';

// Once the login screen has been drawn, and well before anyone has typed a password.
const PRELOAD_DELAY_MS = 1000;

export function AppColdState() {
  const { metrics } = useTavrinContext().businessContext;
  useAkamaiBmp();

  const onSettled = useEffectEvent(() => {
    // After a failure the login loads it again, and reports that.
    signedInApp.load().catch(() => undefined);
    if (!system.isIOS) return;
    import('../../vendors/askToTrack').then(({ askToTrack }) => askToTrack(metrics)).catch(consoleLog.warn);
  });
  useEffect(() => {
    const timer = setTimeout(() => onSettled(), PRELOAD_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return <ColdStateWrapper />;
}
