/*
 * Gathers what the care team list shows and does: the members split by kind, the providers being
 * removed or renamed, and the removal itself. Choosing a provider for removal only stores it; the
 * request goes out when the removal is confirmed.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { useAction } from '@core/hooks';
import type { CareTeamMember } from '@sdks/careteam/contract';
import { useAccessibility, useFocusAfterRemoval } from '@ui';

import { useCareTeam } from '../../hooks/useCareTeam';
import { useProviderFinderContext } from '../../ProviderFinderContext';

export function useCareTeamList(editMode: boolean) {
  const context = useProviderFinderContext('careTeamList');
  const { careTeamService, logger, state } = context;
  const { careTeam = [], pcp } = useCareTeam();
  const [removed, setRemoved] = useState<CareTeamMember>();
  const [renamed, setRenamed] = useState<CareTeamMember>();

  const removal = useAction(
    (providerId: string) => careTeamService.removeCareTeamProvider({ mbrUid: state.selectedMemberUid, providerId }),
    (error) => logger.warn('Could not remove a provider from the care team', { error }),
  );

  // Entries of type 'provider' land here and all others among the advocates, so no member is in
  // both lists.
  const added = careTeam.filter(({ type }) => type === 'provider');
  // The list that is being changed lies over another one.
  const { emptyRef, listRef } = useFocusAfterRemoval(editMode ? added.length : 0);
  // With no added provider there is no list to lead to, so the start is the empty state.
  const startRef = added.length > 0 ? listRef : emptyRef;
  const { setAccessibilityFocus } = useAccessibility();
  const leadToStart = useEffectEvent(() => setAccessibilityFocus(startRef));
  // Runs on mount and when editMode changes. The effect event reads the latest startRef without
  // being a dependency, so a removal does not trigger this move.
  useEffect(() => (editMode ? leadToStart().cancel : undefined), [editMode]);

  return {
    ...context,
    added,
    advocates: careTeam.filter(({ type }) => type !== 'provider'),
    isReadOnly: Boolean(state.memberContext.emulation),
    onRemovalClose() {
      setRemoved(undefined);
      removal.dismissError();
    },
    async onRemove() {
      // The choice is cleared only after a truthy result; otherwise it stays for another try.
      if (removed?.providerId && (await removal.run(removed.providerId))) setRemoved(undefined);
    },
    pcps: pcp?.providers ?? [],
    removal,
    removed,
    renamed,
    setRemoved,
    setRenamed,
    startRef,
  };
}
