/*
 * Draws the last step: the answers given so far, the disclaimer and the button that submits them.
 * The hook supplies the answers as label and text pairs and a status that moves with the sending.
 */
import { View } from 'react-native';

import { Card, InlineAlert, LoadingOverlay, Text } from '@ui';

import { Disclaimer } from './Disclaimer';
import { Step } from './Step';
import { useGrievancesAppealsPreview } from './useGrievancesAppealsPreview';

export function GrievancesAppealsPreview() {
  const { answers, content, onSubmitPress, preview, status, styles } = useGrievancesAppealsPreview();

  // The labels serve as keys, so no two answers may share one. The overlay is a sibling of Step
  // and not a child, which keeps it out of the scrolled content. A failed and an unsettled sending
  // have separate messages.
  return (
    <View style={styles.page.container}>
      <Step header={preview.header} next={{ onPress: onSubmitPress, title: preview.submit }} step={4}>
        <Card flat styles={{ container: styles.grievancesAppeals.answers }}>
          {answers.map(([label, answer]) => (
            <View key={label}>
              <Text caption style={styles.page.secondary}>
                {label}
              </Text>
              <Text>{answer}</Text>
            </View>
          ))}
        </Card>
        <Disclaimer />
        {status === 'failed' && <InlineAlert type="error">{content.common.sendFailed}</InlineAlert>}
        {status === 'unsettled' && <InlineAlert type="error">{content.common.sendUnsettled}</InlineAlert>}
      </Step>
      {status === 'sending' && <LoadingOverlay />}
    </View>
  );
}
