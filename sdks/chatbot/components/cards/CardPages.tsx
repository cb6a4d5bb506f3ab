import { Children, type ReactNode, useState } from 'react';

import { Swiper } from '@ui';

import { SwiperDots } from './SwiperDots';

interface CardPagesProps {
  children: ReactNode;
  dotColor: string;
  onIndexChange?: (index: number) => void;
}

/** The pages of a card, swiped sideways. */
export function CardPages({ children, dotColor, onIndexChange }: CardPagesProps) {
  const [currentIndex, setCurrentIndex] = useState(0);
  const count = Children.count(children);
  if (count === 1) return children;

  function onIndexChanged(index: number): void {
    setCurrentIndex(index);
    onIndexChange?.(index);
  }

  return (
    <>
      <Swiper
        cardInset={0}
        onIndexChanged={onIndexChanged}
        styles={{ cardWrapper: { paddingBottom: 0, paddingTop: 0 }, container: { marginBottom: 0 } }}
      >
        {children}
      </Swiper>
      <SwiperDots currentIndex={currentIndex} dotColor={dotColor} numberOfDots={count} />
    </>
  );
}
