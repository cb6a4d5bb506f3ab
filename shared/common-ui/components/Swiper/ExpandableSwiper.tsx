import { type ReactNode, useEffect, useState } from 'react';
import { LayoutAnimation, View } from 'react-native';

import { Swiper, type SwiperProps } from './Swiper';

interface ExpandableSwiperProps {
  /** Shown under the card at the same position while expanded. */
  expandContent: ReactNode[];
  isExpanded: boolean;
  mainContent: ReactNode[];
  swiperOverrides?: SwiperProps;
}

export function ExpandableSwiper({ expandContent, isExpanded, mainContent, swiperOverrides }: ExpandableSwiperProps) {
  const [expanded, setExpanded] = useState(isExpanded);

  // A layout animation must be asked for before the change that it animates.
  useEffect(() => {
    if (expanded === isExpanded) return;
    const frame = requestAnimationFrame(() => {
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
      setExpanded(isExpanded);
    });
    return () => cancelAnimationFrame(frame);
  }, [expanded, isExpanded]);

  return (
    <Swiper cardInset={0} cardSpacing={10} inactiveSlideScale={0.9} showPagination {...swiperOverrides}>
      {mainContent.map((card, index) => (
        <View key={index}>
          {card}
          {expanded && expandContent[index]}
        </View>
      ))}
    </Swiper>
  );
}
