/*
 * Offers the link to the nurse line and the drawer that tells its hours and number. NurseLine
 * requests nothing itself: it reads nurseHelpLineLink from the questionnaireWelcome view model,
 * whose getNurseContent fills it. Only the question whether the drawer is open is kept locally.
 */
import { BottomDrawer } from '@components';
import { useState } from 'react';

import { callPhoneNumber } from '@core/device';
import { formatPhoneNumber } from '@core/format';
import { Link } from '@ui';

import { useContent, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';

interface TalkToNurseViewProps {
  /** The number. */
  body?: string;
  /** The working hours. */
  heading?: string;
  onClosePressed: () => void;
  showing: boolean;
}

/**
 * Number and hours are both optional, and only the title comes from the shared content.
 */
export function TalkToNurseView({ body, heading, onClosePressed, showing }: TalkToNurseViewProps) {
  const { title } = useContent().questionnaire.talkToNurseViewContent;
  const styles = useStyles().talkToNurseView;
  return (
    <BottomDrawer
      body={body}
      heading={heading}
      onClosePressed={onClosePressed}
      showing={showing}
      showTavrin
      styleOverrides={{
        closeButton: styles.closeButton,
        titleTextSmall: styles.titleText,
        tooltipBody: styles.tooltipBody,
        tooltipHeader: styles.tooltipHeader,
      }}
      title={title}
    />
  );
}

interface NurseHelpLineLinkProps {
  /** Chooses the colors. */
  isWelcomeView?: boolean;
  onPress: () => void;
  showLink: boolean;
}

/**
 * Draws what it is told and leaves the press to its caller. The text is also the test id, so a new
 * wording changes both.
 */
export function NurseHelpLineLink({ isWelcomeView, onPress, showLink }: NurseHelpLineLinkProps) {
  const { needHelpLink } = useContent().questionnaire.nurseHelpLineLinkContent;
  const styles = useStyles().nurseHelpLineLink;
  // Returns after the hooks, so hiding and showing the link does not change their order.
  if (!showLink) return null;
  return (
    <Link
      label={needHelpLink}
      onPress={onPress}
      role="link"
      styles={
        isWelcomeView
          ? { container: styles.welcomeLinkContainer, label: styles.linkColor }
          : { container: styles.linkContainer, label: styles.welcomeLinkColor }
      }
      testID={needHelpLink}
    />
  );
}

/** The link to the nurse line. It dials while the line is open, and tells its hours and number otherwise. */
export function NurseLine({ isWelcomeView, onPress }: Pick<NurseHelpLineLinkProps, 'isWelcomeView' | 'onPress'>) {
  const [, { nurseHelpLineLink }] = useViewModel('questionnaireWelcome');
  const { programs, showLink, showPopup, workingHours } = nurseHelpLineLink;
  const [isOpen, setOpen] = useState(false);

  const onLinkPress = () => {
    // Runs first and for every press, so the caller hears of it whether a call or the drawer
    // follows.
    onPress();
    // The popup goes before dialing, even when a number is known. Before the program has arrived,
    // showPopup is false and programs is undefined, hence the check for a phone.
    if (showPopup) setOpen(true);
    else if (programs?.phone) callPhoneNumber(programs.phone);
  };

  return (
    <>
      <NurseHelpLineLink isWelcomeView={isWelcomeView} onPress={onLinkPress} showLink={showLink} />
      <TalkToNurseView
        body={formatPhoneNumber(programs?.phone)}
        heading={workingHours}
        onClosePressed={() => setOpen(false)}
        showing={isOpen}
      />
    </>
  );
}
