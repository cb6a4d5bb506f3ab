/*
 * Draws the care team's landing screen: the primary doctor, then the coordinators, then a button
 * to search for a doctor. The hook beside it supplies data, texts and handlers, and this component
 * decides which sections appear. A press on a card goes back to the hook, which records it and
 * navigates.
 */
import { View } from 'react-native';

import { getFullName } from '@core/format';
import { Icon } from '@core/models';
import { Button, CTACard, EmptyState, ScrollView, Text } from '@ui';

import { useCareTeamContextOnly } from '../../CareTeamContext';
import { useCareTeamLanding } from './useCareTeamLanding';

export function CareTeamLanding() {
  const { getIconNode } = useCareTeamContextOnly();
  const {
    careTeamCoordinators,
    content,
    onCareCoordinatorPress,
    onPrimaryCareProviderPress,
    onSearchPress,
    primaryCareProvider,
    styles,
  } = useCareTeamLanding();
  // Decides about the heading as well as the cards, so an empty list leaves no bare heading
  // behind. The empty state needs the doctor to be missing too.
  const hasCoordinators = careTeamCoordinators.length > 0;

  // A coordinator's card hands back its index, not the person, so the cards must keep the order of
  // the hook's list; sorting or filtering it here would open somebody else. The hook passes a
  // doctor only with a non-empty name, so `?? ''` is there for the type. The search button is
  // shown in every case, inverted once there is a doctor.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {!primaryCareProvider && !hasCoordinators && <EmptyState body={content.emptyBody} title={content.emptyTitle} />}
      {primaryCareProvider && (
        <View style={styles.section}>
          <View style={styles.header}>
            <Text h3 role="heading">
              {content.primaryDoctor}
            </Text>
          </View>
          <CTACard
            icon={getIconNode(Icon.STETHOSCOPE)}
            onPress={onPrimaryCareProviderPress}
            subtitle={primaryCareProvider.specialty}
            testID="careTeam.landing.primaryDoctor"
            title={primaryCareProvider.name ?? ''}
          />
        </View>
      )}
      {hasCoordinators && (
        <View style={styles.section}>
          <View style={styles.header}>
            <Text h3 role="heading">
              {content.coordinators}
            </Text>
            <Text bodySmall style={styles.description}>
              {content.coordinatorsDescription}
            </Text>
          </View>
          {careTeamCoordinators.map(({ coordinator, isPrimary }, index) => (
            <CTACard
              // Two coordinators can share a name.
              key={index}
              icon={getIconNode(Icon.USER_MALE_CIRCLE)}
              onPress={() => onCareCoordinatorPress(index)}
              subtitle={isPrimary ? content.mainCoordinator : content.otherCoordinator}
              testID="careTeam.landing.coordinator"
              title={getFullName(coordinator)}
            />
          ))}
        </View>
      )}
      <Button
        inverted={Boolean(primaryCareProvider)}
        onPress={onSearchPress}
        testID="careTeam.landing.searchDoctor"
        title={content.searchDoctor}
      />
    </ScrollView>
  );
}
