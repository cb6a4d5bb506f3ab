/*
 * Explains why the inbox is not there and offers a way on. A failed summary can be tried again or
 * taken to the contact page; the other kind of error leads to the profile and has no retry, so the
 * parent's retry handler goes unused there.
 */
import { AppUrl, Icon } from '@core/models';
import { Button, EmptyState, FailureIllustration, Illustration, ScrollView } from '@ui';

import { useMessageCenterContext } from '../../MessageCenterContext';
import { MESSAGE_CENTER_TAGS } from '../../tags';
import type { LoadError } from './useSummaries';

/** Takes the place of the inbox when it cannot be listed. */
export function LoadNotice({ loadError, onRetryPress }: { loadError: LoadError; onRetryPress: () => void }) {
  const { content, getIconNode, metrics, navigationHandler } = useMessageCenterContext('summary');
  // The error's kind is also the key of its texts, so each kind needs an entry in the content. The
  // link text is split off because it titles a button, and the rest is spread into the empty
  // state.
  const { link, ...texts } = content[loadError];

  function onContactUsPress() {
    metrics.trackAction(MESSAGE_CENTER_TAGS.ACTIONS.MESSAGE_SUMMARY_ERROR);
    navigationHandler.linkTo({ action: AppUrl.CONTACT_US });
  }

  return (
    <ScrollView>
      {loadError === 'errorSummaryFail' ? (
        <EmptyState {...texts} illustration={<FailureIllustration />}>
          <Button onPress={onRetryPress} title={content.tryAgain} />
          <Button inverted onPress={onContactUsPress} title={link} />
        </EmptyState>
      ) : (
        <EmptyState {...texts} illustration={<Illustration icon={getIconNode(Icon.URGENT_MESSAGE)} />}>
          <Button onPress={() => navigationHandler.linkTo({ action: AppUrl.PROFILE })} title={link} />
        </EmptyState>
      )}
    </ScrollView>
  );
}
