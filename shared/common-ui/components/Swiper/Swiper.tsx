/*
 * Shows its children as a horizontal carousel that snaps to one slide at a time. Buttons and the
 * handle start a scroll but do not set `index`; the scroll events that follow do, and so move the
 * dots, renew the buttons and tell the caller. The same events feed `offset`, which drives the
 * scale and the covers. All of these positions rest on `step`, the width of one slide, derived
 * from the measured width of the container.
 */
import { Children, type ComponentRef, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, type HostInstance, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { clamp } from '@core/utils';
import { useSpokenText } from '@platform/accessibility/useSpokenText';

import { useAccessibility } from '../../hooks/useAccessibility';
import { ChevronLeftIcon, ChevronRightIcon } from '../../icons/drawings';
import { useComponentContext, type ContentOverrides } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { template } from '../../utils/template';
import { Touchable } from '../Touchable/Touchable';
import { buttonsBelow, getComputedStyles } from './swiperStyles';

/**
 * Moves the carousel from outside. Unlike a press on a button, it neither moves the accessibility
 * focus nor sets the text to be spoken.
 */
export interface SwiperHandle {
  snapToItem: (index: number) => void;
}

export interface SwiperProps {
  activeSlideAlignment?: 'center' | 'start';
  /** Space inside each slide, on both sides. */
  cardInset?: number;
  /** How much of the neighbouring slides shows on each side. */
  cardSpacing?: number;
  children?: ReactNode;
  content?: ContentOverrides<'swiper'>;
  /** Lets the carousel run past the side padding of its screen. */
  expandMargins?: number;
  inactiveSlideScale?: number;
  /** Tells its buttons from those of another one on the screen. */
  label?: string;
  /**
   * Called as soon as another slide is the nearest one, which can be before the scroll has come to
   * rest. It is not called for the first slide on mount.
   */
  onIndexChanged?: (index: number) => void;
  ref?: Ref<SwiperHandle>;
  /** "below" keeps them off the slides, on both sides of the dots. */
  showButtons?: boolean | 'below';
  /**
   * Lays a cover over each slide that fades in as the slide moves away from the active position.
   */
  showCovers?: boolean;
  showPagination?: boolean;
  styles?: StyleOverrides<'swiper'>;
  testID?: string;
}

export function Swiper({
  activeSlideAlignment = 'center',
  cardInset = 5,
  cardSpacing = 0,
  children,
  expandMargins = 0,
  inactiveSlideScale = 1,
  label,
  onIndexChanged,
  ref,
  showButtons,
  showCovers,
  showPagination,
  testID,
  ...overrides
}: SwiperProps) {
  const { content, styles } = useComponentContext('swiper', overrides.styles, overrides.content);
  // `toArray` drops null, undefined and booleans, so a child left out by a condition takes up no
  // slide, dot or page number.
  const slides = Children.toArray(children);
  const windowWidth = useWindowDimensions().width;
  // The window's width stands in until the container has been measured.
  const [width, setWidth] = useState(windowWidth);
  const [index, setIndex] = useState(0);
  // Kept in state with a lazy initializer, so one animated value lasts for the life of the
  // component.
  const [offset] = useState(() => new Animated.Value(0));
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const slideRefs = useRef(new Map<number, HostInstance | null>());
  const { setAccessibilityFocus } = useAccessibility();
  // The slide that a button last led to, or undefined once the carousel has moved on to another
  // one. Its page label is what gets spoken.
  const [turnedTo, setTurnedTo] = useState<number>();

  const computed = getComputedStyles({ cardSpacing, expandMargins, width });
  // With a width of 360 and a `cardSpacing` of 10 a step is 340. The minimum of 1 keeps the
  // division in `onScrollTo` valid and the interpolation ranges rising when the slide width is 0.
  const step = Math.max(1, computed.cardWrapper.width);
  const snapToItem = (target: number) => scrollRef.current?.scrollTo({ x: target * step });
  useImperativeHandle(ref, () => ({ snapToItem }));

  // The button may go with the last slide, and what it brings is what the member wants to hear.
  const turnTo = (target: number) => {
    // The focus can go to the target at once, because all slides are mounted and have their views
    // in `slideRefs`, even those out of sight.
    snapToItem(target);
    setTurnedTo(target);
    setAccessibilityFocus({ current: slideRefs.current.get(target) });
  };

  const onScrollTo = (x: number) => {
    // Set before the early return below, so scale and covers follow every scroll event and not
    // just a change of slide.
    offset.setValue(x);
    // At a step of 340 an offset of 500 gives 1.47 and so slide 1. The clamp keeps a bounce past
    // either end from yielding a slide that does not exist.
    const nearest = clamp(Math.round(x / step), 0, slides.length - 1);
    if (nearest === index) return;
    setIndex(nearest);
    // Arriving at the button's own target keeps the text; any other slide clears it, so that a
    // later press to the same target counts as a change again.
    if (nearest !== turnedTo) setTurnedTo(undefined);
    onIndexChanged?.(nearest);
  };

  // Goes from `current` at the slide's own position to `away` one step to either side, and stays
  // there beyond. For slide 1 at a step of 340, scaled from 1 to 0.9, an offset of 170 gives 0.95.
  const byDistance = (slide: number, current: number, away: number) =>
    offset.interpolate({
      extrapolate: 'clamp',
      inputRange: [(slide - 1) * step, slide * step, (slide + 1) * step],
      outputRange: [away, current, away],
    });

  const named = (text: string) => (label ? `${text}, ${label}` : text);
  const pageLabel = (position: number) =>
    named(template(content.pageAccessibilityLabel, { page: position + 1, pages: slides.length }));
  // Android's reader can't be led to a slide that holds only a picture or a button.
  useSpokenText(turnedTo === undefined ? '' : pageLabel(turnedTo));

  // `in` tests the index, so -1 and the slide count fail at the two ends. The empty View then
  // holds the place, and the other arrow stays on its own side of the row.
  const renderButton = (target: number, text: string, Arrow: typeof ChevronLeftIcon) =>
    target in slides ? (
      <Touchable aria-label={named(text)} onPress={() => turnTo(target)} style={styles.buttonContainer}>
        <Arrow fill={styles.buttonFill} style={styles.buttonIcon} />
      </Touchable>
    ) : (
      <View />
    );

  const below = showButtons === 'below' && slides.length > 1 ? buttonsBelow : undefined;
  // Both paddings together are always twice `cardSpacing`. That is exactly what a slide lacks to
  // the full width, so the last slide can also scroll to its snap position: centered with equal
  // paddings, or at the start with all of it at the end.
  const leading = activeSlideAlignment === 'start' ? 0 : cardSpacing;

  // A layout of width 0 is ignored, so a hidden carousel keeps its last usable slide width.
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
      style={[computed.container, styles.container]}
      testID={testID}
    >
      <View>
        <ScrollView
          contentContainerStyle={{ paddingLeft: leading, paddingRight: 2 * cardSpacing - leading }}
          decelerationRate="fast"
          disableIntervalMomentum
          horizontal
          // A browser reports a last scroll to the start when the screen has just been covered.
          onScroll={({ nativeEvent }) =>
            nativeEvent.layoutMeasurement?.width !== 0 && onScrollTo(nativeEvent.contentOffset.x)
          }
          ref={scrollRef}
          scrollEventThrottle={16}
          showsHorizontalScrollIndicator={false}
          snapToInterval={step}
          tabIndex={0}
        >
          {slides.map((slide, position) => (
            <Animated.View
              key={position}
              collapsable={false}
              ref={(slideView: HostInstance | null) => void slideRefs.current.set(position, slideView)}
              style={[
                computed.cardWrapper,
                { paddingHorizontal: cardInset, transform: [{ scale: byDistance(position, 1, inactiveSlideScale) }] },
                styles.cardWrapper,
                below?.cardWrapper,
              ]}
            >
              {slide}
              {showCovers && (
                <Animated.View style={[styles.cover, touch.none, { opacity: byDistance(position, 0, 1) }]} />
              )}
            </Animated.View>
          ))}
        </ScrollView>
        {showButtons && (
          <View style={[styles.buttonsContainer, below?.buttonsContainer, touch.through]}>
            {renderButton(index - 1, content.previousAccessibilityLabel, ChevronLeftIcon)}
            {renderButton(index + 1, content.nextAccessibilityLabel, ChevronRightIcon)}
          </View>
        )}
      </View>
      {showPagination && slides.length > 1 && (
        <View
          accessible
          aria-label={pageLabel(index)}
          role="img"
          style={[styles.paginationContainer, below?.paginationContainer]}
        >
          {slides.map((_, position) => (
            <View key={position} style={[styles.paginationDot, position === index && styles.paginationDotActive]} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Covers let every touch through to the slide. The button row lies over the whole carousel, so it
 * takes no touches itself and leaves them to its buttons or to the slides beneath.
 */
const touch = StyleSheet.create({ none: { pointerEvents: 'none' }, through: { pointerEvents: 'box-none' } });
