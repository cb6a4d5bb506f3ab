import { View } from 'react-native';

import { DebugEvent, eventBus } from '@core/events';
import { Debug } from '@core/models';
import { ToggleOption } from '@ui';

import { useDebugContextOnly } from '../../DebugContext';

export function RecordAndPlay() {
  const { content, recordOrPlayMode, styles } = useDebugContextOnly();

  const toggle = (mode: Debug.RecordPlayOptions, label: string) => (
    <ToggleOption
      label={label}
      onValueChange={(isOn) => eventBus.emit(DebugEvent.RECORD_PLAY_MODE_CHANGE, isOn ? mode : undefined)}
      styles={{ container: styles.debug.toggleOption }}
      value={recordOrPlayMode === mode}
    />
  );

  return (
    <>
      {toggle(Debug.RecordPlayOptions.RECORD, content.recordAndPlay.record)}
      <View style={styles.debug.lineContainer} />
      {toggle(Debug.RecordPlayOptions.PLAY, content.recordAndPlay.play)}
    </>
  );
}
