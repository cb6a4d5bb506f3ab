/*
 * Draws the button that starts a change of primary doctor and the drawer that says what stands in
 * the way. Pressing runs the check in `useAssignPcpModal`, which either navigates on without the
 * drawer or fills and opens it. A link inside the message leads to a search for other doctors.
 */
import { Button, ContentRenderer, Drawer } from '@ui';

import type { ProviderDetails } from '../../services/types';
import { useAssignPcpModal } from './useAssignPcpModal';

/** Starts a change of primary doctor, unless something stands against it. */
export function AssignPcpModal({ provider }: { provider: ProviderDetails }) {
  const assignment = useAssignPcpModal({ provider });
  const { content, drawerContent, hideDrawer, styles, testId } = assignment;
  // Handed to the drawer only with `showContinueOption`, so a message that rules the change out
  // offers no way on, while a mere warning does.
  const next = { onPress: assignment.navigateToAssignPcpView, testID: testId`continue`, title: content.continue };

  return (
    <>
      <Button
        inverted
        loading={assignment.isLoading}
        onPress={assignment.performPreCheckAssignPCP}
        small
        styles={{ container: styles.multipleButtons }}
        testID={testId`assignAsPCP`}
        title={content.assignPCP}
      />
      <Drawer
        buttons={drawerContent?.showContinueOption ? [next] : undefined}
        onRequestClose={hideDrawer}
        title={drawerContent?.drawerTitle}
        visible={assignment.visible}
      >
        {drawerContent && (
          <ContentRenderer
            content={drawerContent.drawerMessage}
            linkAction={assignment.navigateToSearchResultScreen}
            noScrollView
            styles={styles.contentRenderer}
          />
        )}
      </Drawer>
    </>
  );
}
