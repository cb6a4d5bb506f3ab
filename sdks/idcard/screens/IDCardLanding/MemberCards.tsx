/*
 * Lays out the landing page once the cards are loaded. Data and permissions come from useIdCard,
 * and the drawer for unavailable cards gets its state from useIdCardUnavailableModal. A press in
 * the swiper sets the image that ZoomableIdCard shows, and closing the zoom clears it.
 */
import { EmptyState, GoDigitalCard, ScrollViewContentNoPadding, Text } from '@ui';

import { CardIndication } from '../../components/CardIndication';
import { DownloadIDCard } from '../../components/DownloadIDCard/DownloadIDCard';
import { IdCardErrorBanner } from '../../components/IdCardErrorBanner';
import { IDCardSwiper } from '../../components/IDCardSwiper';
import { Page } from '../../components/Page';
import { UserToggle } from '../../components/UserToggle';
import { ZoomableIdCard } from '../../components/ZoomableIdCard';
import { IDCardFeatures } from '../../contract';
import { BiometricAvailabityAlert } from './BiometricAvailabityAlert';
import { FloatingActionButtons } from './FloatingActionButtons';
import { IdCardUnavailableModal } from './IdCardUnavailableModal';
import { JaaCheck } from './JaaCheck';
import { LevelOfIdCardAlert } from './LevelOfIdCardAlert';
import { NewIdCardsAlert } from './NewIdCardsAlert';
import { OstrelHealthBanner } from './OstrelHealthBanner';
import { useIdCard } from './useIdCard';
import { useIdCardUnavailableModal } from './useIdCardUnavailableModal';
import { WalletButtons } from './WalletButtons';

export function MemberCards() {
  const {
    canKeepCards,
    content,
    features,
    fullScreenImage,
    hasCard,
    idCards,
    onGoDigitalPress,
    setFullScreenImage,
    styles,
    users,
  } = useIdCard();
  // Called here rather than in the drawer because one submission feeds two places: the error
  // banner at the top of the page and the drawer at the bottom.
  const unavailableCard = useIdCardUnavailableModal();

  const { dismissError, isUnsettled, showErrorBanner } = unavailableCard;
  const alerts = showErrorBanner && <IdCardErrorBanner isUnsettled={isUnsettled} onDismiss={dismissError} />;

  // Nesting decides what disappears together. JaaCheck can replace the swiper, the actions and the
  // wallet buttons with one notice, while the user toggle stays outside so that a member without a
  // card can still switch to another user. Download and wallet both hang on canKeepCards, since
  // each would leave a copy on the phone. The drawer sits outside the card branch and stays
  // mounted whichever branch is drawn.
  return (
    <Page alerts={alerts}>
      {/* These scroll away: at large text they would leave no room for the card. */}
      <ScrollViewContentNoPadding noExtraPadding top>
        <NewIdCardsAlert />
        <LevelOfIdCardAlert />
      </ScrollViewContentNoPadding>
      <UserToggle users={users} />
      {hasCard ? (
        <JaaCheck>
          <BiometricAvailabityAlert />
          <CardIndication>
            {canKeepCards && features.isEnabled(IDCardFeatures.DOWNLOAD_ID_CARD) && <DownloadIDCard />}
          </CardIndication>
          <IDCardSwiper idCards={idCards} onPressIdCard={setFullScreenImage} />
          <FloatingActionButtons />
          {canKeepCards && <WalletButtons />}
          {onGoDigitalPress && <GoDigitalCard {...content.goDigital} onPress={onGoDigitalPress} />}
          {features.isEnabled(IDCardFeatures.DIGITAL_ID_CARD_DISCLAIMER) && (
            <Text caption style={styles.muted}>
              {content.disclaimer}
            </Text>
          )}
        </JaaCheck>
      ) : (
        <EmptyState {...content.noCards} />
      )}
      {features.isEnabled(IDCardFeatures.OSTREL_STANDALONE) && <OstrelHealthBanner />}
      <ZoomableIdCard
        isVisible={fullScreenImage !== ''}
        onIconPress={() => setFullScreenImage('')}
        uri={fullScreenImage}
      />
      <IdCardUnavailableModal {...unavailableCard} />
    </Page>
  );
}
