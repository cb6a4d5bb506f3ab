import { type ComponentRef, type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Animated, type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { KeyboardAwareScrollView, RoomBelowContext, useRoomBelow } from '@platform/keyboard';
import { useInsets } from '@platform/safeArea';

import { type TokenOverrides, useComponentsTheme } from '../../theme';
import { useLargeText } from '../../utils/useLargeText';
import type { ButtonProps } from '../Button/Button';
import { ActionButtons } from '../Dialog/ActionButtons';
import { CloseButton } from '../Dialog/CloseButton';
import { KitWindow } from '../Dialog/KitWindow';
import { Text } from '../Text/Text';
import { useSheetDrag } from './useSheetDrag';

export interface BottomSheetHandle {
  close: () => void;
  open: () => void;
}

export interface BottomSheetProps {
  actions?: readonly ButtonProps[];
  children?: ReactNode;
  dismissable?: boolean;
  /** Beside the title. */
  headerChip?: ReactNode;
  /** Takes the place of the title, which still names the sheet. */
  headerComponent?: ReactNode;
  /** The greatest height of a sheet without snap points. */
  maxDynamicContentSize?: number;
  onClose?: () => void;
  ref?: Ref<BottomSheetHandle>;
  scrollRef?: Ref<ComponentRef<typeof ScrollView>>;
  /** Heights between which the sheet can be dragged, as percentages of the screen. */
  snapPoints?: readonly string[];
  testID?: string;
  title: string;
  titleHeading?: number;
  tokens?: TokenOverrides<'bottomSheet'>;
}

/** Rises from the foot of the screen when its handle is told to open. */
export function BottomSheet({ onClose, ref, ...props }: BottomSheetProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => {
    if (!isOpen) return;
    setIsOpen(false);
    onClose?.();
  };
  useImperativeHandle(ref, () => ({ close, open: () => setIsOpen(true) }));
  return isOpen ? <OpenSheet {...props} onClose={close} /> : null;
}

const MAX_HEIGHT = 0.9;

function OpenSheet({
  actions = [],
  children,
  dismissable = true,
  headerChip,
  headerComponent,
  maxDynamicContentSize,
  onClose,
  scrollRef,
  snapPoints = [],
  testID,
  title,
  titleHeading = 2,
  tokens: overrides,
}: Omit<BottomSheetProps, 'onClose' | 'ref'> & { onClose: () => void }) {
  const { tokens } = useComponentsTheme('bottomSheet', overrides);
  const { height: windowHeight } = useWindowDimensions();
  const { bottom } = useInsets();
  const drag = useSheetDrag({ dismissable, onClose, snapCount: snapPoints.length, windowHeight });

  const snapPoint = snapPoints[drag.snapIndex];
  const height = snapPoint ? (windowHeight * Number.parseFloat(snapPoint)) / 100 : undefined;
  // Title and buttons would leave no room for a field and the keyboard.
  const isLarge = useLargeText();
  const { onFooterLayout, roomBelow } = useRoomBelow(actions.length > 0 && !isLarge);
  const header = headerComponent ?? (
    <View style={styles.title}>
      <Text heading={titleHeading} style={styles.titleText} variant="titleLarge">
        {title}
      </Text>
      {headerChip}
      {dismissable && actions.length === 0 && <CloseButton onPress={onClose} />}
    </View>
  );
  const footer = actions.length > 0 && (
    <ActionButtons
      actions={actions}
      onLayout={onFooterLayout}
      style={[styles.footer, { backgroundColor: tokens.footerBackgroundColor }]}
    />
  );

  return (
    <KitWindow dismissable={dismissable} label={title} onRequestClose={onClose} style={styles.window}>
      <Animated.View
        style={[
          styles.sheet,
          {
            backgroundColor: tokens.backgroundColor,
            height,
            // The sheet's color reaches the edge of the screen.
            marginBottom: -bottom,
            maxHeight: height ?? Math.min(maxDynamicContentSize ?? Infinity, windowHeight * MAX_HEIGHT),
            paddingBottom: bottom,
            transform: [{ translateY: drag.offset }],
          },
        ]}
        testID={testID}
      >
        <View {...drag.dragHandlers} style={styles.head}>
          <View
            style={{
              backgroundColor: tokens.dragHandlerColor,
              borderRadius: tokens.dragHandlerHeight,
              height: tokens.dragHandlerHeight,
              width: tokens.dragHandlerWidth,
            }}
          />
          {!isLarge && header}
        </View>
        <RoomBelowContext value={roomBelow}>
          <KeyboardAwareScrollView
            contentContainerStyle={styles.growing}
            keyboardShouldPersistTaps="handled"
            ref={scrollRef}
            style={height ? styles.filling : styles.body}
            tabIndex={0}
          >
            {isLarge && <View style={styles.scrollingHead}>{header}</View>}
            <View style={[styles.content, { paddingBottom: tokens.contentPaddingBottom }]}>{children}</View>
            {isLarge && footer}
          </KeyboardAwareScrollView>
        </RoomBelowContext>
        {!isLarge && footer}
      </Animated.View>
    </KitWindow>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 0, flexShrink: 1 },
  content: { flexGrow: 1, paddingHorizontal: 20, paddingTop: 8 },
  filling: { flex: 1 },
  footer: { gap: 8, paddingBottom: 24, paddingHorizontal: 20, paddingTop: 12 },
  growing: { flexGrow: 1 },
  head: { alignItems: 'center', gap: 12, paddingHorizontal: 20, paddingVertical: 12 },
  scrollingHead: { paddingHorizontal: 20 },
  sheet: {
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    flexShrink: 1,
    maxWidth: 640,
    overflow: 'hidden',
    width: '100%',
  },
  title: { alignItems: 'center', alignSelf: 'stretch', flexDirection: 'row', gap: 8 },
  titleText: { flex: 1 },
  window: { alignItems: 'center', justifyContent: 'flex-end' },
});
