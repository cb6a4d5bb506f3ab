import { Icon, IconNames } from '@components';
import { useState } from 'react';
import { View } from 'react-native';

import { useAsyncResourceWhen } from '@core/sdk';
import { getHostedVideoUrl } from '@platform/hostedVideo';
import { Video } from '@platform/video';
import { FullScreenModal, Touchable } from '@ui';

import { useContent, useStyles } from '../../core/hooks';
import { useEngagementContextOnly } from '../../EngagementContext';
import { colorNames } from '../../styles';

export interface VideoSource {
  /** The video's address, or else the id by which the video host knows it. */
  address?: string;
  hostedId?: string;
}

function Player({ address, hostedId = '' }: VideoSource) {
  const { videoAccount } = useEngagementContextOnly();
  const [readAddress] = useAsyncResourceWhen(!address, getHostedVideoUrl, videoAccount, hostedId);
  const [aspectRatio, setAspectRatio] = useState(16 / 9);
  const uri = address ?? readAddress();
  return uri ? (
    <Video
      onLoad={({ naturalSize: { height, width } }) => setAspectRatio(width / height)}
      paused={false}
      style={{ aspectRatio, maxHeight: '100%', width: '100%' }}
      uri={uri}
    />
  ) : null;
}

/** Plays a video over the whole screen. */
export function VideoPlayer({ onClose, source, title }: { onClose: () => void; source: VideoSource; title: string }) {
  const { errorBoundary } = useEngagementContextOnly().theme;
  const { accCloseLabel } = useContent().healthNews.details;
  const { videoPlayer: styles } = useStyles().healthNews;
  return (
    <FullScreenModal backgroundColor={colorNames.black} label={title} onRequestClose={onClose}>
      <View style={styles.container}>
        <View style={styles.closeContainer}>
          <Touchable accessibilityLabel={accCloseLabel} onPress={onClose} style={styles.closeButton}>
            <Icon color={colorNames.white} name={IconNames.CANCEL} size={24} />
          </Touchable>
        </View>
        <View style={styles.player}>
          <errorBoundary.screen>
            <Player {...source} />
          </errorBoundary.screen>
        </View>
      </View>
    </FullScreenModal>
  );
}
