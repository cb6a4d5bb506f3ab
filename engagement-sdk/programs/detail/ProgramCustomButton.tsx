/*
 * Draws a program's link as a pressable picture, whose address and size come from the link's
 * additional parameters. They are only read there, so they are still part of the link given to
 * toPayload.
 */
import { Image } from 'react-native';

import { Touchable } from '@ui';

import type { DocumentLink } from '../../documents/types/programs';
import type { SsoNavigationPayload } from '../data/types';
import { toPayload } from '../ssoPayloads';

interface ProgramCustomButtonProps extends DocumentLink {
  onPress: (payload: SsoNavigationPayload) => void;
}

const SIZE = 200;

/**
 * Missing, zero or non-numeric sizes become 200: '120' gives 120, while 'auto' gives NaN and so
 * 200.
 */
const sizeOf = (value: unknown) => Number(value) || SIZE;

/** A link of a program as a picture. */
export function ProgramCustomButton({ accessibilityLabel, lnkText, onPress, ...link }: ProgramCustomButtonProps) {
  const { customImage, imageHeight, imageWidth } = link.additionalParams ?? {};
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel || lnkText || link.title}
      onPress={() => onPress(toPayload(link))}
      style={start}
    >
      <Image
        source={{ uri: String(customImage) }}
        style={{ height: sizeOf(imageHeight), maxWidth: '100%', width: sizeOf(imageWidth) }}
      />
    </Touchable>
  );
}

const start = { alignSelf: 'flex-start' } as const;
