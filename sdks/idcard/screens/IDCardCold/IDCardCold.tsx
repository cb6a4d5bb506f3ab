/*
 * Shows the selected user's saved cards, with a switch when there are several users and a banner
 * that leads to the login. `useIdCardCold` supplies the data and handlers. `modalState` holds the
 * image shown full screen: a press on a card sets it, closing empties it, and an empty string
 * keeps the full-screen view hidden.
 */
import { EmptyState, ScreenLoading, withPageAlert } from '@ui';

import { CardIndication } from '../../components/CardIndication';
import { DownloadIDCard } from '../../components/DownloadIDCard/DownloadIDCard';
import { IDCardSwiper } from '../../components/IDCardSwiper';
import { Page } from '../../components/Page';
import { UserToggle } from '../../components/UserToggle';
import { ZoomableIdCard } from '../../components/ZoomableIdCard';
import { SignInBanner } from './SignInBanner';
import { useIdCardCold } from './useIdCardCold';

export const IDCardCold = withPageAlert(function SavedCards() {
  const { content, idCards, isLoading, modalState, multipleUsersEnabled, onFullScreenIconClose, setModalState, users } =
    useIdCardCold();
  // Without this, a list that is still loading could pass for an empty one and show the empty
  // state.
  if (isLoading) return <ScreenLoading />;

  return (
    <Page>
      {multipleUsersEnabled && <UserToggle users={users} />}
      {idCards.length === 0 ? (
        <EmptyState body={content.emptyBody} title={content.emptyTitle} />
      ) : (
        <>
          <CardIndication>
            <DownloadIDCard variant="button" />
          </CardIndication>
          <IDCardSwiper idCards={idCards} onPressIdCard={setModalState} />
        </>
      )}
      <ZoomableIdCard isVisible={modalState !== ''} onIconPress={onFullScreenIconClose} uri={modalState} />
      <SignInBanner />
    </Page>
  );
});
