import { useIsMobile } from '@microapps/runtime/device';
import type { ComponentRef, ReactNode, Ref } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';

import { KeyboardAwareScrollView, RoomBelowContext, useRoomBelow } from '@platform/keyboard';

import { type TokenOverrides, useComponentsTheme } from '../../theme';
import { useLargeText } from '../../utils/useLargeText';
import type { ButtonProps } from '../Button/Button';
import { Icon } from '../Icon/Icon';
import { Surface } from '../Surface/Surface';
import { Text } from '../Text/Text';
import { ActionButtons } from './ActionButtons';
import { CloseButton } from './CloseButton';
import { KitWindow } from './KitWindow';

export interface DialogProps {
  actions?: readonly ButtonProps[];
  children?: ReactNode;
  desktopWidth?: number;
  /** Whether the member may leave it without pressing one of its buttons. */
  dismissable?: boolean;
  /** Above the title. */
  icon?: string;
  onDismiss: () => void;
  /** Of the scrolling body. */
  scrollRef?: Ref<ComponentRef<typeof ScrollView>>;
  testID?: string;
  title?: string;
  tokens?: TokenOverrides<'dialog'>;
  visible: boolean;
}

const DESKTOP_WIDTH = 560;
const MARGIN = 24;

export function Dialog({
  actions = [],
  children,
  desktopWidth = DESKTOP_WIDTH,
  dismissable = true,
  icon,
  onDismiss,
  scrollRef,
  testID,
  title,
  tokens: overrides,
  visible,
}: DialogProps) {
  const { tokens } = useComponentsTheme('dialog', overrides);
  const isMobile = useIsMobile();
  // Title and buttons would leave no room for a field and the keyboard.
  const isLarge = useLargeText();
  const { onFooterLayout, roomBelow } = useRoomBelow(actions.length > 0 && !isLarge);
  if (!visible) return null;

  const needsClose = dismissable && actions.length === 0;
  const padding = { paddingHorizontal: tokens.paddingHorizontal };
  const header = (
    <>
      {needsClose && (
        <View style={styles.close}>
          <CloseButton onPress={onDismiss} />
        </View>
      )}
      {(icon || title) && (
        <View
          style={[
            padding,
            styles.header,
            needsClose && styles.besideClose,
            { gap: tokens.titleGap, paddingBottom: tokens.titleGap / 2, paddingTop: tokens.paddingHorizontal },
          ]}
        >
          {icon ? <Icon color="Schemes/Primary" name={icon} size={32} /> : null}
          {title ? (
            <Text heading={2} variant="titleLarge">
              {title}
            </Text>
          ) : null}
        </View>
      )}
    </>
  );
  const footer = actions.length > 0 && (
    <ActionButtons
      actions={actions}
      onLayout={onFooterLayout}
      style={[
        padding,
        {
          gap: tokens.actionsGap,
          paddingBottom: tokens.actionsPaddingBottom,
          paddingTop: tokens.actionsPaddingTop,
        },
      ]}
    />
  );

  return (
    <KitWindow
      dismissable={dismissable}
      label={title}
      onRequestClose={onDismiss}
      style={{ ...styles.window, paddingHorizontal: tokens.marginHorizontal }}
    >
      <Surface
        elevation={4}
        mode="elevated"
        style={[
          styles.dialog,
          {
            backgroundColor: tokens.backgroundColor,
            borderRadius: tokens.borderRadius,
            maxWidth: isMobile ? undefined : desktopWidth,
          },
        ]}
        testID={testID}
      >
        {!isLarge && header}
        <RoomBelowContext value={MARGIN + roomBelow}>
          <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" ref={scrollRef} style={styles.body} tabIndex={0}>
            {isLarge && header}
            <View style={[padding, { gap: tokens.contentGap, paddingVertical: tokens.contentPaddingVertical }]}>
              {typeof children === 'string' ? <Text>{children}</Text> : children}
            </View>
            {isLarge && footer}
          </KeyboardAwareScrollView>
        </RoomBelowContext>
        {!isLarge && footer}
      </Surface>
    </KitWindow>
  );
}

const styles = StyleSheet.create({
  besideClose: { paddingEnd: 56 },
  body: { flexGrow: 0, flexShrink: 1 },
  close: { position: 'absolute', right: 8, top: 8, zIndex: 1 },
  dialog: { flexShrink: 1, marginVertical: MARGIN, overflow: 'hidden', width: '100%' },
  header: { alignItems: 'flex-start' },
  window: { alignItems: 'center', justifyContent: 'center' },
});
