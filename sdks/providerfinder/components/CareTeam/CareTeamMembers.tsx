/*
 * Draws the landing's care team block: a title with the member's name, the people or an info card,
 * and a button to the full list. useCareTeamMembers decides who is shown, and this component keeps
 * only whether the PCP drawer is open.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import type { CareTeamMember } from '@sdks/careteam/contract';
import { Button, Card, Link, Text } from '@ui';

import { useCareTeamMembers } from '../../hooks/useCareTeamMembers';
import { Screen } from '../../navigation/routes';
import { CareTeamEntries } from './CareTeamEntries';
import { PcpInfoDrawer } from './PcpInfoDrawer';

/** The landing's short view of a care team. */
export function CareTeamMembers({ onProviderPress }: { onProviderPress: (provider: CareTeamMember) => void }) {
  // The entries are passed on without isPcp or a footer, so doctors carry no tag here and nobody
  // can be renamed or removed.
  const team = useCareTeamMembers();
  // pcpEligible is checked apart from the list, so the link to the drawer can stand under the
  // people as well as under the info card.
  const { careTeamMembers, content, getIcon, memberName, navigation, pcpEligible, styles, testId } = team;
  // The drawer stays mounted and is shown by this flag. It calls onDismiss before starting a
  // search too, so it is closed when the member comes back.
  const [showInfo, setShowInfo] = useState(false);

  return (
    <View style={styles.container}>
      <Text h5 role="heading" style={styles.title}>
        {formatLabel(content.title, { name: memberName })}
      </Text>
      {careTeamMembers.length > 0 ? (
        <CareTeamEntries entries={careTeamMembers} onProviderPress={onProviderPress} />
      ) : (
        <Card flat styles={{ container: styles.infoCardContainer }}>
          {getIcon(Icon.MENU_CARE_TEAM, { style: styles.infoCardIcon })}
          <Text style={styles.infoCardDescription}>{content.infoCardDescription}</Text>
        </Card>
      )}
      {pcpEligible && (
        <Link
          label={content.moreInfo}
          onPress={() => setShowInfo(true)}
          role="button"
          styles={{ container: styles.moreInfoLink }}
          testID={testId`moreInfo`}
        />
      )}
      <Button
        inverted
        onPress={() => navigation.navigate(Screen.MY_CARETEAM)}
        styles={{ container: styles.viewCareTeamButton }}
        testID={testId`viewAll`}
        title={content.viewCareTeam}
      />
      <PcpInfoDrawer onDismiss={() => setShowInfo(false)} showInfo={showInfo} />
    </View>
  );
}
