/*
 * Shows the Medicaid welcome as a list of accordions, filled from the app's content. The hook
 * prepares the sections and a copy of the SDK context whose links first close the drawer; the
 * component provides that copy to the rendered blocks, so a link inside them needs no knowledge of
 * the drawer.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { AppUrl, type ContentBlock } from '@core/models';
import { CommonContext, useUnknownSdkContext } from '@core/sdk';
import { Accordion, ContentRenderer, Text } from '@ui';

import { useTavrinContext } from '../../../state';

const plainAccordion = {
  contentContainer: { backgroundColor: undefined, paddingHorizontal: 0, paddingTop: 0 },
  label: { numberOfLines: 0 },
};
const closeSpacing = { bodySmall: { marginBottom: 0 }, linkContainer: { marginBottom: 0, marginTop: 0 } };

/**
 * The callback is a dependency of the memo below, so a caller that passes a new function at each
 * render also gets a new context each time.
 */
function useMedicaidOnboarding(onOnboardingClose: () => void) {
  const content = useTavrinContext().content.onboarding.medicaidOnboarding;
  const common = useUnknownSdkContext();
  const { claims, idCard, liveChat, pcp, reroRaro } = content.section;

  // A link inside a section closes the drawer, which would otherwise cover its destination.
  const closingContext = useMemo(
    (): typeof common => ({
      ...common,
      navigationHandler: {
        // This handler replaces the original outright and offers just these three methods. Each
        // calls through the original object, which keeps its own this.
        canLinkTo: (action) => common.navigationHandler.canLinkTo(action),
        linkTo: (target) => {
          // Closing comes first, then the original handler navigates, so the wrapper never calls
          // itself.
          onOnboardingClose();
          common.navigationHandler.linkTo(target);
        },
        requestHideChat: (navigation) => common.navigationHandler.requestHideChat(navigation),
      },
    }),
    [common, onOnboardingClose],
  );

  // One answer decides the chat section's text. The section is shown either way, with other blocks
  // when chat cannot be reached.
  const canChat = common.navigationHandler.canLinkTo(AppUrl.CHATBOT);
  // The array's order is the order on screen. The type serves as the accordion's key and ends its
  // test id, as in medicaidOnboarding.section.pcp.
  const featureSet: { blocks: ContentBlock[]; title: string; type: keyof typeof content.section }[] = [
    {
      blocks: canChat ? liveChat.liveChatSectionContent : liveChat.noChatSectionContent,
      title: liveChat.title,
      type: 'liveChat',
    },
    { blocks: pcp.pcpSectionContent, title: pcp.title, type: 'pcp' },
    { blocks: claims.claimsSectionContent, title: claims.title, type: 'claims' },
    { blocks: reroRaro.reroRaroSectionContent, title: reroRaro.title, type: 'reroRaro' },
    { blocks: idCard.idCardSectionContent, title: idCard.title, type: 'idCard' },
  ];
  return { closingContext, content, featureSet };
}

export function MedicaidOnboarding({ onOnboardingClose }: { onOnboardingClose: () => void }) {
  const { closingContext, content, featureSet } = useMedicaidOnboarding(onOnboardingClose);
  return (
    <CommonContext source="medicaidOnboarding" value={closingContext}>
      <Text bodySmall>{content.description}</Text>
      <View>
        {featureSet.map(({ blocks, title, type }) => (
          <Accordion key={type} label={title} styles={plainAccordion} testID={`medicaidOnboarding.section.${type}`}>
            <ContentRenderer noScrollView content={blocks} styles={closeSpacing} />
          </Accordion>
        ))}
      </View>
    </CommonContext>
  );
}
