import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { signedOutClock } from '@core/lifecycle';
import { consoleLog } from '@core/utils';
import { ActivityArea } from '@platform/activityArea';
import { system } from '@platform/system';
import { noteTouch } from '@platform/windows';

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
    signedInApp
      .load()
      // An app that was ended while somebody was signed in may have left theirs.
      .then(({ removeMemberFiles }) => removeMemberFiles())
      // After a failure the login loads it again, and reports that.
      .catch(() => undefined);
    if (!system.isIOS) return;
    import('../../vendors/askToTrack').then(({ askToTrack }) => askToTrack(metrics)).catch(consoleLog.warn);
  });
  useEffect(() => {
    const timer = setTimeout(() => onSettled(), PRELOAD_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View onStartShouldSetResponderCapture={noteTouch} style={styles.container}>
      <ActivityArea onActivity={signedOutClock.noteActivity}>
        <ColdStateWrapper />
      </ActivityArea>
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 } });
