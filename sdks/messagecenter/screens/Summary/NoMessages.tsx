import { View } from 'react-native';

import { Icon } from '@core/models';
import { Card, Text } from '@ui';

import { useMessageCenterContextOnly } from '../../MessageCenterContext';

export function NoMessages({ showCheckFolders }: { showCheckFolders: boolean }) {
  const {
    content,
    getIcon,
    styles: { noMessage: styles },
  } = useMessageCenterContextOnly();
  const texts = content.summary.noMessages;
  return (
    <Card styles={{ container: { ...styles.container, ...(showCheckFolders && styles.tallContainer) } }}>
      <View aria-hidden>{getIcon(Icon.MESSAGE, { style: styles.icon })}</View>
      <Text h1 role="heading" style={styles.text}>
        {texts.noMessages}
      </Text>
      {showCheckFolders && (
        <>
          <Text h5 style={styles.text}>
            {texts.notSeeingMessages}
          </Text>
          <Text style={styles.text}>{texts.checkOtherFolder}</Text>
        </>
      )}
    </Card>
  );
}
