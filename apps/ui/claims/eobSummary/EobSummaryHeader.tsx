/*
 * Draws the top of the EOB list: the title with the type of EOB filled in, a link to the paperless
 * settings and a description. The link is offered only if navigation to its destination is
 * possible. On mobile the description starts short and can be expanded, while a wide window shows
 * the full text without a button. The type of EOB picks both the name used in the texts and the
 * description template.
 */
import { useNavigationHandler } from '@microapps/runtime';
import { Button, formatLabelJsx, Text } from '@microapps/ui';
import { ClaimType } from '@models/lib/claims';
import { useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

/**
 * Knows nothing of the destination. The parent decides whether this is drawn at all and where a
 * press leads.
 */
function PaperlessEobSection({ onPress }: { onPress: () => void }) {
  const { analyticsId, content, isMobile, styles, testId } = useClaimsMicroappContext('paperlessEobSection');
  return (
    <View style={styles.container}>
      <Text color="Schemes/On Surface Variant" style={styles.text}>
        {content.tiredOfMail}
      </Text>
      <Button
        accessibilityLabel={content.managePaperlessEOBs}
        alignLeft={isMobile}
        analytics={analyticsId`manage-paperless-eobs-click`}
        icon="file-document-outline"
        label={content.managePaperlessEOBs}
        noPadding
        onPress={onPress}
        role="link"
        testID={testId`manage-paperless-eobs-button`}
        variant="text"
      />
    </View>
  );
}

function Description({ eobType }: { eobType: ClaimType }) {
  const { analyticsId, content, isMobile, testId } = useClaimsMicroappContext('eobSummaryHeader');
  // Matters on mobile only, since a wide window shows the full text whatever the state is.
  const [isExpanded, setIsExpanded] = useState(false);
  const { descriptions, mainSection } = content;
  // Dental alone has a template of its own; the other types share the standard one and differ only
  // by the name filled in. The full text goes through formatLabelJsx because its note is an
  // element, which a plain string could not hold. The short text needs only the name.
  const template = descriptions[eobType === ClaimType.Dental ? 'dentalEobTemplate' : 'standardEobTemplate'];
  const typeName = mainSection.featureTypes[eobType];
  // The button tells what the next press does, not the present state: while the text is expanded
  // it offers to show less.
  const more = isExpanded
    ? { accessibilityLabel: content.showLessAccessibilityLabel, icon: 'minus-circle-outline', label: content.showLess }
    : { accessibilityLabel: content.showMoreAccessibilityLabel, icon: 'plus-circle-outline', label: content.showMore };
  return (
    <View>
      <Text>
        {isExpanded || !isMobile
          ? formatLabelJsx(template.fullDescription, {
              eobType: typeName,
              noteBold: (
                <Text emphasis variant="labelLarge">
                  {mainSection.note}
                </Text>
              ),
            })
          : formatLabel(template.shortDescription, { eobType: typeName })}
      </Text>
      {isMobile && (
        <Button
          {...more}
          alignLeft
          analytics={analyticsId`${eobType}-${isExpanded ? 'show-less' : 'show-more'}-click`}
          aria-expanded={isExpanded}
          noPadding
          onPress={() => setIsExpanded(!isExpanded)}
          testID={testId`show-more-button`}
          variant="text"
        />
      )}
    </View>
  );
}

/** What the list holds, and the way to EOBs without paper. */
export function EobSummaryHeader({ eobType }: { eobType: ClaimType }) {
  const { content, isMobile, styles, testId } = useClaimsMicroappContext('eobSummaryHeader');
  const { canNavigate, navigate } = useNavigationHandler();
  const { featureTypes, title } = content.mainSection;
  const destination = 'profile/manage-paperless-eob';
  // The check and the press use the same destination, so the link cannot be offered for one path
  // and open another. If navigation is refused, this is false, which React draws as nothing. The
  // element is placed once, beside the title on a wide window or below the title row on mobile.
  const paperless = canNavigate(destination) && <PaperlessEobSection onPress={() => navigate(destination)} />;
  return (
    <View style={styles.container} testID={testId`container`}>
      <View style={styles.titleRow}>
        <Text heading={2} style={styles.title} testID={testId`page-heading`} variant="headlineSmall">
          {formatLabel(title, { eobType: featureTypes[eobType] })}
        </Text>
        {!isMobile && paperless}
      </View>
      {isMobile && paperless}
      <Description eobType={eobType} />
    </View>
  );
}
