/*
 * Draws a row of dots that shows which page is in sight, hidden from screen readers.
 */
import { View } from 'react-native';

import { useChatbotContextOnly } from '../../ChatbotContext';

interface SwiperDotsProps {
  currentIndex: number;
  dotColor: string;
  numberOfDots: number;
}

export function SwiperDots({ currentIndex, dotColor, numberOfDots }: SwiperDotsProps) {
  const { styles } = useChatbotContextOnly().styles.generalComponents.swiperDots;
  // Indexes count from 0: with three dots and a currentIndex of 1, the middle one is opaque and
  // the others are at half opacity.
  return (
    <View aria-hidden style={styles.swiperDotContainer}>
      {Array.from({ length: numberOfDots }, (_, index) => (
        <View
          key={`chatbot.generalcomponents.swiperdots.${index}`}
          style={[styles.swiperDot, { backgroundColor: dotColor, opacity: index === currentIndex ? 1 : 0.5 }]}
        />
      ))}
    </View>
  );
}
