/*
 * Lets the member change their interests in a drawer. HealthInterests reports the choice, the save
 * button sends it to the service, and a successful save tells the parent before asking it to close
 * the drawer.
 */
import { useState } from 'react';

import { showErrorModal } from '@core/events';
import { useAction } from '@core/hooks';
import { consoleLog } from '@core/utils';
import { Drawer } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { Interest } from '../../services/news/types';
import { HealthInterests } from './HealthInterests';

interface UpdateInterestsDrawerProps {
  onRequestClose: () => void;
  onSaved: () => void;
  visible: boolean;
}

export function UpdateInterestsDrawer({ onRequestClose, onSaved, visible }: UpdateInterestsDrawerProps) {
  const { content, interestsService, state, testId, theme } = useMyHealthDashboardContext('updateInterestsDrawer');
  // Undefined until HealthInterests reports a choice, and again once the drawer has hidden.
  // Pressing save does nothing in that state.
  const [interests, setInterests] = useState<Interest[]>();

  const save = useAction(
    async (chosen: Interest[]) => {
      // Has to be awaited before the callbacks: when the update fails, neither of them runs, so
      // the drawer is not asked to close and the choice is still there for another attempt.
      await interestsService.updateInterests({ hasAnswered: true, interests: chosen });
      onSaved();
      onRequestClose();
    },
    (error) => {
      consoleLog.warn('Failed to save the interests', error);
      showErrorModal();
    },
  );

  return (
    <Drawer
      buttons={[
        {
          disabled: state.memberContext.emulation !== undefined,
          loading: save.loading,
          onPress: () => interests && void save.run(interests),
          testID: testId('save'),
          title: content.save,
        },
      ]}
      onHide={() => setInterests(undefined)}
      onRequestClose={onRequestClose}
      title={content.title}
      visible={visible}
    >
      <theme.errorBoundary.screen>
        <HealthInterests onInterestsChange={setInterests} />
      </theme.errorBoundary.screen>
    </Drawer>
  );
}
