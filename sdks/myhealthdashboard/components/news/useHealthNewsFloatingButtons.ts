/*
 * Holds the logic behind the save and thumb buttons of an item. What they show comes from
 * useMemberFields, which prefers the member's fields in the shared state to those on the item.
 * Each change goes through one action that tracks it and then sends it to the service. Removing a
 * saved item takes an extra step, kept in local state until it is confirmed or dismissed.
 */
import { useState } from 'react';

import { showErrorModal } from '@core/events';
import { useAction } from '@core/hooks';

import type { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { type HealthNewsItem, type MemberFields, ThumbStatus } from '../../services/news/types';
import { MY_HEALTH_DASHBOARD_TAGS } from '../../tags';
import { useMemberFields } from './useHealthNewsItem';

const { ACTIONS } = MY_HEALTH_DASHBOARD_TAGS;

/**
 * NONE has no entry, so it gives undefined, neither like nor dislike; false means a thumb down.
 */
const LIKED: Partial<Record<ThumbStatus, boolean>> = { [ThumbStatus.DOWN]: false, [ThumbStatus.UP]: true };

export interface FloatingButtonsProps {
  analyticsSource: Screen;
  item: HealthNewsItem;
}

export function useHealthNewsFloatingButtons({ analyticsSource, item }: FloatingButtonsProps) {
  const { content, engagementContentService, getIcon, metrics, state, styles } =
    useMyHealthDashboardContext('healthNewsFloatingButtons');
  const { isSaved, thumbStatus } = useMemberFields(item);
  const [confirmUnsave, setConfirmUnsave] = useState(false);

  // Tracking comes before the request, so an update that fails has been counted too. The change
  // holds just the field that was altered.
  const update = useAction(async (tag: string, change: MemberFields) => {
    metrics.trackAction(tag, { 'a.articleTitle': item.title, 'a.source': analyticsSource });
    await engagementContentService.updateItem({ topicId: item.id, ...change });
  }, showErrorModal);

  // A second press on the same thumb takes the answer back.
  const rate = (tag: string, pressed: ThumbStatus) =>
    void update.run(tag, { thumbStatus: thumbStatus === pressed ? ThumbStatus.NONE : pressed });

  return {
    confirmUnsave,
    content,
    getIcon,
    isReadOnly: state.memberContext.emulation !== undefined,
    likeState: thumbStatus ? LIKED[thumbStatus] : undefined,
    // Saving is sent at once. For a saved item this only raises the question, and
    // onConfirmUnsavePress sends the change.
    onBookmarkPress: () =>
      isSaved ? setConfirmUnsave(true) : void update.run(ACTIONS.MY_HEALTH_NEWS_ITEM_SAVE, { isSaved: true }),
    onConfirmUnsaveDismiss: () => setConfirmUnsave(false),
    onConfirmUnsavePress() {
      setConfirmUnsave(false);
      void update.run(ACTIONS.MY_HEALTH_NEWS_ITEM_UNSAVE, { isSaved: false });
    },
    onThumbDownPress: () => rate(ACTIONS.MY_HEALTH_NEWS_ITEM_DISLIKE, ThumbStatus.DOWN),
    // With UP stored, a press here sends NONE; with DOWN stored, it sends UP. The like tag is
    // tracked in both cases.
    onThumbUpPress: () => rate(ACTIONS.MY_HEALTH_NEWS_ITEM_LIKE, ThumbStatus.UP),
    savedState: Boolean(isSaved),
    styles,
  };
}
