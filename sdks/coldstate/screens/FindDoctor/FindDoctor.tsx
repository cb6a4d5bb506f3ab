/*
 * Shows the plans listed in the content as links, each opening that plan's `url` through
 * `handleLinkNavigation`.
 */
import { View } from 'react-native';

import { handleLinkNavigation } from '@core/device';
import { NavigationLink, ScrollView, Text } from '@ui';

import { useColdStateContextOnly } from '../../ColdStateContext';

/**
 * `url` is the list key, so two plans must not share an address. With no plans, only the heading
 * and description remain.
 */
export function FindDoctor() {
  const { content, styles } = useColdStateContextOnly();
  const { description, heading, plans } = content.findDoctor;
  return (
    <ScrollView styles={{ contentContainer: styles.supportPage.column }}>
      <Text h1 role="heading">
        {heading}
      </Text>
      <Text>{description}</Text>
      <View>
        {plans.map(({ title, url }) => (
          <NavigationLink
            key={url}
            external
            label={title}
            onPress={() => handleLinkNavigation(url)}
            testID={`coldstate.findDoctor.${title}`}
          />
        ))}
      </View>
    </ScrollView>
  );
}
