import { useState } from 'react';

import { useRequiredContext } from '@core/hooks';
import { useAsyncResource } from '@core/sdk';
import { InterestsIntroCard } from '@sdks/engagement';
import { MyHealthDashboardContext, UpdateInterestsDrawer } from '@sdks/myhealthdashboard';

/** Invites the member to name their interests, until they have. The news screens can change them later. */
export function Interests() {
  const { interestsService } = useRequiredContext(
    MyHealthDashboardContext,
    'The interests require MyHealthDashboardContext',
  );
  const [readInterests] = useAsyncResource(interestsService.getInterests);
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  return (
    <>
      {readInterests().hasAnswered ? null : <InterestsIntroCard onAction={() => setIsOpen(true)} />}
      <UpdateInterestsDrawer onRequestClose={close} onSaved={close} visible={isOpen} />
    </>
  );
}
