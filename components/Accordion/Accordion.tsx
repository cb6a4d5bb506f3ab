/*
 * Draws an accordion whose sections keep their own open state. A section shares that state and its
 * toggle through a context, from which the header takes its arrow and press handler and the body
 * whether to draw at all. Header and body can therefore sit at any depth inside their section.
 * Style overrides do not travel this way: they reach only the part they are given to.
 */
import { createContext, type ReactNode, use, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable, type Overrides } from '@ui';

import { HorizontalRule } from '../HorizontalRule/HorizontalRule';
import { Icon } from '../Icon/Icon';
import { IconNames } from '../Icon/IconNames';
import { accordianSectionChange } from '../LayoutAnimations/layoutAnimations';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { KitText } from '../Typography/KitText';

interface PartProps {
  children?: ReactNode;
  styleOverrides?: Overrides<StyleTree['accordion']>;
}

const selectSheet = (tree: StyleTree) => tree.accordion;

/**
 * The default serves a header or body outside a section: it stays closed, and a press does
 * nothing.
 */
const SectionContext = createContext({ isOpen: false, toggle: () => {} });

/** Holds sections, each of which opens and closes by itself. */
export const Accordion = ({ children, styleOverrides }: PartProps) => (
  <View style={useStyles(selectSheet, styleOverrides).accordion}>{children}</View>
);

export function AccordionSection({ children, expanded = false, styleOverrides }: PartProps & { expanded?: boolean }) {
  const styles = useStyles(selectSheet, styleOverrides);
  // `expanded` is only the initial state; changing it later neither opens nor closes the section.
  const [isOpen, setOpen] = useState(expanded);
  // Keeps the context value the same object until the state changes, so that a mere render of the
  // section does not make its consumers render too. The toggle closes over `isOpen`, which
  // therefore must be a dependency, or every press would set the same value.
  const section = useMemo(() => {
    // The animation is called for first, so that it is prepared when the state change alters the
    // layout.
    const toggle = () => {
      accordianSectionChange();
      setOpen(!isOpen);
    };
    return { isOpen, toggle };
  }, [isOpen]);

  return (
    <SectionContext value={section}>
      <View style={styles.section}>{children}</View>
    </SectionContext>
  );
}

interface AccordionHeaderProps extends PartProps {
  accessibilityLabel?: string;
  horizontalRule?: boolean;
  /** In place of the arrow: the name of an icon or, with `isEdit`, a text. */
  icon?: string;
  /**
   * Shows `icon` as it is written, without looking it up among the icon names.
   */
  isEdit?: boolean;
  /** In place of opening and closing the section. */
  onPress?: () => void;
  testID?: string;
}

/**
 * Compares with the values of the enum, not its keys. A name that is not among them falls back to
 * the arrow.
 */
const isIconName = (name: string | undefined): name is IconNames =>
  Object.values<string | undefined>(IconNames).includes(name);

export function AccordionHeader({
  accessibilityLabel,
  children,
  horizontalRule,
  icon,
  isEdit,
  onPress,
  styleOverrides,
  testID,
}: AccordionHeaderProps) {
  // With an `onPress` of its own the header no longer controls the section, so it also stops
  // announcing it as expanded or collapsed.
  const styles = useStyles(selectSheet, styleOverrides);
  const { isOpen, toggle } = use(SectionContext);
  const arrow = isOpen ? IconNames.ANGLE_UP : IconNames.ANGLE_DOWN;

  return (
    <>
      <Touchable
        accessibilityLabel={accessibilityLabel}
        aria-expanded={onPress ? undefined : isOpen}
        onPress={onPress ?? toggle}
        style={styles.toggleButton}
        testID={testID}
      >
        <View style={styles.header}>
          <View style={layout.content}>{children}</View>
          {isEdit ? (
            <KitText look={styles.editIcon}>{icon}</KitText>
          ) : (
            <Icon name={isIconName(icon) ? icon : arrow} style={styles.icon} />
          )}
        </View>
      </Touchable>
      {/* The body's own border takes its place. */}
      {horizontalRule && !isOpen ? <HorizontalRule styleOverrides={FLUSH} /> : null}
    </>
  );
}

const FLUSH = { horizontalRule: { marginVertical: 0 } };

/**
 * A closed body is unmounted, not hidden, so its children lose their local state on closing.
 */
export function AccordionBody({ children, styleOverrides }: PartProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  return use(SectionContext).isOpen ? <View style={styles.body}>{children}</View> : null;
}

const layout = StyleSheet.create({ content: { flexShrink: 1 } });
