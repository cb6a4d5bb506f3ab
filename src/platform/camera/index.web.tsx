import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import { element } from '../browser/dialog';
import type { CameraProps } from './types';
import { useWarmUp } from './useWarmUp';
import { visiblePart } from './visiblePart';

/** What a computer without a camera looks at: a card on a table. */
function sampleScene(): MediaStream {
  const canvas = element('canvas', { width: 780, height: 1600 });
  const stream = canvas.captureStream();
  const shapes = [
    ['#6b7280', 0, 0, 780, 1600],
    ['#f8fafc', 110, 570, 560, 380],
    ['#1d4ed8', 110, 570, 560, 80],
    ['#cbd5e1', 150, 700, 320, 24],
    ['#cbd5e1', 150, 760, 440, 24],
    ['#cbd5e1', 150, 820, 240, 24],
  ] as const;
  const context = canvas.getContext('2d');
  for (const [color, x, y, width, height] of shapes) {
    if (context) Object.assign(context, { fillStyle: color }).fillRect(x, y, width, height);
  }
  return stream;
}

export function Camera({ ref, style, testID }: CameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const { onReady, untilReady } = useWarmUp();

  useEffect(() => {
    const preview = video.current;
    const started = navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } }).catch(sampleScene);
    void started.then((stream) => {
      if (preview) preview.srcObject = stream;
    });
    return () => void started.then((stream) => stream.getTracks().forEach((track) => track.stop()));
  }, []);

  useImperativeHandle(ref, () => ({
    async capture() {
      await untilReady();
      const preview = video.current;
      if (!preview?.videoWidth) throw new Error('The camera is not ready');

      // Only the part that the preview shows, so that a crop matches what the member framed.
      const { x, y, width, height } = visiblePart(
        { width: preview.videoWidth, height: preview.videoHeight },
        { width: preview.clientWidth, height: preview.clientHeight },
      );
      const canvas = element('canvas', { width, height });
      canvas.getContext('2d')?.drawImage(preview, -x, -y);
      return { uri: canvas.toDataURL('image/jpeg'), width, height };
    },
  }));

  return (
    <View style={style} testID={testID}>
      <video
        ref={video}
        autoPlay
        muted
        onLoadedData={onReady}
        playsInline
        aria-hidden
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }}
      />
    </View>
  );
}
