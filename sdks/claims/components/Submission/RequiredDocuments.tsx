/*
 * Lists what the papers of a claim must show, either directly in a page or in a drawer behind a
 * link. The link owns the open flag, and the drawer reuses the content of the page and adds a part
 * on international claims. One item renderer serves all the lists. The test kit check changes the
 * wording of the shared part, while the international part reads the same for both flows.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Drawer, Link, List, Text, Tooltip } from '@ui';

import { useClaimsContextOnly, useClaimsContext } from '../../ClaimsContext';
import type { RequiredItem } from '../../content/submission/documentsRequired';
import { ClaimsFeatures } from '../../contract';
import { useTestKitCheck } from '../../hooks/useTestKitCheck';
import { Section } from './Section';

function RequiredItems({ items }: { items: RequiredItem[] }) {
  const { styles } = useClaimsContext('submissionStep');
  // An item with a tooltip body has its title wrapped in the tooltip; otherwise the title is plain
  // text. The description below does not depend on that choice. Titles serve as keys, so they must
  // be unique within one list.
  return (
    <View>
      <List bodySmall>
        {items.map(({ description, title, tooltipBody }) => (
          <View key={title}>
            {tooltipBody ? (
              <Tooltip
                body={tooltipBody}
                size="bodySmall"
                testID="claim.onlineClaimSubmission.stepOne.tooltip"
                title={title}
              >
                {title}
              </Tooltip>
            ) : (
              <Text bodySmall>{title}</Text>
            )}
            {description ? (
              <Text bodySmall style={styles.note}>
                {description}
              </Text>
            ) : null}
          </View>
        ))}
      </List>
    </View>
  );
}

/** What the bill or the receipt of this claim must show. */
export function RequiredDocuments() {
  const { content } = useClaimsContext('onlineClaimViewDocumentRequired');
  // Here description and categoryDescription are arrays of items, not texts. The first section's
  // title is common to both flows; the rest comes from the chosen variant.
  const infoContent = useTestKitCheck(content.medical, content.testKit).updatedContent;
  return (
    <>
      <Section testID="claims.onlineClaimsSubmissionViewDocumentRequiredDrawer.subtitle" title={content.subtitle}>
        <RequiredItems items={infoContent.description} />
      </Section>
      <Section title={infoContent.categoryTitle}>
        <Text bodySmall>{infoContent.categoryHeader}</Text>
        <RequiredItems items={infoContent.categoryDescription} />
      </Section>
    </>
  );
}

interface DrawerProps {
  /**
   * Set by the parent. The drawer has no open state of its own, so onRequestClose must lead to
   * this becoming false.
   */
  isViewDocumentRequiredDrawerVisible: boolean;
  onRequestClose: () => void;
}

function OnlineClaimViewDocumentRequiredDrawer({ isViewDocumentRequiredDrawerVisible, onRequestClose }: DrawerProps) {
  const { content, features } = useClaimsContext('onlineClaimViewDocumentRequired');
  // Needed here only for the drawer's title. RequiredDocuments makes the same check itself, so no
  // variant is passed down and the title still matches the body.
  const infoContent = useTestKitCheck(content.medical, content.testKit).updatedContent;
  // The close button and the drawer's own close request share one handler. The feature flag swaps
  // only the footer; the international items are shown either way.
  return (
    <Drawer
      buttons={[
        {
          onPress: onRequestClose,
          testID: 'claims.onlineClaimsSubmissionViewDocumentRequiredDrawer.closeButton',
          title: content.closeButton,
        },
      ]}
      onRequestClose={onRequestClose}
      title={infoContent.viewDocumentRequiredDrawerTitle}
      visible={isViewDocumentRequiredDrawerVisible}
    >
      <RequiredDocuments />
      <Section title={content.internationalClaimTitle}>
        <Text bodySmall>{content.internationalClaimHeader}</Text>
        <RequiredItems items={content.internationalClaimDescription} />
        <Text bodySmall testID="claims.onlineClaimsSubmissionViewDocumentRequiredDrawer.footer">
          {features.isEnabled(ClaimsFeatures.NON_KVRS_GLOBAL_CLAIMS)
            ? content.internationalClaimFooterNonKvrs
            : content.internationalClaimFooter}
        </Text>
      </Section>
    </Drawer>
  );
}

export function ViewDocumentRequiredLink() {
  const { content, getIconNode } = useClaimsContextOnly();
  // Starts closed, and is local to each link, so two links on a page would open separate drawers.
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <Link
        icon={getIconNode(Icon.HELP)}
        label={content.onlineClaimsSubmissionAttachClaimFile.viewDocumentRequired}
        onPress={() => setIsVisible(true)}
      />
      <OnlineClaimViewDocumentRequiredDrawer
        isViewDocumentRequiredDrawerVisible={isVisible}
        onRequestClose={() => setIsVisible(false)}
      />
    </>
  );
}
