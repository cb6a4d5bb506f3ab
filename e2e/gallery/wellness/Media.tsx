/*
 * Shows media cards in their layouts, with a log line that makes their callbacks visible to a
 * test. The cards spread one article object and override what differs, so they share a single
 * saved state: bookmarking one marks the others too.
 */
import { BodyCopy, MediaCard, MediaCardType, VideoMask } from '@components';
import { useState } from 'react';
import { ImageBackground, View } from 'react-native';

import type { GalleryPageProps } from '../pages/types';
import { row } from './Basics';
import { evening, morning } from './pictures';

export function Media({ t }: GalleryPageProps) {
  const [isSaved, setSaved] = useState(false);
  const [requests, setRequests] = useState(0);
  const [opened, setOpened] = useState('');
  // The spread has to come before a card's own props, or the article's press handler would replace
  // the one that logs "video".
  const article = {
    category: t('Sleep', 'Sueño'),
    // The caller saves first, and only then shows the new state.
    onIconPress: (selected: boolean) => {
      // The count rises at once while the saved state follows a second later. The journey relies
      // on that gap to see the request logged with the bookmark still unpressed.
      setRequests(requests + 1);
      setTimeout(() => setSaved(selected), 1000);
    },
    onPress: () => setOpened(t('article', 'artículo')),
    selected: isSaved,
    title: t('What your body does at night', 'Lo que hace su cuerpo de noche'),
  };

  return (
    <View style={{ gap: 20 }}>
      <MediaCard {...article} image={evening} type={MediaCardType.VERTICAL} />
      <View style={row}>
        <MediaCard
          {...article}
          image={morning}
          onPress={() => setOpened('video')}
          showMask="video"
          styleOverrides={{ rootContainer: { width: 135 } }}
          type={MediaCardType.SMALL}
        />
        <MediaCard
          {...article}
          image={{ uri: '/missing.png' }}
          styleOverrides={{ rootContainer: { width: 135 } }}
          type={MediaCardType.SMALL}
        />
      </View>
      <MediaCard {...article} image={morning} type={MediaCardType.HORIZONTAL} />
      <MediaCard {...article} hideShadow iconHidden image={evening} type={MediaCardType.HORIZONTAL} />
      <BodyCopy testID="media.log">{`${t('Requests', 'Solicitudes')}: ${requests}. ${opened}`}</BodyCopy>
      <ImageBackground source={evening} style={{ height: 160 }}>
        <VideoMask height={160} />
      </ImageBackground>
    </View>
  );
}
