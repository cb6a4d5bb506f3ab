import { BodyCopy, H3 } from '@components';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { useApi } from '@core/hooks';

import { useContent, useEngagementSdk, useNavFocusEffect, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { CardRow } from '../cards/CardRow';
import { WhatsNewCard } from '../cards/cards';
import { toPairs } from '../cards/toPairs';
import { UnsaveQuestion } from '../cards/useBookmarks';
import type { ContentDetail } from '../types';
import { useHealthNewsCache } from '../useHealthNewsCache';

/** The editors' line about the section. It stands without one too. */
function useDescription(): string | undefined {
  const { services } = useEngagementSdk();
  const read = useCallback(() => services.getValue().healthNewsContentService.getWhatsNewLabels(), [services]);
  const { data, updater } = useApi(read, []);
  useNavFocusEffect(useCallback(() => void updater(), [updater]));
  return data?.description;
}

/** The newest items, once there are enough of them. */
export function WhatsNew() {
  const [viewModel, { healthNews, showSavedConfirmationModal }] = useViewModel('whatsNewCard');
  const { whatNew } = useContent().healthNews.forYou;
  const styles = useStyles().healthNews.feed;
  const { save } = useHealthNewsCache();
  const [unwanted, setUnwanted] = useState<ContentDetail>();
  const description = useDescription();
  useNavFocusEffect(useCallback(() => void viewModel.load(), [viewModel]));
  if (!healthNews) return null;

  const onIconPress = (topic: ContentDetail, isWanted: boolean) => {
    if (isWanted) {
      void save(topic, true);
      return;
    }
    setUnwanted(topic);
    viewModel.toggleModal(true);
  };

  return (
    <View style={[styles.section, styles.whatsNewContainer]}>
      <H3 styleOverrides={{ h3: styles.whatsNewHeader }}>{whatNew}</H3>
      {description ? <BodyCopy>{description}</BodyCopy> : null}
      {toPairs(healthNews.topics.slice(0, 4)).map(([left, right]) => (
        <CardRow
          key={left.topicId}
          left={<WhatsNewCard onIconPress={onIconPress} topic={left} />}
          right={right && <WhatsNewCard onIconPress={onIconPress} topic={right} />}
        />
      ))}
      <UnsaveQuestion
        isVisible={showSavedConfirmationModal}
        onClose={() => viewModel.toggleModal(false)}
        onConfirm={() => unwanted && void save(unwanted, false)}
      />
    </View>
  );
}
