/*
 * Lists links to the news categories below a heading. Two fixed entries come first, then those of
 * the service, and the dental one last if its feature is on. The loading sits in a component of
 * its own, so that the error boundary can catch its failure while the heading stays.
 */
import { View } from 'react-native';

import { Engagement } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { NavigationLink, Text } from '@ui';

import { MyHealthDashboardFeatures, Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

const { TopicCategory, TopicPseudoCategory } = Engagement;

function Categories() {
  const { content, engagementContentService, features, navigation } =
    useMyHealthDashboardContext('healthNewsExploreCategories');
  const [reader] = useAsyncResource(engagementContentService.getHealthNewsCategories);
  const categories: { id: string; name?: string }[] = [
    { id: TopicCategory.NEW },
    { id: TopicPseudoCategory.TRENDING },
    ...reader().categories,
    ...(features.isEnabled(MyHealthDashboardFeatures.DENTAL_HEALTH_NEWS) ? [{ id: TopicPseudoCategory.DENTAL }] : []),
  ];

  // The content's name for an id goes first, then the service's, then the id itself, so an entry
  // without a name still gets a label.
  return categories.map(({ id, name = id }) => (
    <NavigationLink
      key={id}
      label={content.categoryName[id] ?? name}
      onPress={() => navigation.push(Screen.HEALTH_NEWS_CATEGORY, { id })}
    />
  ));
}

export function HealthNewsExploreCategories() {
  const { content, styles, theme } = useMyHealthDashboardContext('healthNewsExploreCategories');
  return (
    <View style={styles.container}>
      <Text h3 role="heading" style={styles.header}>
        {content.header}
      </Text>
      <theme.errorBoundary.inline expectedHeight={240}>
        <Categories />
      </theme.errorBoundary.inline>
    </View>
  );
}
