/*
 * Introduces the tax documents page and offers two links, one to member services and one to the
 * delivery preferences. The contact link is handled here, while the preferences link only calls
 * the parent, which owns the drawer.
 */
import { View } from 'react-native';

import { ArrowLink, Text } from '@ui';

import { DOCUMENTS_TAGS } from '../../contract';
import { useDocumentsContext } from '../../DocumentsContext';
import { useContactUs } from '../../hooks/useContactUs';

export function TaxDocumentsHeader({ onCommunicationPreferencePress }: { onCommunicationPreferencePress: () => void }) {
  const { content, metrics, styles } = useDocumentsContext('taxDocumentsHeader');
  const contactUs = useContactUs();

  // The press is tracked before the contact action starts, so it is counted whatever that action
  // does.
  function onContactUsPress() {
    metrics.trackAction(DOCUMENTS_TAGS.ACTIONS.CONTACT_MEMBER_SERVICES_LINK);
    contactUs();
  }

  return (
    <View style={styles.container}>
      <Text testID="documents.tax.introHeader">{content.introHeader}</Text>
      <ArrowLink label={content.contactUs} onPress={onContactUsPress} testID="documents.tax.contactUs.link" />
      <ArrowLink
        label={content.taxDocumentCommunicationPreferences}
        onPress={onCommunicationPreferencePress}
        testID="documents.tax.communicationPreferences.link"
      />
    </View>
  );
}
