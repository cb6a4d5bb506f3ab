import { useState } from 'react';

import { useAction } from '@core/hooks';
import type { CareTeamMember } from '@sdks/careteam/contract';

import { useCareTeam } from '../../hooks/useCareTeam';
import { useProviderFinderContext } from '../../ProviderFinderContext';

export function useCareTeamList() {
  const context = useProviderFinderContext('careTeamList');
  const { careTeamService, logger, state } = context;
  const { careTeam = [], pcp } = useCareTeam();
  const [removed, setRemoved] = useState<CareTeamMember>();
  const [renamed, setRenamed] = useState<CareTeamMember>();

  const removal = useAction(
    (providerId: string) => careTeamService.removeCareTeamProvider({ mbrUid: state.selectedMemberUid, providerId }),
    (error) => logger.warn('Could not remove a provider from the care team', { error }),
  );

  return {
    ...context,
    added: careTeam.filter(({ type }) => type === 'provider'),
    advocates: careTeam.filter(({ type }) => type !== 'provider'),
    isReadOnly: Boolean(state.memberContext.emulation),
    async onRemove() {
      if (removed?.providerId) await removal.run(removed.providerId);
      setRemoved(undefined);
    },
    pcps: pcp?.providers ?? [],
    removal,
    removed,
    renamed,
    setRemoved,
    setRenamed,
  };
}
