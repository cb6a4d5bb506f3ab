/*
 * Provides the two drawers of the opt-out: one asks for confirmation, the other offers another
 * try. Neither keeps state: the caller decides through showing whether a drawer is up, and hears
 * of presses through the callbacks. Both take their styles from useDrawerLook and their buttons
 * from DrawerButtons.
 */
import { BottomDrawer, Button, ButtonType } from '@components';

import { useContent, useStyles } from '../../core/hooks';

interface DrawerButton {
  label: string;
  onPress: () => void;
}

/** The look that the questionnaires' drawers have in common. */
export function useDrawerLook() {
  const styles = useStyles().questionnaireBottomDrawer;
  return {
    closeButton: styles.closeButton,
    titleText: styles.drawerTitleText,
    titleTextSmall: styles.drawerTitleText,
    tooltipBody: styles.drawerBodyText,
    tooltipHeader: styles.tooltipHeader,
  };
}

function DrawerButtons({ buttons }: { buttons: DrawerButton[] }) {
  const styles = useStyles().questionnaireBottomDrawer;
  // The order of the list sets the look: the first button is primary, the rest secondary. The
  // label is also key and test id, so labels must differ within a drawer.
  return buttons.map(({ label, onPress }, index) => (
    <Button
      buttonText={label}
      key={label}
      onPress={onPress}
      styleOverrides={{ buttonContainer: styles.buttonContainer, stretchGuard: styles.buttonStretchGuard }}
      testID={label}
      type={index === 0 ? ButtonType.LARGE_PRIMARY_ACTIVE : ButtonType.LARGE_SECONDARY_ACTIVE}
    />
  ));
}

interface OptoutBottomDrawerProps {
  drawerContent: { buttonNegative: string; buttonPositive: string; drawerDescription: string; drawerTitle: string };
  /**
   * Belongs to the negative button, apart from onClosePressed, which the drawer itself gets.
   */
  onCancel: () => void;
  onClosePressed: () => void;
  onOptout: () => void;
  showing: boolean;
}

/** Asks whether the questionnaire may go for good. */
export function OptoutBottomDrawer({
  drawerContent,
  onCancel,
  onClosePressed,
  onOptout,
  showing,
}: OptoutBottomDrawerProps) {
  // Agreeing comes first and so gets the primary look. The buttons only call their handlers, and
  // the caller has to lower showing.
  return (
    <BottomDrawer
      body={drawerContent.drawerDescription}
      onClosePressed={onClosePressed}
      showing={showing}
      showTavrin
      styleOverrides={useDrawerLook()}
      title={drawerContent.drawerTitle}
    >
      <DrawerButtons
        buttons={[
          { label: drawerContent.buttonPositive, onPress: onOptout },
          { label: drawerContent.buttonNegative, onPress: onCancel },
        ]}
      />
    </BottomDrawer>
  );
}

interface QuestionTryAgainDrawerProps {
  onClosePressed: () => void;
  onTryAgain: () => void;
  showing: boolean;
}

/**
 * Has a single button, for the retry. The way out without retrying is onClosePressed.
 */
export function QuestionTryAgainDrawer({ onClosePressed, onTryAgain, showing }: QuestionTryAgainDrawerProps) {
  const { drawer } = useContent().questionnaire.digitalQuestionnaireContent;
  return (
    <BottomDrawer
      body={drawer.desc.tryAgain}
      onClosePressed={onClosePressed}
      showing={showing}
      showTavrin
      styleOverrides={useDrawerLook()}
      title={drawer.title.tryAgain}
    >
      <DrawerButtons buttons={[{ label: drawer.tryAgain, onPress: onTryAgain }]} />
    </BottomDrawer>
  );
}
