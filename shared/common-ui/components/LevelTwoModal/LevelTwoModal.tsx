/*
 * Shows a stack of levels inside one Drawer, one level at a time. The current level is an index
 * into `levels` kept in state; the back button and any content reading the context move it through
 * changeLevel, which also informs the caller. The level then decides the drawer's title, buttons,
 * header accessory and styles.
 */
import { createContext, type ReactNode, use, useCallback, useMemo, useState } from 'react';

import type { IconProps } from '../../icons/createIcon';
import { useComponentContext, type ContentOverrides } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Drawer, type DrawerProps } from '../Drawer/Drawer';
import { Touchable } from '../Touchable/Touchable';

export interface ModalLevel {
  /** Buttons at the foot while this level shows. */
  buttons?: DrawerProps['buttons'];
  render: () => ReactNode;
  title?: string;
}

interface LevelTwoModalProps extends Omit<DrawerProps, 'children' | 'styles' | 'title'> {
  content?: ContentOverrides<'levelTwoModal'>;
  /** Read at mount. With a level above 0 the modal reopens where it was closed. */
  initialLevel?: number;
  levels: ModalLevel[];
  onLevelChange?: (level: number) => void;
  styles?: StyleOverrides<'levelTwoModal'>;
}

/**
 * Outside a modal, changeLevel does nothing and the level is NaN, so a comparison such as `level >
 * 0` or `level === 0` is false.
 */
export const LevelTwoModalContext = createContext<{ changeLevel: (level: number) => void; level: number }>({
  changeLevel: () => {},
  level: NaN,
});

export const useLevelTwoModalContext = () => use(LevelTwoModalContext);

/**
 * Calling render inside a component of its own gives hooks used in it a place to live. Keyed by
 * level below, it is remounted on a level change, so state does not leak from one level to the
 * next.
 */
const LevelContent = ({ render }: Pick<ModalLevel, 'render'>) => render();

export function LevelTwoModal({
  content: contentOverrides,
  initialLevel = 0,
  levels,
  onLevelChange,
  onRequestClose,
  styles: overrides,
  ...drawerProps
}: LevelTwoModalProps) {
  const { content, styles } = useComponentContext('levelTwoModal', overrides, contentOverrides);
  const [level, setLevel] = useState(initialLevel);
  const changeLevel = useCallback(
    (next: number) => {
      setLevel(next);
      onLevelChange?.(next);
    },
    [onLevelChange],
  );
  const context = useMemo(() => ({ changeLevel, level }), [changeLevel, level]);
  // Undefined when the level lies outside the list; the drawer then has no title or content and
  // falls back to its own buttons.
  const current = levels[level];

  const close = () => {
    // Sets the state directly, so this return to the first level is not reported through
    // onLevelChange.
    if (initialLevel === 0) setLevel(0);
    onRequestClose?.();
  };

  const renderBackButton = ({ style }: IconProps) => (
    <Touchable
      aria-label={content.backButtonAccessibilityLabel}
      onPress={() => changeLevel(level - 1)}
      style={styles.backButton}
      testID="levelTwoModalBackButton"
    >
      <styles.BackIcon style={style} />
    </Touchable>
  );

  // The step joins both counters, so it changes with either one: level 1 with a drawer step of 2
  // gives "1-2", and without a drawer step "1-". Above level 0 the back button takes the place of
  // the caller's own start accessory.
  return (
    <Drawer
      {...drawerProps}
      buttons={current?.buttons ?? drawerProps.buttons}
      headerAccessoryStart={level > 0 ? { render: renderBackButton } : drawerProps.headerAccessoryStart}
      onRequestClose={close}
      step={`${level}-${drawerProps.step ?? ''}`}
      styles={level > 0 ? styles.levelTwo : styles.levelOne}
      title={current?.title}
    >
      <LevelTwoModalContext value={context}>
        {current && <LevelContent key={level} render={current.render} />}
      </LevelTwoModalContext>
    </Drawer>
  );
}
