import { IllustrationCard, IllustrationCardType } from '@components';
import type { ComponentProps } from 'react';

import { Touchable } from '@ui';

type CardProps = Omit<ComponentProps<typeof IllustrationCard>, 'type'>;

/** A plan of the carousel, pressed as a whole. */
export const ActionPlanCard = ({ onPress, ...card }: CardProps & { onPress: () => void }) => (
  <Touchable onPress={onPress}>
    <IllustrationCard {...card} type={IllustrationCardType.SMALL_VERTICAL} />
  </Touchable>
);
