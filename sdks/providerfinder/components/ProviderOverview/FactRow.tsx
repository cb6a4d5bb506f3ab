import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { Icon } from '@core/models';
import { Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';

interface FactRowProps {
  /** A text or a control. */
  children: ReactNode;
  icon: Icon;
  title?: string;
}

/** One fact about a provider, beside its icon. */
export function FactRow({ children, icon, title }: FactRowProps) {
  const { getIcon, styles } = useProviderFinderContext('providerQuickFacts');
  return (
    <View style={styles.quickFactItem}>
      {getIcon(icon, { style: styles.quickFactIcons })}
      <View style={styles.quickFact}>
        {title && (
          <Text bodySmall bold>
            {title}
          </Text>
        )}
        {typeof children === 'string' ? <Text>{children}</Text> : children}
      </View>
    </View>
  );
}

interface FactLinkProps {
  label: string;
  onPress: () => void;
  testID: string;
}

/** A fact that leads further, in line with its icon. */
export function FactLink({ label, ...props }: FactLinkProps) {
  const { styles } = useProviderFinderContext('providerQuickFacts');
  return (
    <Text role="link" style={styles.quickFactLink} {...props}>
      {label}
    </Text>
  );
}
