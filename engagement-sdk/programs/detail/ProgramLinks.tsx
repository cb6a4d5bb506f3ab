/*
 * Draws the links the member can sign on to, each as a row, a picture or a button, with optional
 * title and description. Only the buttons go through onButtonPress, which picks the analytics
 * event and may hold the link back until the student notice is answered. Rows and pictures go to
 * the view model at once.
 */
import { BodyCopy, H2, H5, Icon, IconNames } from '@components';
import { useState } from 'react';
import { View } from 'react-native';

import { Engagement } from '@core/models';
import { system } from '@platform/system';
import { Touchable } from '@ui';

import { EngagementFeatures, EngagementRoutes } from '../../contract';
import { useFeatures, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import type { DocumentLink } from '../../documents/types/programs';
import { IS_TABLET } from '../../styles';
import { canSignOn } from '../canSignOn';
import { ProgramId } from '../data/programIds';
import type { ProgramUIModel, SsoNavigationPayload } from '../data/types';
import { StudentPVOModal } from '../special/StudentPVOModal';
import { isWellBeingCoach, programAnalytics } from './analytics';
import { ProgramButton } from './ProgramButton';
import { ProgramCustomButton } from './ProgramCustomButton';

/**
 * Compared with the program's id in upper case, so entries here must be in upper case too.
 */
const TELEHEALTH_IDS = ['PVO', 'PVO_LC'];

/** The links of a program, as buttons, pictures or plain links. */
export function ProgramLinks({ program, programId }: { program: ProgramUIModel; programId?: string }) {
  const [viewModel] = useViewModel('programDetail');
  const styles = useStyles().programs.programDetail;
  const hasMyRewards = useFeatures(EngagementFeatures.MYREWARDS);
  // The payload of the pressed button while the notice is open. It also serves as the open flag:
  // undefined means closed.
  const [waiting, setWaiting] = useState<SsoNavigationPayload>();
  const analytics = programAnalytics(program);
  const { content } = program;
  // Filtering comes before numbering, so index 0 is the first link that remains. That one gets the
  // large heading and the primary button, even if the editors' first link was dropped.
  const links = content?.ssoLinks?.filter(({ ssoSubType }) => canSignOn(ssoSubType)) ?? [];
  const code = content?.programId.toUpperCase() ?? '';
  // The hook has to stay on the left of the &&. On the right it would be skipped for other
  // programs, and hooks must run in the same order on each render.
  const isForStudents = useFeatures(EngagementFeatures.STUDENT_TELEHEALTH) && TELEHEALTH_IDS.includes(code);
  const [, { content: notice }] = useViewModel('studentPvoModal');

  // Only one of the two rewards pages is the member's.
  const otherRewards = hasMyRewards ? EngagementRoutes.REWARDS_DOLLARS_EARN : EngagementRoutes.MY_REWARDS;
  // Applies to buttons only; the link's title and description stay. With the rewards feature on, a
  // button to REWARDS_DOLLARS_EARN is hidden and one to MY_REWARDS is kept. For the well-being
  // coach on an iOS tablet all buttons go.
  const isHidden = ({ url }: DocumentLink) =>
    url === otherRewards || (isWellBeingCoach(programId) && system.isIOS && IS_TABLET);

  // Exactly one event is reported, and the order of the tests decides which: an email link of the
  // TAVRIN_COMMUNITY program counts as its button, not as a message to the coach.
  const onButtonPress = (payload: SsoNavigationPayload, { lnkText }: DocumentLink) => {
    if (code === ProgramId.TAVRIN_COMMUNITY) analytics.tavrinCommunityButtonAnalytics(content?.title, lnkText);
    else if (payload.ssoType === Engagement.SsoType.EmailLink && isWellBeingCoach(program.id))
      analytics.wbcSendAnalytics();
    else analytics.programButtonAnalytics(lnkText);
    // Without its text the notice would only stand in the way.
    if (isForStudents && notice) setWaiting(payload);
    else viewModel.onPressSsoLink(payload, program);
  };

  return (
    <>
      {links.map((link, index) => {
        // The row and the picture are tested separately, so a link with both displayLink and
        // customButton is drawn as both, whereas a button appears only when neither is set.
        const { additionalParams, description, displayLink, lnkText, title } = link;
        return (
          <View key={index} style={styles.linkContainer}>
            {displayLink ? (
              <>
                {title ? <H5>{title}</H5> : null}
                <Touchable
                  accessibilityLabel={link.accessibilityLabel || lnkText}
                  onPress={() => {
                    analytics.programLinkAnalytics(lnkText);
                    // The link is passed on as it is, without toPayload.
                    viewModel.onPressSsoLink(link, program);
                  }}
                  role="button"
                  style={styles.linkRow}
                >
                  <Icon name={IconNames.EXTERNAL_LINK} size={20} />
                  <H5 style={styles.linkRowText}>{lnkText}</H5>
                </Touchable>
              </>
            ) : title && index === 0 ? (
              <H2 accessibilityLabel={title} testID={title}>
                {title}
              </H2>
            ) : title ? (
              <BodyCopy>{title}</BodyCopy>
            ) : null}
            {description ? <BodyCopy>{description}</BodyCopy> : null}
            {additionalParams?.customButton ? (
              <ProgramCustomButton {...link} onPress={(payload) => viewModel.onPressSsoLink(payload)} />
            ) : displayLink || isHidden(link) ? null : (
              <ProgramButton
                {...link}
                isPrimaryButton={index === 0}
                onPress={(payload) => onButtonPress(payload, link)}
                programId={content?.programId}
                styles={styles}
              />
            )}
          </View>
        );
      })}
      {isForStudents ? (
        <StudentPVOModal
          onButtonPress={(isContinuing) => {
            // Closes the notice whatever the answer. The variable still holds this render's
            // payload on the next line, so continuing works after the reset, and declining simply
            // drops the link.
            setWaiting(undefined);
            if (isContinuing && waiting) viewModel.onPressSsoLink(waiting, program);
          }}
          show={waiting !== undefined}
        />
      ) : null}
    </>
  );
}
