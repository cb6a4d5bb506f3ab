import { type ReactNode, useEffectEvent, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

import { useOwnBack } from '@core/navigation';
import { Coverable } from '@platform/coverable';

import type { ProviderDetailsParams } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { ClosedProviderContext, IsOverlayContext } from './detailsFocus';
import { ProviderDetailsWrapper } from './ProviderDetailsWrapper';

interface ProviderDetailsOverlayProps {
  /** The screen, which the member finds again as they left it. */
  children: ReactNode;
  /** Whose details lie over it. */
  details: ProviderDetailsParams | undefined;
  onDismiss: () => void;
}

export function ProviderDetailsOverlay({ children, details, onDismiss }: ProviderDetailsOverlayProps) {
  const { navigation, styles, theme } = useProviderFinderContext('reroRaroLanding');
  const isOpen = details !== undefined;
  const openId = details?.provider.id;
  const [lastId, setLastId] = useState(openId);
  if (isOpen && openId !== lastId) setLastId(openId);

  // The header and a swipe lead back from the details, not from the screen below them. A press in the header goes past
  // the first screen of the stack, so it is taken here.
  const close = useEffectEvent(onDismiss);
  useLayoutEffect(() => {
    if (!isOpen) return undefined;
    const { headerLeft } = theme.headers.internal();
    navigation.setOptions({ headerLeft: (props) => headerLeft({ ...props, onPress: () => close() }) });
    return () => navigation.setOptions({ headerLeft });
  }, [isOpen, navigation, theme]);
  useOwnBack(isOpen, onDismiss);

  return (
    <View style={styles.keyboardAvoidView}>
      <Coverable covered={isOpen} style={styles.keyboardAvoidView}>
        <ClosedProviderContext value={isOpen ? undefined : lastId}>{children}</ClosedProviderContext>
      </Coverable>
      {details && (
        <View style={styles.providerDetailsOverlay}>
          <IsOverlayContext value>
            <ProviderDetailsWrapper {...details} onDismiss={onDismiss} />
          </IsOverlayContext>
        </View>
      )}
    </View>
  );
}
