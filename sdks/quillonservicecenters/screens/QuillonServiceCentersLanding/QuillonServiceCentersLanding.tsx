/*
 * Renders the landing screen with its illustration, heading, introduction and one link per
 * borough. Content, styles and the press handler come from useQuillonServiceCentersLanding, and
 * the title of the pressed borough is passed back to it. The title is also the link's React key,
 * so no two boroughs may share one.
 */
import { Icon } from '@core/models';
import { Illustration, NavigationLink, ScrollView, Text } from '@ui';

import { useQuillonServiceCentersLanding } from './useQuillonServiceCentersLanding';

export function QuillonServiceCentersLanding() {
  const { content, getIconNode, onBoroughPress, styles } = useQuillonServiceCentersLanding();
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
