import { LevelTwoModal } from '@ui';

import { type FirstVisitDrawerProps, useFirstVisitDrawer } from './useFirstVisitDrawer';
import { WelcomeDrawer, WelcomeDrawerContent } from './WelcomeDrawer';

/** Welcomes an account once: first with its doses, if it has any, then with an invitation to add photos. */
export function FirstVisitDrawer(props: FirstVisitDrawerProps) {
  const { addPhotos, close, doses, isVisible, notNow, title } = useFirstVisitDrawer(props);

  const details = { render: () => <WelcomeDrawerContent doses={doses} />, title };
  const photos = { render: () => <WelcomeDrawer onAddPhotosPress={addPhotos} onNotNowPress={notNow} />, title };
  return (
    <LevelTwoModal
      levels={doses.length > 0 ? [details, photos] : [photos]}
      onRequestClose={close}
      showFullScreen
      visible={isVisible}
    />
  );
}
