/*
 * Demonstrates media and expandable content: a camera view, a video, a map, truncated text, and an
 * accordion and swiper that open together. Media has two modes, as hasCamera swaps the whole page
 * for the camera and closing or capturing brings it back. In the normal mode, child components
 * report back through callbacks, such as a press on the map or text being cut off, and the page
 * shows extra elements in response.
 */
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
  Stack,
  Text,
  VideoPlayer,
} from '@ui';

import { ChevronIcon } from './samples';
import type { GalleryPageProps } from './types';

/**
 * The last two clinics have identical coordinates so that the map has a shared address to group.
 * The first two differ by only 0.001 degrees in each direction, which makes them close but
 * separate points.
 */
const OFFICES = [
  { accessibilityLabel: 'Alder Clinic', latitude: 39.77, longitude: -86.16 },
  { accessibilityLabel: 'Birch Clinic', latitude: 39.771, longitude: -86.161 },
  { accessibilityLabel: 'Cedar Clinic', latitude: 39.79, longitude: -86.12 },
  { accessibilityLabel: 'Dogwood Clinic', latitude: 39.79, longitude: -86.12 },
];

export function Media({ t }: GalleryPageProps) {
  // One flag keeps the accordion, the swiper and the expand button in step; the accordion and the
  // button both flip it through toggle.
  const [isExpanded, setExpanded] = useState(true);
  // Set by ContentRenderer through onElipsizeChange, so the link to read more appears only when
  // the text has been reported as cut.
  const [isCut, setCut] = useState(false);
  const [hasCamera, setHasCamera] = useState(false);
  // Takes the label of the first office in the pressed group, even when several share the address.
  // An empty group gives undefined, which hides the text again.
  const [office, setOffice] = useState<string>();
  const toggle = () => setExpanded(!isExpanded);
  const title = t('Annual checkup', 'Chequeo anual');
  // The trailing space matters: the text is repeated three times to overflow two lines, and
  // without it the sentences would run together.
  const text = t(
    'Covered in full once a year when you see a doctor in your network. ',
    'Con cobertura total una vez al año si acude a un médico de su red. ',
  );

  // This return must stay below the useState calls, since hooks have to run in the same order on
  // every render. State kept here survives the trip to the camera, but the components of the
  // normal page are unmounted and start afresh. The captured image is not used.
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
    <Stack gap={15}>
      <Button inverted onPress={() => setHasCamera(true)} title={t('Camera', 'Cámara')} />
      <VideoPlayer accessibilityLabel={title} videoUrl="/files/sample.mp4" />
      <View style={{ height: 180 }}>
        <MapView
          coordinates={OFFICES}
          grouping={{ onSharedAddressPress: ([office]) => setOffice(office?.accessibilityLabel) }}
          markerIcon={<Circle size="small" />}
        />
      </View>
      {office && <Text>{office}</Text>}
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
    </Stack>
  );
}
