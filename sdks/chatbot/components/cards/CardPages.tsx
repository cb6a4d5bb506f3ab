/*
 * Lays its children out in a swiper with a row of dots beneath. The current index is kept here for
 * the dots and also handed to onIndexChange, for callers whose other content follows the page in
 * sight.
 */
import { Children, type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { Swiper } from '@ui';

import { SwiperDots } from './SwiperDots';

const swiper = { cardWrapper: { paddingTop: 0 }, container: { marginBottom: 0 } };
/** Between the buttons. */
const dots = { marginTop: -39, paddingBottom: 15, pointerEvents: 'none' } as const;

interface CardPagesProps {
  children: ReactNode;
  dotColor: string;
  label?: string;
  onIndexChange?: (index: number) => void;
}

/** The pages of a card, swiped sideways. */
export function CardPages({ children, dotColor, label, onIndexChange }: CardPagesProps) {
  const [currentIndex, setCurrentIndex] = useState(0);
  const count = Children.count(children);
  // A single page needs neither swiper nor dots. The return must stay below useState, since hooks
  // have to run on every render even when the number of children changes.
  if (count === 1) return children;

  function onIndexChanged(index: number): void {
    setCurrentIndex(index);
    onIndexChange?.(index);
  }

  return (
    <>
      <Swiper cardInset={0} label={label} onIndexChanged={onIndexChanged} showButtons="below" styles={swiper}>
        {children}
      </Swiper>
      <View style={dots}>
        <SwiperDots currentIndex={currentIndex} dotColor={dotColor} numberOfDots={count} />
      </View>
    </>
  );
}
