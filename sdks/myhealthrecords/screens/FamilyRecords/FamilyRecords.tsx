import { View } from 'react-native';

import { openOutside } from '@core/device';
import { useAnalyticsOnFocus } from '@core/hooks';
import { Button, Card, CardContent, ScrollView, Text } from '@ui';

import { MyFamilyHealthRecordsScreen, MyHealthRecordsFeatures, MyHealthRecordsURLConfig } from '../../contract';
import { useMyFamilyHealthRecordsContext } from '../../MyHealthRecordsContext';
import { MY_HEALTH_RECORDS_TAGS } from '../../tags';
import { FamilyPicture } from './FamilyPicture';
import { useIgnoredBackButton } from './useIgnoredBackButton';

const { ACTIONS, STATES } = MY_HEALTH_RECORDS_TAGS;

/** The way to the outside app that keeps the family's records, and to a report of them. */
export function MyFamilyHealthRecordsLanding() {
  const {
    content: allContent,
    features,
    metrics,
    navigation,
    styles: sheets,
    webview,
  } = useMyFamilyHealthRecordsContext();
  const { landingScreen: content } = allContent.myFamilyHealthRecords;
  const styles = sheets.myFamilyHealthRecords;
  const Webview = webview;
  useAnalyticsOnFocus({ tag: STATES.VIEW_IMPORT_RECORDS });
  useIgnoredBackButton();

  if (features.isEnabled(MyHealthRecordsFeatures.FAMILY_HEALTH_RECORDS_WEBVIEW))
    return <Webview uri={MyHealthRecordsURLConfig.FAMILY_HEALTH_RECORD} />;

  const onOpenAppButtonPress = () => {
    metrics.trackAction(ACTIONS.MY_FHR_LOGIN_BUTTON);
    openOutside(content.careEvolutionAppUrl);
  };
  const onDownloadPdfPress = () => {
    metrics.trackAction(ACTIONS.DOWNLOAD_RECORDS_DOWNLOAD_BUTTON);
    navigation.navigate(MyFamilyHealthRecordsScreen.MY_FAMILY_HEALTH_DOWNLOAD_RECORDS);
  };

  return (
    <ScrollView contentContainerStyle={styles.container}>
      <Text h1 role="heading" style={styles.title}>
        {content.title}
      </Text>
      <View style={styles.horizontalRule} />
      <Card>
        <CardContent position="header">
          <FamilyPicture />
        </CardContent>
        <Text h2 role="heading">
          {content.cardTitle}
        </Text>
        <Text>{content.cardDescription}</Text>
      </Card>
      <View style={styles.buttonContainer}>
        <Button external onPress={onOpenAppButtonPress} title={content.openAppButtonLabel} />
        <Button inverted onPress={onDownloadPdfPress} title={content.downloadPdfButtonLabel} />
      </View>
    </ScrollView>
  );
}
