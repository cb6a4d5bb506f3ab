/*
 * Shows a title and description above the cards, in a wording about replacement cards or a general
 * one, and below them an alert about new cards. Features, the patients' cards and the go-digital
 * preference decide together what appears. If neither wording applies, the whole header is left
 * out, alert included.
 */
import { useNavigationHandler } from '@microapps/runtime';
import { Alert, formatLabelJsx, Text, TextLink } from '@microapps/ui';
import { Feature } from '@models/lib/idcard';
import { View } from 'react-native';

import { analyzeAllCards } from '../data/cards';
import { useIdCardDataContext } from '../data/IdCardDataContext';
import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { useGoDigitalPreference } from './useGoDigital';

/** The page's title and what it is for. */
export function IdCardHeader() {
  const { content, features, styles, testId } = useIdCardComponentContext('idCardHeader');
  const { navigate } = useNavigationHandler();
  const { patient } = useIdCardDataContext().idCardData;
  // A preference that is absent counts as not accepted, so the alert may still show then.
  const hasGoneDigital = useGoDigitalPreference()?.accepted === true;

  // Cards drawn purely from data don't get the replacement wording. With that feature on and only
  // such cards, this is false and the general wording shows only if HEADER_DESCRIPTION is on too.
  const hasReplacements =
    features.has(Feature.REPLACEMENT_CARD_TITLE) && !analyzeAllCards(patient).hasOnlyTransientCards;
  // Must stay below the hooks above, since React needs them called in the same order on each
  // render.
  if (!hasReplacements && !features.has(Feature.HEADER_DESCRIPTION)) return null;
  return (
    <View style={styles.container}>
      <Text heading={2} testID={testId`title`} variant="titleLarge">
        {hasReplacements ? content.replacementCardTitle : content.title}
      </Text>
      <Text style={styles.description} testID={testId`descriptionText`}>
        {hasReplacements ? content.replacementCardDescription : content.description}
      </Text>
      {features.has(Feature.DESCRIPTION) && !features.has(Feature.DIGITAL_CARD_ONLY) && !hasGoneDigital && (
        <Alert style={styles.alert} testID={testId`descriptionAlert`} type="info">
          <Text testID={testId`description`}>
            {formatLabelJsx(content.newIdCardAlert, {
              communicationLink: (
                <TextLink
                  label={content.communicationLink}
                  onPress={() => navigate('profile/communication-settings/plan-preferences')}
                  testID={testId`communicationLink`}
                />
              ),
            })}
          </Text>
        </Alert>
      )}
    </View>
  );
}
