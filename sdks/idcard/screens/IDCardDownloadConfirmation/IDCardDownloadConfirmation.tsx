/*
 * Asks the member to confirm before the card is saved for offline use. The actions come from
 * `useIdCardDownloadConfirmation`: one button starts the save and shows it running through
 * `isSaving`, the other goes back to the landing.
 */
import { View } from 'react-native';

import { Button, List, Text, withPageAlert } from '@ui';

import { Page } from '../../components/Page';
import { IDCardIllustrationAsset } from '../../illustrations';
import { useIdCardDownloadConfirmation } from './useIdCardDownloadConfirmation';

/**
 * The hook reaches `usePageAlert` by way of `useSaveOffline`, so it is called inside the component
 * that `withPageAlert` wraps.
 */
export const IDCardDownloadConfirmation = withPageAlert(function DownloadConfirmation() {
  const { context, downloadNowAccessibilityLabel, isSaving, onCancelPress, onDownloadPress, style } =
    useIdCardDownloadConfirmation();
  const labels = context.content.downloadIdCard;

  // `accessible` makes the picture a single element for screen readers, read out by its label
  // instead of its parts.
  return (
    <Page>
      <View>
        <Text h2 role="heading">
          {labels.header}
        </Text>
        <Text>{labels.mainContent}</Text>
      </View>
      <View accessible aria-label={labels.imgAccessibilityLabel} role="img" style={style.picture}>
        {context.getIllustration(IDCardIllustrationAsset.DOWNLOAD_ID_CARD)}
      </View>
      <Text h5 role="heading">
        {labels.subHeader}
      </Text>
      <List>{[labels.point1, labels.point2, labels.point3]}</List>
      <View>
        <Button
          accessibilityLabel={downloadNowAccessibilityLabel}
          loading={isSaving}
          onPress={() => void onDownloadPress()}
          testID="idcard.downloadConfirmation.downloadNowButton"
          title={labels.primaryButtonTitle}
        />
        <Button
          inverted
          onPress={onCancelPress}
          testID="idcard.downloadConfirmation.cancelButton"
          title={labels.secondaryButtonTitle}
        />
      </View>
    </Page>
  );
});
