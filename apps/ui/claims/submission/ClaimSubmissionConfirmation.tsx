/*
 * Tells the member how the submission went on, with an icon, a heading and two texts, and offers
 * the ways onward. One button leads through the host to the claims history, if the host can go
 * there. The other stays within the claims navigation and returns to a questionnaire or to the
 * start of a submission.
 */
import { useNavigationHandler } from '@microapps/runtime';
import { Avatar, Button, isValidIconName, ScrollSurface, StackedCard, Text } from '@microapps/ui';
import { View } from 'react-native';

import { withClaimsLayout } from '../layout/ClaimsLayout';
import { useClaimsNavigation } from '../navigation';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

export const ClaimSubmissionConfirmation = withClaimsLayout(function ClaimSubmissionConfirmation() {
  // Two keys are in use: the texts are under `claimSubmissionConfirmation`, the styles and test
  // ids under `submissionConfirmation`. An icon name that the UI library doesn't know throws
  // during render, before any of the screen is drawn.
  const { content } = useClaimsMicroappContext('claimSubmissionConfirmation');
  const { styles, testId } = useClaimsMicroappContext('submissionConfirmation');
  const navigation = useClaimsNavigation();
  // Asked with `canNavigate` before the history button is rendered. Where the host has no such
  // destination, only the primary button remains.
  const host = useNavigationHandler();
  // The texts can come from the back end.
  if (!isValidIconName(content.icon)) throw new Error(`Invalid icon name: ${content.icon}`);

  /** Or back to the claim that the member has begun while this one was on its way. */
  function startAnother() {
    // Looks for a questionnaire anywhere in the stack, but `goBack` leaves only the current
    // screen. With ClaimSubmission, ClaimQuestionnaire and this screen in the stack, the member
    // returns to the questionnaire. With no questionnaire there, `popTo` goes to ClaimSubmission,
    // whatever lies between.
    if (navigation.getState().routes.some(({ name }) => name === 'ClaimQuestionnaire')) navigation.goBack();
    else navigation.popTo('ClaimSubmission');
  }

  // The texts are picked by key in the `map`, and `as const` keeps the names literal so that
  // `content[name]` type-checks. Each name also serves as React key and test id.
  return (
    <ScrollSurface backgroundColor="Schemes/Surface Container Lowest" contentContainerStyle={styles.content}>
      <StackedCard
        backgroundColor="Schemes/Surface Container Lowest"
        style={styles.card}
        testID={testId`container`}
        variant="outlined"
      >
        <StackedCard.Content style={styles.texts}>
          <Avatar icon={content.icon} size="lg" testID={testId`icon`} />
          <Text
            color="Schemes/On Surface"
            heading={1}
            style={styles.centered}
            testID={testId`heading`}
            variant="headlineMedium"
          >
            {content.heading}
          </Text>
          {(['description', 'additionalDescription'] as const).map((name) => (
            <Text
              color="Schemes/On Surface Variant"
              key={name}
              style={styles.centered}
              testID={testId`${name}`}
              variant="bodyLarge"
            >
              {content[name]}
            </Text>
          ))}
        </StackedCard.Content>
        <View style={styles.actions}>
          {host.canNavigate('claims/history') && (
            <View style={styles.action}>
              <Button
                expand
                icon="eye-outline-2"
                label={content.secondaryButton}
                onPress={() => host.navigate('claims/history')}
                testID={testId`secondaryButton`}
                variant="outlined"
              />
            </View>
          )}
          <View style={styles.action}>
            <Button
              expand
              icon="file-upload-outline"
              label={content.primaryButton}
              onPress={startAnother}
              testID={testId`primaryButton`}
            />
          </View>
        </View>
      </StackedCard>
    </ScrollSurface>
  );
});
