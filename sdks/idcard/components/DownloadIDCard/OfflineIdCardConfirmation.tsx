/*
 * Shows the body of the save drawer: an explanation, a picture, points to remember and three
 * buttons. It saves nothing itself and leaves each choice to a callback from its parent.
 */
import { View } from 'react-native';

import { Button, List, Text } from '@ui';

import { useIDCardContext } from '../../IDCardContext';
import { IDCardIllustrationAsset } from '../../illustrations';

/**
 * All three callbacks are required and get no arguments, so the parent has to bind which download
 * each one starts.
 */
type Choices = Record<'onCancel' | 'onDownloadAllCards' | 'onDownloadSingleCard', () => void>;

export function OfflineIdCardConfirmation({ onCancel, onDownloadAllCards, onDownloadSingleCard }: Choices) {
  const { content, getIllustration, styles } = useIDCardContext();
  const labels = content.idCard.viewOfflineIdCardConfirmationDrawer;
  return (
    <View style={styles.idCardDownload.body}>
      <Text>{labels.description}</Text>
      <View style={styles.idCardDownload.picture}>{getIllustration(IDCardIllustrationAsset.VIEW_OFFLINE_IDCARD)}</View>
      <Text h5 role="heading">
        {labels.pointsToRemember}
      </Text>
      <List bodySmall>{labels.instructions}</List>
      <View>
        <Button onPress={onDownloadSingleCard} title={labels.viewThisIdCardOnly} />
        <Button inverted onPress={onDownloadAllCards} title={labels.viewAllIdCards} />
        <Button inverted onPress={onCancel} title={labels.cancel} />
      </View>
    </View>
  );
}
