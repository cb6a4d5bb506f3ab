import { View } from 'react-native';

import { Icon } from '@core/models';
import { Button, Drawer, Text } from '@ui';

import { useMarkAsDoneDrawer } from '../hooks/useMarkAsDoneDrawer';
import { usePreventiveCareGuideContext } from '../PreventiveCareGuideContext';
import { ServiceCycle } from './ServiceCycle';

export function MarkAsDoneDrawer() {
  const { content, getIcon, state, styles, theme } = usePreventiveCareGuideContext();
  const { isLoading, onDrawerRequestClose, onSubmitPress } = useMarkAsDoneDrawer();

  return (
    <Drawer
      headerAccessoryStart={({ style }) => getIcon(Icon.CALENDAR, { fill: theme.colorScheme.primary, style })}
      onRequestClose={onDrawerRequestClose}
      title={state.serviceCode ? content.services[state.serviceCode].title : ''}
      visible={state.showMarkAsDoneDrawer}
    >
      <View style={styles.markAsDoneDrawer.body}>
        <ServiceCycle />
        <Text h5>{content.markAsDone.service}</Text>
        <Text>{content.markAsDone.description}</Text>
      </View>
      <Button
        loading={isLoading}
        onPress={onSubmitPress}
        testID="preventiveCareGuide.markAsDone.submit"
        title={content.markAsDone.markAsDoneButtonTitle}
      />
    </Drawer>
  );
}
