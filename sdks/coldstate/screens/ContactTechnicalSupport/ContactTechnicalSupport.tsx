/*
 * Lays out the support page: help text, a call button and a note. Labels, styles and the call come
 * from `useContactTechnicalSupport`, which also reports the visit, so nothing is tracked here.
 */
import { Button, InlineAlert, ScrollView, Text } from '@ui';

import { useContactTechnicalSupport } from './useContactTechnicalSupport';

export function ContactTechnicalSupport() {
  const { labels, onCallButtonPress, styles } = useContactTechnicalSupport();
  return (
    <ScrollView styles={{ contentContainer: styles.column }}>
      <Text h1 role="heading">
        {labels.heading}
      </Text>
      <Text>{labels.help}</Text>
      <Button onPress={onCallButtonPress} small testID="coldState.contactTechnicalSupport.call" title={labels.call} />
      <Text>{labels.forQuestions}</Text>
      <InlineAlert type="info">
        <Text h5>{labels.info.title}</Text>
        <Text bodySmall>{labels.info.description}</Text>
      </InlineAlert>
    </ScrollView>
  );
}
