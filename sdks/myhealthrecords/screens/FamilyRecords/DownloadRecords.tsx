import { View } from 'react-native';

import { usePdfDownload } from '@core/files';
import { formatDate, getFullName } from '@core/format';
import { Icon } from '@core/models';
import { consoleLog } from '@core/utils';
import { InlineAlert, LoadingIndicator, renderIcon, ScrollView, Text, Touchable } from '@ui';

import { getUserId, useMyFamilyHealthRecordsContext } from '../../MyHealthRecordsContext';
import { useIgnoredBackButton } from './useIgnoredBackButton';

/** The family's report, to be opened as a PDF. */
export function DownloadRecords() {
  const {
    content: {
      myFamilyHealthRecords: { downloadReport: content },
    },
    getIcon,
    myFamilyHealthRecordsService,
    state,
    styles: { myFamilyHealthRecords: styles },
  } = useMyFamilyHealthRecordsContext();
  const { download, hasFailed, isDownloading } = usePdfDownload((error) =>
    consoleLog.error(`Error downloading MyFHR Report ${String(error)}`),
  );
  useIgnoredBackButton();
  const { dateOfBirth, ...member } = state.memberContext.profile ?? {};

  function onDownloadIconPress() {
    void download({
      fileName: `${member.firstName}_${member.lastName}_MyFHR_${Math.random()}`,
      load: () => myFamilyHealthRecordsService.getMyFamilyHealthRecord(getUserId(state)),
      successMessage: content.notificationMessage,
    });
  }

  return (
    <ScrollView contentContainerStyle={styles.container}>
      {hasFailed && (
        <InlineAlert type="error">
          <Text bodySmall testID="myFhr.downloadReport.errorMessage">
            {content.errorMessage}
          </Text>
        </InlineAlert>
      )}
      <View style={styles.memberDetailsContainer}>
        <View style={styles.memberDetails}>
          <Text h3 role="heading">
            {getFullName(member)}
          </Text>
          {dateOfBirth ? <Text h4>{formatDate(dateOfBirth)}</Text> : null}
        </View>
        <View style={styles.downloadIconContainer}>
          {isDownloading ? (
            <LoadingIndicator />
          ) : (
            <Touchable
              aria-label={content.downloadIconAccessibilityLabel}
              onPress={onDownloadIconPress}
              style={styles.downloadTarget}
              testID="myfhr.download.icon"
            >
              {renderIcon(getIcon(Icon.DOWNLOAD), styles.downloadButton)}
            </Touchable>
          )}
        </View>
      </View>
      <View style={styles.horizontalRule} />
      <Text>{content.disclaimerLabel}</Text>
    </ScrollView>
  );
}
