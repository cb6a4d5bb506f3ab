/*
 * Shows the introduction to the service centers and a link for each borough in the content. The
 * screen reports its view to metrics once it has mounted, and a press on a link opens the borough
 * screen and records the selection.
 */
import { useEffect } from 'react';

import { Icon } from '@core/models';
import { Illustration, NavigationLink, ScrollView, Text } from '@ui';

import { QUILLON_SERVICE_CENTERS_TAGS as TAGS, Screen } from '../../contract';
import { useQuillonServiceCentersContext } from '../../QuillonServiceCentersContext';

export function QuillonServiceCentersLanding() {
  const { content, getIconNode, metrics, navigation, styles: sheets } = useQuillonServiceCentersContext();
  const styles = sheets.quillonServiceCentersLanding;
  // Runs again only if the metrics object changes, so ordinary rerenders do not count as further
  // views.
  useEffect(() => metrics.trackState(TAGS.STATES.QUILLON_SERVICE_CENTERS), [metrics]);

  // Receives the title from the content unchanged, because the borough screen looks its centers up
  // by that exact text.
  function onBoroughPress(borough: string) {
    navigation.push(Screen.QUILLON_BOROUGH, { borough });
    metrics.trackAction(TAGS.ACTIONS.QUILLON_SERVICE_CENTERS_SELECT_BOROUGH);
  }

  return (
    <ScrollView>
      <Illustration icon={getIconNode(Icon.MARKER)} style={styles.illustration} />
      <Text h1 role="heading">
        {content.landing.subTitle}
      </Text>
      <Text style={styles.body}>{content.landing.body}</Text>
      {content.serviceCenters.map(({ title }) => (
        <NavigationLink
          key={title}
          label={title}
          onPress={() => onBoroughPress(title)}
          testID={`quillonServiceCenters.landing.${title}`}
        />
      ))}
    </ScrollView>
  );
}
