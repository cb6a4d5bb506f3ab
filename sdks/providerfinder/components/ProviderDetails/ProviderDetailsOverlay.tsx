import { usePreventRemove } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Coverable } from '@platform/coverable';

import type { ProviderDetailsParams } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { ProviderDetailsWrapper } from './ProviderDetailsWrapper';

const BACK = ['GO_BACK', 'POP'];

interface ProviderDetailsOverlayProps {
  /** The screen, which the member finds again as they left it. */
  children: ReactNode;
  /** Whose details lie over it. */
  details: ProviderDetailsParams | undefined;
  onDismiss: () => void;
}

export function ProviderDetailsOverlay({ children, details, onDismiss }: ProviderDetailsOverlayProps) {
  const { navigation, styles } = useProviderFinderContext('reroRaroLanding');
  // The header and a swipe lead back from the details, not from the screen below them.
  usePreventRemove(details !== undefined, ({ data: { action } }) => {
    if (BACK.includes(action.type)) onDismiss();
    else navigation.dispatch(action);
  });

  return (
    <View style={styles.keyboardAvoidView}>
      <Coverable covered={details !== undefined} style={styles.keyboardAvoidView}>
        {children}
      </Coverable>
      {details && (
        <View style={styles.providerDetailsOverlay}>
          <ProviderDetailsWrapper {...details} onDismiss={onDismiss} />
        </View>
      )}
    </View>
  );
}
