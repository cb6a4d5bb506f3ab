import { useState } from 'react';
import { View } from 'react-native';

import { useAction } from '@core/hooks';
import { Drawer, InlineAlert, Link, Text } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

export function MissingDataLink() {
  const { activityTrackingService, content, styles, testId } = useMyHealthDashboardContext('missingDataLink');
  const [isOpen, setIsOpen] = useState(false);
  const resync = useAction(async () => {
    await activityTrackingService.refreshSummary();
    setIsOpen(false);
  });

  function toggle() {
    resync.dismissError();
    setIsOpen(!isOpen);
  }

  return (
    <View style={styles.container}>
      <Link label={content.linkLabel} onPress={toggle} testID={testId`link`} />
      <Drawer
        buttons={[{ loading: resync.loading, onPress: () => void resync.run(), title: content.resyncButton }]}
        onRequestClose={toggle}
        title={content.drawerTitle}
        visible={isOpen}
      >
        {resync.error ? <InlineAlert type="error">{content.failed}</InlineAlert> : null}
        <Text>{content.explanation}</Text>
      </Drawer>
    </View>
  );
}
