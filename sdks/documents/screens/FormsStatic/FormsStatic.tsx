import { View } from 'react-native';

import { handleLinkNavigation } from '@core/device';
import { useAnalyticsOnFocus } from '@core/hooks';
import { Icon } from '@core/models';
import { CTACard, PdfLink, Text } from '@ui';

import { Page } from '../../components/Page';
import { DOCUMENTS_TAGS } from '../../contract';
import { useDocumentsContext } from '../../DocumentsContext';
import { useContactUs } from '../../hooks/useContactUs';

export function FormsStatic() {
  const { content, getIconNode, styles } = useDocumentsContext('formsStatic');
  const onPressContactUs = useContactUs();
  useAnalyticsOnFocus({ tag: DOCUMENTS_TAGS.STATES.GRIEVANCES_AND_APPEAL_LANDING });

  return (
    <Page>
      <Text>{content.chooseForm}</Text>
      <View style={styles.documentsContainer}>
        {content.formsContent.map(({ link, title }) => (
          <PdfLink key={title} label={title} onPress={() => handleLinkNavigation(link)} />
        ))}
      </View>
      <CTACard
        accessibilityRole="link"
        icon={getIconNode(Icon.HELP)}
        onPress={onPressContactUs}
        subtitle={content.contactUs.description}
        testID="documents.formsStatic.contactUsCard"
        title={content.contactUs.title}
      />
    </Page>
  );
}
