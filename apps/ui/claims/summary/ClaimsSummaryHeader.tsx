import { Accordion, Text } from '@microapps/ui';
import { useState } from 'react';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

/** What the list is, and what members often ask about it. */
export function ClaimsSummaryHeader() {
  const { content, isMobile, styles, testId } = useClaimsMicroappContext('claimsSummaryHeader');
  const [expanded, setExpanded] = useState(false);
  return (
    <View style={styles.container}>
      {/* The phone's header has it already. */}
      {!isMobile && (
        <Text heading={2} testID={testId`title`} variant="headlineSmall">
          {content.title}
        </Text>
      )}
      <Text color="Schemes/On Surface Variant" testID={testId`information`}>
        {content.information}
      </Text>
      <Accordion
        expanded={expanded}
        onExpandedChange={setExpanded}
        testID={testId`faq`}
        title={content.faqTitle}
        variant="compact"
      >
        <View style={styles.questions}>
          {content.questions.map(({ answer, question }) => (
            <View key={question} style={styles.question}>
              <Text variant="titleSmall">{question}</Text>
              <Text color="Schemes/On Surface Variant">{answer}</Text>
            </View>
          ))}
        </View>
      </Accordion>
    </View>
  );
}
