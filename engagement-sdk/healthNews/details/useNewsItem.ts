import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';

import { showErrorModal } from '@core/events';
import { useAction } from '@core/hooks';
import { consoleLog, getStringProp, hasProp } from '@core/utils';

import type { ContentType } from '../../clients/contentTypes';
import { EngagementRoutes } from '../../contract';
import { type ApiFailure, hasFailed } from '../../core/ApiFailure';
import { getEngagement } from '../../core/Engagement';
import { useNavFocusEffect } from '../../core/hooks';
import { useViewModel, viewModelOf } from '../../core/useViewModel';
import { useBookmarks } from '../cards/useBookmarks';
import { Liked, translateLiked } from '../types';
import type { PlanActivity } from '../viewModels/HealthNewsDetailsViewModel';

const SCREENS = [
  EngagementRoutes.HEALTH_NEWS_DETAIL_ARTICLE,
  EngagementRoutes.HEALTH_NEWS_DETAIL_RECIPE,
  EngagementRoutes.HEALTH_NEWS_DETAIL_VIDEO,
];

export interface ScreenProps {
  route?: { params?: object };
}

interface NewsItem {
  categoryId?: string;
  id: string;
  imagePath: string;
  images: { uri?: string }[];
  isSaved?: boolean | null;
  thumbStatus?: string | null;
  title: string;
}

interface Source<Item> {
  contentType: ContentType;
  /** The item counts for the action plan only once the screen says so. */
  holdConsumption?: boolean;
  /** Named outside of the component. */
  read: (id: string, author?: string) => Promise<ApiFailure | Item | undefined>;
}

// A link brings every parameter as text.
const isSet = (params: object, name: string) => hasProp(params, name) && String(params[name]) === 'true';

function readActivity(params: object): PlanActivity | undefined {
  const activity = hasProp(params, 'actionPlanActivity') ? params.actionPlanActivity : undefined;
  const activityId = getStringProp(activity, 'activityId');
  const activityType = getStringProp(activity, 'activityType') ?? '';
  const referenceId = getStringProp(activity, 'referenceId') ?? '';
  return activityId ? { activityId, activityType, referenceId } : undefined;
}

function readParams(params: object) {
  const topicId = getStringProp(params, 'topicId') ?? '';
  return {
    activity: readActivity(params),
    actionPlanId: getStringProp(params, 'actionPlanId'),
    author: getStringProp(params, 'author'),
    hideActions: isSet(params, 'hideActions'),
    /** The content belongs to a challenge that the member is not on. */
    isPreview: getStringProp(params, 'fromActionPlan') === 'multi-day' && !isSet(params, 'inProgress'),
    taskId: getStringProp(params, 'taskId'),
    topicId,
  };
}

/** The item that a screen was opened for, and what the member can do with it. */
export function useNewsItem<Item extends NewsItem>({ route }: ScreenProps, source: Source<Item>) {
  const { contentType, holdConsumption, read } = source;
  const link = useMemo(() => readParams(route?.params ?? {}), [route?.params]);
  const [details, { bookmarked, liked, loading: isMovingOn }] = useViewModel('healthNewsDetails');
  const [{ error, item }, setLoaded] = useState<{ error?: ApiFailure; item?: Item }>({});
  const { onIconPress, question } = useBookmarks();

  const load = useCallback(() => {
    const { activity, actionPlanId, author, isPreview, taskId, topicId } = link;
    setLoaded((last) => (last.item?.id === topicId ? { item: last.item } : {}));
    details
      .setContentAndLoad(topicId, contentType, holdConsumption, activity, actionPlanId, taskId)
      .catch((failure: unknown) => consoleLog.warn('Failed to report the content of a plan', failure));
    void read(topicId, author).then((item) => {
      // An item of another kind may be open by now.
      if (!item || details.state.topicId !== topicId) return;
      if (hasFailed(item)) {
        setLoaded({ error: item });
        return;
      }
      details.setStatus(Boolean(item.isSaved), translateLiked(item.thumbStatus));
      details.setState({ categoryText: viewModelOf('healthNewsFeed').getCategoryName(item.categoryId) });
      details.setShowChallengeModal(isPreview);
      setLoaded({ item });
    });
  }, [contentType, details, holdConsumption, link, read]);
  useNavFocusEffect(load);
  useFocusEffect(useCallback(() => () => void details.submitTimeTracked(), [details]));

  const rating = useAction(
    (thumb: Liked) => details.rate(thumb),
    () => {
      if (!getEngagement().config.contextLink.emulated) showErrorModal();
    },
  );
  const nextStep = useAction(async (activityId: string, image?: string) => {
    await details.markArticleActivityAsStarted();
    if (details.state.error) throw details.state.error;
    details.navigateReplace({
      from: SCREENS,
      params: { activityId, image },
      routeName: EngagementRoutes.ACTIVITY_RATE,
    });
  }, showErrorModal);

  const { activity, hideActions, topicId } = link;
  return {
    error,
    icons: hideActions
      ? undefined
      : {
          bookmarked,
          liked,
          onPressBookmark: () => onIconPress({ contentType, topicId }, !bookmarked),
          onPressThumbsDown: () => void rating.run(Liked.DOWN),
          onPressThumbsUp: () => void rating.run(Liked.UP),
        },
    isMovingOn,
    item,
    load,
    onNextStepPress:
      activity && (() => void nextStep.run(activity.activityId, item?.images[0]?.uri ?? item?.imagePath)),
    question,
  };
}
