/*
 * Shows the first program card, a link to the full list when there are more, and the drawer for an
 * onsite clinic. `Programs` decides whether and for whom to draw, and `FirstProgram` reads the
 * cards and holds the opened clinic. The key joins member, plan and location name, so a change in
 * one of them mounts `FirstProgram` afresh and drops a clinic left open.
 */
import { View } from 'react-native';

import { ArrowLink, InlineBoundary, Text } from '@ui';

import { useHasScreen } from '../../hooks/useHasScreen';
import { useIsPlaceAwaited } from '../../hooks/useIsPlaceAwaited';
import { Screen } from '../../navigation/routes';
import { useProviderFinderContext, useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { OnsiteClinicsProgramDrawer } from './OnsiteClinicsProgramDrawer';
import { ProgramLink } from './ProgramLink';
import { useProgramCards } from './useProgramCards';

function FirstProgram() {
  const { content, navigation, styles, testId } = useProviderFinderContext('programs');
  const { onOnsiteClinicCardPress, onOnsiteClinicDrawerClose, onsiteClinicProgram, programCards } = useProgramCards();
  const hasScreen = useHasScreen();
  // Clinics lead the list, so another kind of program comes first only when there is no clinic.
  // With one card `others` is empty and the link to all programs stays away.
  const [first, ...others] = programCards;
  if (!first) return null;

  return (
    <View style={styles.container}>
      <View style={styles.header}>
        <Text h4 role="heading">
          {content.title}
        </Text>
        {others.length > 0 && hasScreen(Screen.VIEW_ALL_PROGRAMS) && (
          <ArrowLink
            label={content.viewAll}
            onPress={() => navigation.navigate(Screen.VIEW_ALL_PROGRAMS)}
            testID={testId`viewAll`}
          />
        )}
      </View>
      <ProgramLink card={first} onOnsiteClinicCardPress={onOnsiteClinicCardPress} testID={testId`first`} />
      <OnsiteClinicsProgramDrawer onRequestClose={onOnsiteClinicDrawerClose} program={onsiteClinicProgram} />
    </View>
  );
}

/** The nearest of the programs that the plan comes with, and the way to the others. */
export function Programs() {
  const { selectedLocation, selectedMemberUid, selectedPlan } = useProviderFinderContextOnly().state;
  // Leaves `FirstProgram` unmounted, so its request waits until the place is settled.
  if (useIsPlaceAwaited()) return null;
  return (
    <InlineBoundary key={[selectedMemberUid, selectedPlan, selectedLocation?.name].join()} expectedHeight={0}>
      <FirstProgram />
    </InlineBoundary>
  );
}
