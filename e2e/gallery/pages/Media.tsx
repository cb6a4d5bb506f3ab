import { useState } from 'react';
import { View } from 'react-native';

import { ContentType } from '@core/models';
import {
  Button,
  CameraView,
  Card,
  Circle,
  ConditionalAccordion,
  ContentRenderer,
  ExpandableSwiper,
  ExpandButton,
  Link,
  MapView,
  Text,
  VideoPlayer,
} from '@ui';

import { ChevronIcon } from './samples';
import type { GalleryPageProps } from './types';

const OFFICES = [
  { latitude: 39.77, longitude: -86.16 },
  { latitude: 39.79, longitude: -86.12 },
];

export function Media({ t }: GalleryPageProps) {
  const [isExpanded, setExpanded] = useState(true);
  const [isCut, setCut] = useState(false);
  const [hasCamera, setHasCamera] = useState(false);
  const toggle = () => setExpanded(!isExpanded);
  const title = t('Annual checkup', 'Chequeo anual');
  const text = t(
    'Covered in full once a year when you see a doctor in your network. ',
    'Con cobertura total una vez al año si acude a un médico de su red. ',
  );

  if (hasCamera) {
    return (
      <CameraView
        helperText={t('Hold the card still.', 'Mantenga quieta la tarjeta.')}
        onClosePress={() => setHasCamera(false)}
        onImageCapture={() => setHasCamera(false)}
        title={t('Scan your ID card', 'Escanee su tarjeta')}
      />
    );
  }

  return (
    <View style={{ rowGap: 15 }}>
      <Button inverted onPress={() => setHasCamera(true)} title={t('Camera', 'Cámara')} />
      <VideoPlayer accessibilityLabel={title} videoUrl="/files/sample.mp4" />
      <View style={{ height: 180 }}>
        <MapView coordinates={OFFICES} markerIcon={<Circle size="small" />} />
      </View>
      <ContentRenderer
        content={[{ content: text.repeat(3), type: ContentType.BODY }]}
        noScrollView
        numberOfLines={2}
        onElipsizeChange={setCut}
        styles={{ text: { marginBottom: 0 } }}
      />
      {isCut && <Link label={t('Read more', 'Leer más')} />}
      <ConditionalAccordion
        canExpand
        expanded={isExpanded}
        expandedContent={<Text>{text}</Text>}
        expandIcon={<ChevronIcon />}
        headerContent={<Text h5>{title}</Text>}
        onToggle={toggle}
      />
      <ExpandableSwiper
        expandContent={[<Text key="details">{text}</Text>]}
        isExpanded={isExpanded}
        mainContent={[1, 2].map((card) => (
          <Card key={card}>
            <Text h5>{title}</Text>
          </Card>
        ))}
      />
      <ExpandButton isExpanded={isExpanded} onPress={toggle} />
    </View>
  );
}
