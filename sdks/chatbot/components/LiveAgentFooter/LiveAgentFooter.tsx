/*
 * Draws the bar about the live agent in one of the formats that useLiveAgentFooter picks. While
 * waiting or talking it shows the icon, the name plate and a button that asks before closing.
 * During the survey only the button is left, and it leaves at once.
 */
import { View } from 'react-native';

import { LiveAgentIcon } from '../LiveAgentIcon/LiveAgentIcon';
import { LiveAgentCancel } from './LiveAgentCancel';
import { LiveAgentNamePlate } from './LiveAgentNamePlate';
import { DisplayFormat, useLiveAgentFooter } from './useLiveAgentFooter';

/** Whom the member waits for or talks to, and the way out of it. */
export function LiveAgentFooter() {
  const { agentName, disableCloseButton, displayFormat, onClose, onRequestClose, styles } = useLiveAgentFooter();
  // Without a live agent in the state there is no format, and so no bar.
  if (!displayFormat) return null;
  const { container, contentContainer, displayContainer, reverseAlignment, transparentBackground } = styles;

  return (
    <View style={[container, { marginBottom: 8, position: 'relative' }]} testID="chatbot.liveAgent.footer">
      {displayFormat === DisplayFormat.SURVEY ? (
        <View style={[displayContainer, reverseAlignment, transparentBackground]}>
          <LiveAgentCancel disabled={disableCloseButton} name={agentName} onClosePress={onClose} />
        </View>
      ) : (
        <View style={displayContainer} testID={`chatbot.liveAgent.footer.${displayFormat}`}>
          <LiveAgentIcon name={agentName} />
          <View style={contentContainer}>
            <LiveAgentNamePlate />
            <LiveAgentCancel disabled={disableCloseButton} name={agentName} onClosePress={onRequestClose} />
          </View>
        </View>
      )}
    </View>
  );
}
