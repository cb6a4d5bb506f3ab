/*
 * Draws a list of care team members, choosing a card by each one's type. Advocates and managers
 * get a card that opens a shared details drawer, and everyone else gets a CareTeamItem with
 * contact details and an optional footer.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import type { CareTeamMember } from '@sdks/careteam/contract';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { CareTeamAdvocates } from './CareTeamAdvocates';
import { CareTeamDetailsDrawer } from './CareTeamDetailsDrawer';
import { CareTeamItem } from './CareTeamItem';
import { CareTeamPhoneLink } from './CareTeamPhoneLink';

/**
 * A type not named here, such as coach, is drawn as a CareTeamItem.
 */
const ADVOCATES = ['advocate', 'manager'];

interface CareTeamEntriesProps {
  /**
   * Entries may share a name or lack a providerId, so the keys add the index to stay unique.
   */
  entries: readonly CareTeamMember[];
  isPcp?: boolean;
  /**
   * Reaches only entries of type provider that have a providerId; other CareTeamItem cards cannot
   * be pressed.
   */
  onProviderPress?: (provider: CareTeamMember) => void;
  /**
   * Not called for advocates and managers.
   */
  renderFooter?: (member: CareTeamMember) => ReactNode;
}

/** People of a care team, each drawn as what they are to the member. */
export function CareTeamEntries({ entries, isPcp, onProviderPress, renderFooter }: CareTeamEntriesProps) {
  const { styles } = useProviderFinderContextOnly();
  // Whoever is set here is shown in the one drawer below the list; undefined closes it.
  const [advocate, setAdvocate] = useState<CareTeamMember>();

  return (
    <View style={styles.careTeamList.entries}>
      {entries.map((member, index) =>
        ADVOCATES.includes(member.type) ? (
          <CareTeamAdvocates
            isManager={member.type === 'manager'}
            key={`${member.fullName}-${index}`}
            member={member}
            onMemberPress={setAdvocate}
          />
        ) : (
          <CareTeamItem
            isPcp={isPcp}
            key={`${member.providerId}-${index}`}
            member={member}
            onPress={
              onProviderPress && member.type === 'provider' && member.providerId
                ? () => onProviderPress(member)
                : undefined
            }
          >
            <CareTeamPhoneLink teamMember={member} />
            {renderFooter?.(member)}
          </CareTeamItem>
        ),
      )}
      <CareTeamDetailsDrawer member={advocate} onDismiss={() => setAdvocate(undefined)} />
    </View>
  );
}
