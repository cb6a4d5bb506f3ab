/*
 * Lays out the rows that `useProviderMoreDetails` has chosen, with a title, texts and perhaps a
 * link in each. Which rows appear, and what they say, is settled in that hook.
 */
import { View } from 'react-native';

import { ExternalLink, Link, Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProviderLocationsInfo } from '../ProviderDetails/useProviderLocationsInfo';
import { type MoreDetailsRow, useProviderMoreDetails } from './useProviderMoreDetails';

function ProviderMoreDetailsItem({ link, name, texts, title }: MoreDetailsRow) {
  const { styles, testId } = useProviderFinderContext('providerMoreDetailsItem');
  // A row without a link gets `Link` here too, but nothing is drawn with it, as the block below
  // tests `link` again.
  const RowLink = link?.isExternal ? ExternalLink : Link;
  // The accessibility label puts the title before the link's text, since several rows share the
  // same text and would sound alike.
  return (
    <View style={[styles.container, link && styles.linked]} testID={testId(name)}>
      <Text h5 role="heading" style={styles.title}>
        {title}
      </Text>
      {texts.map((text) => (
        <Text key={text}>{text}</Text>
      ))}
      {link && (
        <RowLink
          accessibilityLabel={`${title}: ${link.label}`}
          label={link.label}
          onPress={link.onPress}
          small
          styles={styles.viewAllLink}
          testID={testId(`${name}.link`)}
        />
      )}
    </View>
  );
}

/** The further facts about a provider. */
export function ProviderMoreDetails({ locations }: { locations: ProviderLocationsInfo }) {
  const { rows, styles } = useProviderMoreDetails({ locations });
  return (
    <View style={styles.container}>
      {rows.map((row) => (
        <ProviderMoreDetailsItem key={row.name} {...row} />
      ))}
    </View>
  );
}
