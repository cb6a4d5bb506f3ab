/*
 * Draws one program in the result list and opens its details when pressed. The program travels to
 * the detail screen through the shared state, not through navigation parameters.
 */
import { View } from 'react-native';

import { capitalize } from '@core/format';
import { Icon } from '@core/models';
import { Text, Touchable } from '@ui';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import { COMMUNITY_RESOURCES_TAGS, type CommunityProgram, Screen } from '../../contract';

export function SearchResultItem({ program }: { program: CommunityProgram }) {
  const { content, getIcon, metrics, navigation, setState, styles } =
    useCommunityResourcesContext('localResourcesSearchResult');
  // The distance shown is that of the first office, which is also the one the detail screen starts
  // with. A program without offices gives undefined here and shows no distance.
  const [office] = program.offices;
  // Just the first tag is shown; with an empty list there is none and the line is left out.
  const [serviceTag] = program.serviceTags;

  function onPress() {
    // Must come before the navigation, since the detail screen throws if it finds no selected
    // program.
    setState({ selectedProgram: program });
    metrics.trackAction(COMMUNITY_RESOURCES_TAGS.ACTIONS.RESULTS_SELECT_RESOURCE_LINK);
    navigation.navigate(Screen.RESOURCE_DETAIL);
  }

  // The whole card is one link, so a press anywhere on it leads to the details. The description is
  // cut after two lines to keep cards at a similar height.
  return (
    <Touchable onPress={onPress} role="link" style={styles.item} testID="communityResources.result">
      <View style={styles.titleRow}>
        <Text h4 style={styles.title}>
          {program.name}
        </Text>
        {office?.distance && <Text caption style={styles.caption}>{`${office.distance} ${content.miles}`}</Text>}
      </View>
      <View style={styles.itemRow}>
        <View style={styles.itemText}>
          <Text bold caption>
            {program.providerName}
          </Text>
          <Text caption numberOfLines={2} style={styles.caption}>
            {program.description}
          </Text>
        </View>
        {getIcon(Icon.ANGLE_RIGHT, { style: styles.chevron })}
      </View>
      {serviceTag ? (
        <Text bold caption style={styles.categoryTextColor}>
          {capitalize(serviceTag)}
        </Text>
      ) : null}
    </Touchable>
  );
}
