import { View } from 'react-native';

import { Icon } from '@core/models';
import { Button, Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';

/** Leads on to care, under the appointments or in their place. */
export function ManageAppointmentsListFooterComponent({ onReroRaroPress }: { onReroRaroPress: () => void }) {
  const { content, getIcon, styles, testId } = useProviderFinderContext('manageAppointmentsListFooter');
  return (
    <View style={styles.outerContainer} testID={testId('manageAppointmentsListFooter')}>
      <View style={styles.container}>
        {getIcon(Icon.CALENDAR, { style: styles.icon })}
        <Text h4 role="heading" style={styles.title}>
          {content.title}
        </Text>
        <Text bodySmall style={styles.description}>
          {content.description}
        </Text>
        <Button
          onPress={onReroRaroPress}
          styles={{ container: styles.buttonContainer, text: styles.buttonText }}
          testID={testId('button.reroRaro')}
          title={content.reroRaroButton}
        />
      </View>
    </View>
  );
}
