import { Icon, IconNames } from '@components';
import { type Ref, type RefObject, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';

import { FloatingActionButton, type ScrollViewHandle } from '@ui';

import { useContent, useStyles } from '../../../core/hooks';

export interface ScrollButtonHandle {
  updateScrollButton: (contentHeight: number, offsetY: number, visibleHeight: number) => void;
}

interface DigitalQuestionnaireScrollButtonProps {
  enableScrollToBottomButton?: boolean;
  enableScrollToTopButton?: boolean;
  ref?: Ref<ScrollButtonHandle>;
  scrollViewRef: RefObject<ScrollViewHandle | null>;
}

/** What is left below the visible part before the way down is offered. */
const REST = 50;

/** The ways to both ends of a long page. */
export function DigitalQuestionnaireScrollButton({
  enableScrollToBottomButton,
  enableScrollToTopButton,
  ref,
  scrollViewRef,
}: DigitalQuestionnaireScrollButtonProps) {
  const [shows, setShows] = useState({ down: false, up: false });
  const { scrollDownFloatingButton, scrollUpFloatingButton } =
    useContent().questionnaire.digitalQuestionnaireScrollButtonContent;
  const { digitalQuestionnaireScrollButton: styles } = useStyles();

  useImperativeHandle(
    ref,
    () => ({
      updateScrollButton(contentHeight, offsetY, visibleHeight) {
        const up = offsetY > visibleHeight / 2;
        const down = offsetY + REST < contentHeight - visibleHeight;
        setShows((held) => (held.up === up && held.down === down ? held : { down, up }));
      },
    }),
    [],
  );

  return (
    <View style={styles.floatingContainer}>
      {shows.up && enableScrollToTopButton ? (
        <FloatingActionButton
          accessibilityLabel={scrollUpFloatingButton.accessibilityLabel}
          onPress={() => scrollViewRef.current?.scrollTo({ animated: true, y: 0 })}
          size="medium"
          styles={{ container: styles.floatingButtonStyle }}
          testID="Questionnaire | Scroll Top Button"
        >
          <Icon name={IconNames.ARROWS_LONG_UP} size={24} style={styles.icon} />
        </FloatingActionButton>
      ) : null}
      {shows.down && enableScrollToBottomButton ? (
        <FloatingActionButton
          accessibilityLabel={scrollDownFloatingButton.accessibilityLabel}
          onPress={() => scrollViewRef.current?.scrollToEnd({ animated: true })}
          size="medium"
          styles={{ container: styles.floatingButtonStyle }}
          testID="Questionnaire | Scroll Bottom Button"
        >
          <Icon name={IconNames.ARROWS_LONG_DOWN} size={24} style={styles.icon} />
        </FloatingActionButton>
      ) : null}
    </View>
  );
}
