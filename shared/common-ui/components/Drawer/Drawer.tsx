import { type ReactNode, use, useRef } from 'react';
import {
  Animated,
  StyleSheet,
  useWindowDimensions,
  View,
  type GestureResponderHandlers,
  type HostInstance,
  type ScrollViewProps,
} from 'react-native';

import { useOpeningGuard } from '@core/hooks/usePressGuard';
import { RoomBelowContext, useRoomBelow } from '@platform/keyboard';
import { useInsets } from '@platform/safeArea';

import { useStep } from '../../hooks/useStep';
import type { Accessory } from '../../icons/renderIcon';
import { ComponentsContext, useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { spacing } from '../../theming/metrics';
import { Button, type ButtonProps } from '../Button/Button';
import { useChildComponentContext } from '../Card/useChildComponentContext';
import { InputScroll } from '../InputScroll/InputScroll';
import { type ModalPriority, usePopupTurn } from '../Modal/ModalContext';
import { ModalFrame, useIsScreenFocused } from '../Modal/ModalFrame';
import { useModalTransition, type TransitionEvents } from '../Modal/useModalTransition';
import { OfferedFooterContext, useFixedFooter } from '../ScrollView/ScrollingFooter';
import { DrawerContainer } from './DrawerContainer';
import { DrawerHeader } from './DrawerHeader';
import { useDragToClose } from './useDragToClose';

export interface DrawerProps extends TransitionEvents {
  /** Names a drawer that has no title. */
  accessibilityLabel?: string;
  /** Stay at the foot while the content scrolls, unless large text leaves no room for both. */
  buttons?: ButtonProps[];
  children?: ReactNode;
  headerAccessoryStart?: Accessory;
  hideDrawerHeader?: boolean;
  inverted?: boolean;
  onRequestClose?: () => void;
  /** Has it take its turn among the popups. */
  priority?: ModalPriority;
  /** Turn it off for content that scrolls by itself. */
  scrollViewEnabled?: boolean;
  scrollViewProps?: Omit<ScrollViewProps, 'contentContainerStyle' | 'style'>;
  showFullScreen?: boolean;
  /** When it changes, the content starts afresh at its top. A new title alone makes a new step for the buttons and the focus. */
  step?: string;
  styles?: StyleOverrides<'drawer'>;
  testID?: string;
  title?: string;
  titleTestID?: string;
  visible: boolean;
}

function DrawerBody({ children, inverted, scrollViewEnabled = true, scrollViewProps, styles: overrides }: DrawerProps) {
  const styles = useStyles('drawer', overrides);
  const { paddingHorizontal } = useStyles('drawerContainer', styles.drawerContainer).container;
  const childContext = useChildComponentContext({ inverted });
  // The side padding moves inside the scroll view, which would otherwise cut off shadows and full-width rows.
  const inset = typeof paddingHorizontal === 'number' ? paddingHorizontal : 0;

  return (
    <ComponentsContext value={childContext}>
      {scrollViewEnabled ? (
        <InputScroll
          {...scrollViewProps}
          styles={{
            container: { marginHorizontal: -inset },
            contentContainer: { paddingHorizontal: inset, ...styles.scrollContentContainer },
          }}
        >
          {children}
        </InputScroll>
      ) : (
        <View style={layout.body}>{children}</View>
      )}
    </ComponentsContext>
  );
}

interface DrawerSheetProps extends DrawerProps {
  dragHandlers: GestureResponderHandlers;
}

function DrawerSheet({ dragHandlers, ...props }: DrawerSheetProps) {
  const {
    buttons,
    inverted,
    step: contentStep = '',
    testID,
    title = '',
    titleTestID = testID && `${testID}.header`,
  } = props;
  const styles = useStyles('drawer', props.styles);
  const titleRef = useRef<HostInstance>(null);
  const step = `${contentStep}/${title}`;
  const pressGuard = useStep(step, titleRef);
  const components = use(ComponentsContext);
  const footer = buttons?.length ? (
    <ComponentsContext value={components}>
      {buttons.map((button, index) => (
        <Button key={`${step}/${index}`} {...button} />
      ))}
    </ComponentsContext>
  ) : null;
  const { fixedFooter, offer } = useFixedFooter(footer);
  const { onFooterLayout, roomBelow } = useRoomBelow(fixedFooter !== null);

  return (
    <DrawerContainer
      dragHandlers={dragHandlers}
      footer={fixedFooter}
      fullScreen={props.showFullScreen}
      header={
        !props.hideDrawerHeader && (
          <DrawerHeader
            accessoryStart={props.headerAccessoryStart}
            inverted={inverted}
            onRequestClose={props.onRequestClose}
            styles={styles.drawerHeader}
            testID={titleTestID}
            title={title}
            titleRef={titleRef}
          />
        )
      }
      inverted={inverted}
      onFooterLayout={onFooterLayout}
      pressGuard={pressGuard}
      styles={styles.drawerContainer}
      testID={testID}
    >
      <RoomBelowContext value={roomBelow}>
        <OfferedFooterContext value={offer}>
          <DrawerBody key={contentStep} {...props} />
        </OfferedFooterContext>
      </RoomBelowContext>
    </DrawerContainer>
  );
}

export function Drawer(props: DrawerProps) {
  const { accessibilityLabel, hideDrawerHeader, onRequestClose, priority, showFullScreen, title } = props;
  const { backdropColor } = useStyles('drawer', props.styles);
  const visible = usePopupTurn(useIsScreenFocused() && props.visible, priority);
  const { mounted, progress } = useModalTransition(visible, props);
  const { dragHandlers, offset } = useDragToClose(onRequestClose);
  const { height } = useWindowDimensions();
  const { top } = useInsets();
  // What fills a drawer without a header, mostly a web page, comes later than a second press.
  const openingGuard = useOpeningGuard(visible && !(hideDrawerHeader && showFullScreen));
  if (!mounted) return null;

  const slide = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  return (
    <ModalFrame
      backdropColor={backdropColor}
      label={accessibilityLabel ?? title}
      onBackdropPress={onRequestClose}
      onRequestClose={onRequestClose}
      progress={progress}
      visible={visible}
    >
      <Animated.View
        style={[
          layout.stage,
          {
            paddingTop: top + (showFullScreen ? spacing.u10 : spacing.u40),
            transform: [{ translateY: slide }, { translateY: offset }],
          },
        ]}
      >
        <DrawerSheet {...props} dragHandlers={dragHandlers} />
      </Animated.View>
      {openingGuard}
    </ModalFrame>
  );
}

const layout = StyleSheet.create({
  body: { flexGrow: 1, flexShrink: 1 },
  stage: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
});
