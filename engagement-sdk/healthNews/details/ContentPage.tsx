/*
 * Frames a news item with its picture, heading, body and bottom bands, while the calling screen
 * supplies the body as `children`. Nearly all data and handlers come in through `page`, the result
 * of `useNewsItem`; only the category text is read from the `healthNewsDetails` view model. An
 * error takes the place of the whole page, and a spinner stands in until there is an item. Whether
 * `onNextStepPress` is defined decides if the page belongs to an action plan, which brings both
 * the next step button and the ribbon on the picture.
 */
import { ComponentLoadingIndicator, H1, H6, ModalLoadingIndicator, VideoMask } from '@components';
import { type ReactNode, useEffect, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { ScrollView, type ScrollViewHandle } from '@ui';

import { ChallengeRewardDrawer } from '../../actionPlans/activity/ChallengeRewardDrawer';
import { FallbackPicture } from '../../actionPlans/activity/FallbackPicture';
import type { ContentImage } from '../../actionPlans/services/ActivityContentTransformer';
import { ScrollToTop } from '../../components/ScrollToTop';
import { useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { NewsError } from '../cards/NewsError';
import { BottomIconContainer, NextStepContainer } from './ContentIcons';
import { RibbonIcon } from './RibbonIcon';
import { StartChallengeModal } from './StartChallengeModal';
import type { useNewsItem } from './useNewsItem';

interface PictureProps {
  image?: ContentImage;
  /** Where the picture's own record names none. */
  imagePath: string;
  /** Absent where there is no video. */
  onPlay?: () => void;
  onPressRibbon?: () => void;
}

function Picture({ image, imagePath, onPlay, onPressRibbon }: PictureProps) {
  const styles = useStyles().contentDetails;
  // Taken from the picture's record, or else 16:9. The video mask gets its height from the same
  // ratio so that it covers the picture: a window 360 wide gives 360 / (16 / 9) = 202.5.
  const aspectRatio = image?.aspectRatio ?? 16 / 9;
  const { width } = useWindowDimensions();
  return (
    <View style={styles.picture}>
      <FallbackPicture style={{ ...styles.image, aspectRatio }} uri={image?.uri ?? imagePath} />
      {onPlay && <VideoMask height={width / aspectRatio} onPress={onPlay} />}
      {onPressRibbon ? (
        <View style={styles.iconPanelContainer}>
          <View style={styles.rightIconContainer}>
            <RibbonIcon onPress={onPressRibbon} />
          </View>
        </View>
      ) : null}
    </View>
  );
}

/** What the rewards of the plan look like is in the catalogue of the plans. */
function useRewardDrawer(isFromPlan: boolean) {
  const [activity, { data }] = useViewModel('actionPlanActivity');
  // The load runs only for a page from a plan whose data isn't there yet. The effect depends on
  // this flag and not on the data, so a load that brings nothing leaves the flag true and isn't
  // repeated by a mere render.
  const isMissing = isFromPlan && !data;
  useEffect(() => {
    if (isMissing) void activity.load();
  }, [activity, isMissing]);
  // Undefined means that no ribbon is drawn.
  return isFromPlan ? () => activity.setChallengeRewardPopup(true) : undefined;
}

interface ContentPageProps {
  children: ReactNode;
  onPlay?: () => void;
  /** What `useNewsItem` gives. */
  page: ReturnType<typeof useNewsItem>;
  testID: string;
}

/** The page of an article, a recipe or a video. */
export function ContentPage({ children, onPlay, page, testID }: ContentPageProps) {
  const { error, icons, isMovingOn, item, load, onNextStepPress, question } = page;
  // Comes from the shared view model and not from `page`, so it is whatever that model holds at
  // the moment.
  const [, { categoryText }] = useViewModel('healthNewsDetails');
  const onPressRibbon = useRewardDrawer(onNextStepPress !== undefined);
  const styles = useStyles().contentDetails;
  const scrollView = useRef<ScrollViewHandle>(null);

  // Tested before the item, so a failure shows even if an item is present. Both early returns have
  // to stay below the hooks, which must run in the same order at each render.
  if (error) {
    return (
      <View style={styles.failure}>
        <NewsError error={error} onPress={load} />
      </View>
    );
  }
  if (!item) return <ComponentLoadingIndicator isVisible />;
  return (
    <>
      <ScrollView ref={scrollView} styles={{ contentContainer: styles.rootContainer }} testID={testID}>
        <Picture image={item.images[0]} imagePath={item.imagePath} onPlay={onPlay} onPressRibbon={onPressRibbon} />
        <View style={styles.contentContainer}>
          <View style={styles.contentHeader}>
            {categoryText ? <H6 styleOverrides={{ h6: styles.categoryText }}>{categoryText}</H6> : null}
            <H1 maxFontSizeMultiplier={1.4}>{item.title}</H1>
          </View>
          {children}
          {icons && <BottomIconContainer {...icons} />}
          {onNextStepPress && <NextStepContainer onPress={onNextStepPress} />}
          <ScrollToTop scrollViewRef={scrollView} styleOverrides={styles.scrollToTop} />
        </View>
      </ScrollView>
      {question}
      <StartChallengeModal />
      <ChallengeRewardDrawer />
      <ModalLoadingIndicator isVisible={isMovingOn} />
    </>
  );
}
