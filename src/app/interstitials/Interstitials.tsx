/*
 * Shows due interstitials one at a time in a modal window over the app. An invisible check for
 * each row runs that row's hook and reports it through onDue; the current row that
 * useInterstitials hands back is then drawn in a frame. The drawn component can leave by itself
 * through the context value, while the frame's close button and the window's close request both go
 * through onClose.
 */
import { createElement, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Icon } from '@core/models';
import { InterstitialContext } from '@core/navigation';
import { CommonContext } from '@core/sdk';
import { ModalWindow } from '@platform/windows';
import { MIN_TOUCH_TARGET, ModalPriority, ScreenBoundary, Touchable, usePopupTurn, usePressGuard } from '@ui';

import { interstitials } from '../features/interstitials';
import type { Interstitial } from '../features/types';
import { useAppCommonContext, useTavrinContext } from '../state';
import { useInterstitials } from './useInterstitials';

// A header keeps clear of the status bar by itself.
const BELOW_HEADER = ['bottom'] as const;

/**
 * Gives each row's hook a component of its own, so a hook's state stays with its row and the rules
 * of hooks hold inside the loop. A row is reported when it turns due; turning false again reports
 * nothing.
 */
function DueCheck({ onDue, row }: { onDue: (row: Interstitial) => void; row: Interstitial }) {
  const { useIsDue } = row;
  const isDue = useIsDue();
  useEffect(() => {
    if (isDue) onDue(row);
  }, [isDue, onDue, row]);
  return null;
}

interface FrameProps {
  closeLabel: string;
  /**
   * When true, the close button is left out and only the bottom safe area edge is applied.
   */
  hasOwnHeader: boolean;
  onClose: () => void;
  row: Interstitial;
}

/**
 * It is rendered without a key, so it stays mounted when one interstitial follows another. Only
 * the ScreenBoundary inside is keyed by row, which gives the next interstitial fresh state.
 */
function Frame({ closeLabel, hasOwnHeader, onClose, row }: FrameProps) {
  const { content } = useTavrinContext();
  const common = useAppCommonContext();
  // The close icon grows with scale, from 24 at 1 to 36 at 1.5, while the button's own size is
  // fixed in the styles.
  const { colorScheme, scale } = common.theme;
  // What home has to say or to ask waits until the member is through.
  usePopupTurn(true, ModalPriority.DEFAULT);
  const pressGuard = usePressGuard(row.key);

  return (
    <ModalWindow label={content.interstitials.label} onRequestClose={onClose}>
      <SafeAreaView
        edges={hasOwnHeader ? BELOW_HEADER : undefined}
        style={[styles.frame, { backgroundColor: colorScheme.white }]}
        testID="interstitialScreens.frame"
      >
        {!hasOwnHeader && (
          <Touchable
            aria-label={closeLabel}
            onPress={onClose}
            style={styles.close}
            testID="interstitialScreens.closeButton"
          >
            {common.getIcon(Icon.DELETE, { fill: colorScheme.darkestGray, height: 24 * scale, width: 24 * scale })}
          </Touchable>
        )}
        <CommonContext source="tavrin" value={common}>
          <ScreenBoundary key={row.key}>{createElement(row.getComponent())}</ScreenBoundary>
        </CommonContext>
        {pressGuard}
      </SafeAreaView>
    </ModalWindow>
  );
}

/** Covers the app with each interstitial that is due, once per login. */
export function Interstitials() {
  // The checks stay mounted beside an open frame, so a row that turns due in the meantime is still
  // reported.
  const { closeLabel, current, frame, hasOwnHeader, onClose, onDue } = useInterstitials();
  return (
    <InterstitialContext value={frame}>
      {interstitials.map((row) => (
        <DueCheck key={row.key} onDue={onDue} row={row} />
      ))}
      {current && <Frame closeLabel={closeLabel} hasOwnHeader={hasOwnHeader} onClose={onClose} row={current} />}
    </InterstitialContext>
  );
}

const styles = StyleSheet.create({
  close: {
    alignItems: 'center',
    alignSelf: 'flex-end',
    height: MIN_TOUCH_TARGET,
    justifyContent: 'center',
    margin: 8,
    width: MIN_TOUCH_TARGET,
  },
  frame: { flex: 1 },
});
