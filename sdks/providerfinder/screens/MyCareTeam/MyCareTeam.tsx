/*
 * Lays out the care team screen: a header to change member or plan, an introduction with two
 * links, the list itself, and the drawers that open over them. State and handlers come from one
 * hook, and each drawer is driven by a flag and a callback from it. Pressing a member of the team
 * selects a provider, whose details the surrounding overlay then shows. Pressing edit sets a flag
 * that lays the editor over the screen.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Coverable } from '@platform/coverable';
import { Link, ScrollView, ScrollViewContentNoPadding, Text } from '@ui';

import { CareTeamHeader } from '../../components/CareTeam/CareTeamHeader';
import { CareTeamList } from '../../components/CareTeam/CareTeamList';
import { PcpInfoDrawer } from '../../components/CareTeam/PcpInfoDrawer';
import { ChangeMemberDrawer } from '../../components/ChangeMemberDrawer/ChangeMemberDrawer';
import { MemberNotInPlanDrawer } from '../../components/MemberNotInPlanDrawer/MemberNotInPlanDrawer';
import { PlanSelection } from '../../components/PlanSelection/PlanSelection';
import { ProviderDetailsOverlay } from '../../components/ProviderDetails/ProviderDetailsOverlay';
import { providerOfCareTeam } from '../../utils/listedProvider';
import { EditCareTeam } from './EditCareTeam';
import { useMyCareTeam } from './useMyCareTeam';

export function MyCareTeam() {
  // Kept whole as well as taken apart below, since many of its members are passed straight on to a
  // single child.
  const team = useMyCareTeam();
  // `isEditing` works in three places at once: it marks the screen as covered, mounts the editor
  // on top, and takes the ref off the edit link. The editor is mounted only while the flag is set,
  // so its header changes begin and end with it.
  const { content, getIconNode, isEditing, selectedProvider, setEditing, setShowInfo, styles, testId, theme } = team;

  // The list sits in an error boundary keyed by `careTeamKey`: a new key mounts both afresh, which
  // also clears an error caught for the former team. The plan can be changed from the header only
  // if one is selected; otherwise the header gets no handler for it. The two member drawers lead
  // to the same plan selection. The details are undefined until a provider is selected.
  return (
    <ProviderDetailsOverlay
      details={selectedProvider && { provider: providerOfCareTeam(selectedProvider) }}
      onDismiss={team.onProviderCardDismiss}
    >
      <Coverable covered={isEditing} style={styles.screen}>
        <CareTeamHeader
          members={team.members}
          onChangeMemberPress={team.onChangeMemberDrawerToggle}
          onChangePlanPress={team.hasPlan ? team.onPlanSelectionToggle : undefined}
          onMemberChange={team.onUserChange}
          selectedMemberUid={team.selectedMemberUid}
          selectedPlanName={team.selectedPlanName}
        />
        <ScrollView contentContainerStyle={styles.content}>
          <ScrollViewContentNoPadding noExtraPadding top>
            <View style={styles.infoSection}>
              <Text>{formatLabel(content.description, { name: team.memberName })}</Text>
              <Link
                icon={getIconNode(Icon.INFO)}
                label={content.whyPcp}
                onPress={() => setShowInfo(true)}
                role="button"
                styles={{ container: styles.link }}
                testID={testId`whyPcp`}
              />
              <Link
                icon={getIconNode(Icon.EDIT)}
                label={content.edit}
                onPress={() => setEditing(true)}
                ref={isEditing ? undefined : team.placeRef}
                role="button"
                styles={{ container: styles.link }}
                testID={testId`edit`}
              />
            </View>
          </ScrollViewContentNoPadding>
          <theme.errorBoundary.inline key={team.careTeamKey}>
            <CareTeamList onCareTeamMemberPress={team.onProviderPress} />
          </theme.errorBoundary.inline>
        </ScrollView>
      </Coverable>
      {isEditing && (
        <View style={styles.editCareteamOverlay}>
          <EditCareTeam onClosePress={() => setEditing(false)} />
        </View>
      )}
      {team.pressGuard}
      <PcpInfoDrawer onDismiss={() => setShowInfo(false)} showInfo={team.showInfo} />
      <ChangeMemberDrawer
        initialMemberSelection={team.initialMemberSelection}
        onChangePlanPress={team.onPlanSelectionToggle}
        onRequestClose={team.onChangeMemberDrawerToggle}
        visible={team.showChangeMemberDrawer}
      />
      <MemberNotInPlanDrawer
        onChangePlanPress={team.onPlanSelectionToggle}
        onRequestClose={team.onMemberNotInPlanDrawerToggle}
        visible={team.showMemberNotInPlanDrawer}
      />
      <PlanSelection onDismiss={team.onPlanSelectionToggle} visible={team.showPlanSelection} />
    </ProviderDetailsOverlay>
  );
}
