/*
 * Shows up to two blocks, one for the phone and one for the chat, each with its hours and a
 * button. A press first reports the matching analytics event and then hands a link to the view
 * model of the detail page.
 */
import { Button, ButtonType } from '@components';

import { formatPhoneNumber } from '@core/format';
import { AppUrl, Engagement } from '@core/models';

import { useContent } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { useEngagementContextOnly } from '../../EngagementContext';
import type { ProgramUIModel } from '../data/types';
import { programAnalytics } from './analytics';
import { ProgramHours } from './ProgramHours';

const { SsoType } = Engagement;

/** When and how a program can be reached. */
export function ProgramContact({ program }: { program: ProgramUIModel }) {
  const [viewModel] = useViewModel('programDetail');
  const { navigationHandler } = useEngagementContextOnly();
  const { programDetail: texts } = useContent().programs;
  // Only the phone hours get a default: a phone without hours still shows its block, with the text
  // for missing hours. Absent chat hours hide the chat block, while an empty list keeps it with
  // that same text.
  const { chatHours, phone, phoneHours = [] } = program;
  const analytics = programAnalytics(program);
  return (
    <>
      {phone ? (
        <ProgramHours hours={phoneHours} notAvailable={texts.na} title={texts.hoursOperationLabel}>
          <Button
            buttonText={`${texts.call} ${formatPhoneNumber(phone)}`}
            onPress={() => {
              analytics.wbcPhoneAnalytics();
              // The number is passed on as it came; only the button text has it formatted.
              viewModel.onPressSsoLink({ additionalParams: { phone }, ssoType: SsoType.CallLink });
            }}
            styleOverrides={ownWidth}
            type={ButtonType.LARGE_SECONDARY_ACTIVE}
          />
        </ProgramHours>
      ) : null}
      {chatHours ? (
        <ProgramHours hours={chatHours} notAvailable={texts.na} title={texts.chatHours}>
          {navigationHandler.canLinkTo(AppUrl.CHATBOT) ? (
            <Button
              buttonText={texts.chat}
              onPress={() => {
                analytics.wbcChatAnalytics();
                // Unlike the call, the chat link is passed together with its program.
                viewModel.onPressSsoLink({ ssoType: SsoType.ChatLink }, program);
              }}
              styleOverrides={ownWidth}
              type={ButtonType.LARGE_SECONDARY_ACTIVE}
            />
          ) : null}
        </ProgramHours>
      ) : null}
    </>
  );
}

const ownWidth = { stretchGuard: { flex: 0 } };
