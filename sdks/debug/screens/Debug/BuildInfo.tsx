/*
 * Lists facts about the app, the device and the micro apps as label and value rows, with a button
 * that runs the start-up again.
 */
import { View } from 'react-native';

import { device } from '@platform/device';
import { Button, Text } from '@ui';

import { useDebugContextOnly } from '../../DebugContext';

export function BuildInfo() {
  const { appUpdate, content, microappVersions, reloadApp, styles } = useDebugContextOnly();
  const texts = content.buildInfo;
  // The label is both the property and the React key. Micro app versions come last, so one named
  // like a label above would replace that row's value; undefined versions add nothing.
  const rows = {
    [texts.version]: `${device.appVersion} (${device.buildNumber})`,
    [texts.appId]: device.bundleId,
    [texts.system]: `${device.osName} ${device.osVersion}`,
    [texts.device]: device.model,
    [texts.update]: appUpdate.isAvailable ? texts.updateAvailable : texts.upToDate,
    ...microappVersions,
  };

  return (
    <>
      {Object.entries(rows).map(([label, value]) => (
        <View key={label} style={styles.debug.buildInfoRow}>
          <Text bodySmall bold>
            {label}
          </Text>
          <Text bodySmall selectable>
            {value}
          </Text>
        </View>
      ))}
      <Button inverted onPress={reloadApp} styles={{ container: styles.debug.cardButton }} title={texts.reload} />
    </>
  );
}
