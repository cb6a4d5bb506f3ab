/*
 * Handles presses on the bookmark icon for any list of news. A wanted item goes straight to the
 * cache's `save`; an unwanted one is held in state until the member answers the popup. The caller
 * passes on `onIconPress` and draws `question`, without which an item could not be taken off.
 */
import { Popup } from '@components';
import { useState } from 'react';

import { useContent } from '../../core/hooks';
import type { ContentDetail } from '../types';
import { useHealthNewsCache } from '../useHealthNewsCache';

interface UnsaveQuestionProps {
  isVisible: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

export function UnsaveQuestion({ isVisible, onClose, onConfirm }: UnsaveQuestionProps) {
  const texts = useContent().healthNews.healthNews;
  // A press on the backdrop counts as a no: only this path reaches `onConfirm`.
  const confirm = () => {
    onConfirm();
    onClose();
  };
  return (
    <Popup
      body={texts.unsaveModalContent}
      buttons={[
        { onPress: onClose, text: texts.unsaveModalNo, type: 'secondary' },
        { onPress: confirm, text: texts.unsaveModalYes, type: 'primary' },
      ]}
      isVisible={isVisible}
      onBackdropPress={onClose}
      title={texts.unsaveModalTitle}
    />
  );
}

type Item = Pick<ContentDetail, 'contentType' | 'topicId'>;

/** Saves at once, and asks before it takes an item off the list. `question` has to be drawn. */
export function useBookmarks(onPress?: (isWanted: boolean) => void) {
  const { save } = useHealthNewsCache();
  // Both the item that awaits an answer and the switch of the popup: undefined means closed.
  const [item, setItem] = useState<Item>();
  return {
    onIconPress(pressed: Item, isWanted: boolean) {
      // Told about the press, not the outcome: false arrives before the member has confirmed.
      onPress?.(isWanted);
      if (isWanted) void save(pressed, true);
      else setItem(pressed);
    },
    question: (
      <UnsaveQuestion
        isVisible={item !== undefined}
        onClose={() => setItem(undefined)}
        onConfirm={() => item && void save(item, false)}
      />
    ),
  };
}
