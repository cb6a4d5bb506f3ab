/*
 * Lays out the Medicare and commercial welcome in blocks: video, plan, costs and further benefits.
 * The summary hook supplies the plan, the costs and the flags that hide or add parts, while the
 * headings come from the app's content. Links to further benefits close the drawer before they
 * navigate. The video has its own error boundary, so its failure leaves the other blocks in place.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { formatDate } from '@core/format';
import { AppUrl, Icon } from '@core/models';
import { useUnknownSdkContext } from '@core/sdk';
import { Illustration, ImageLink, InlineBoundary, Text, useHasLargeText } from '@ui';

import { useTavrinContext } from '../../../state';
import { CoverageDetailCard } from './CoverageDetailCard';
import { useOnboardingStyles } from './onboardingStyles';
import { OnboardingVideo } from './OnboardingVideo';
import { useOnboardingBenefitsSummary } from './useOnboardingBenefitsSummary';

/**
 * Shared by the links at normal text size; the column is wider than the picture, 96 against 72,
 * which leaves a gap before the text and lets its own margin be 0.
 */
const withPicture = { container: { marginBottom: 4 }, imageContainer: { width: 96 }, textContainer: { marginLeft: 0 } };

/** Enlarged text needs the picture's room. */
const textOnly = {
  container: withPicture.container,
  imageContainer: { display: 'none' },
  subtitleText: { numberOfLines: 0 },
  titleText: { numberOfLines: 0 },
} as const;

function Block({ children, title }: { children: ReactNode; title: string }) {
  const styles = useOnboardingStyles();
  return (
    <View style={styles.block}>
      <Text h3 role="heading" style={styles.heading}>
        {title}
      </Text>
      {children}
    </View>
  );
}

/**
 * A missing or empty body drops the whole row, so a plan without a group number shows no lone
 * label.
 */
function BenefitsRow({ body, title }: { body?: string; title: string }) {
  const styles = useOnboardingStyles();
  if (!body) return null;
  return (
    <View style={styles.row}>
      <Text h5 style={styles.rowTitle}>
        {title}
      </Text>
      <Text bodySmall style={styles.rowBody}>
        {body}
      </Text>
    </View>
  );
}

/** The welcome to a Medicare or commercial plan. */
export function OnboardingBenefits({ onOnboardingClose }: { onOnboardingClose: () => void }) {
  const content = useTavrinContext().content.onboarding.welcome.benefitsScreen;
  const { getIconNode, navigationHandler } = useUnknownSdkContext();
  // Read outside the video's boundary: an error thrown here takes the whole welcome with it, up to
  // the nearest boundary above.
  const { benefitSummaryData, hasOnboardingMedicare, hideYourCosts, plan } = useOnboardingBenefitsSummary();
  const { costShareDetails, hasEssentialExtras, hasRxHomeDelivery, medicalCostDetails } = benefitSummaryData;

  const hasLargeText = useHasLargeText();

  // A benefit is listed if the plan has it and the app can open its page. With home delivery but
  // no essential extras, and both remaining pages reachable, two links are left: prescriptions,
  // then community resources. The latter applies to every plan, so reachability alone decides. If
  // none is left, the block's heading goes too.
  const features = [
    { ...content.essentialExtras, action: AppUrl.BENEFITS_LANDING, applies: hasEssentialExtras, icon: Icon.LOYALTY },
    { ...content.rxHomeDelivery, action: AppUrl.PRESCRIPTIONS, applies: hasRxHomeDelivery, icon: Icon.IN_TRANSIT },
    { ...content.communityResources, action: AppUrl.COMMUNITY_RESOURCES, applies: true, icon: Icon.HANDSHAKE_HEART },
  ].filter(({ action, applies }) => applies && navigationHandler.canLinkTo(action));

  // The drawer is closed first, as it would otherwise cover the page that opens.
  function open(action: AppUrl) {
    onOnboardingClose();
    navigationHandler.linkTo({ action });
  }

  // Each service gets one card with its copayments ahead of its coinsurance, and a service with
  // neither draws nothing. Service names and actions are used as keys, so they must not repeat
  // within their lists. The costs note belongs to the costs block and disappears with it when
  // hideYourCosts is set.
  return (
    <>
      <Block title={hasOnboardingMedicare ? content.medicareHeading : content.heading}>
        <InlineBoundary>
          <OnboardingVideo />
        </InlineBoundary>
      </Block>
      <Block title={content.yourPlan}>
        <View>
          <BenefitsRow body={plan.planName} title={content.planName} />
          <BenefitsRow body={plan.idNumber} title={content.idNumber} />
          <BenefitsRow body={plan.groupNumber} title={content.groupNumber} />
          <BenefitsRow body={formatDate(plan.effectiveDate)} title={content.effectiveDate} />
        </View>
      </Block>
      {!hideYourCosts && (
        <Block title={content.yourCosts}>
          <CoverageDetailCard coverages={costShareDetails.deductible} title={content.deductible} />
          <CoverageDetailCard coverages={costShareDetails.outOfPocketMaximum} title={content.outOfPocketMaximum} />
          {medicalCostDetails.map(({ coinsurance, copayment, serviceName }) => (
            <CoverageDetailCard key={serviceName} coverages={[...copayment, ...coinsurance]} title={serviceName} />
          ))}
          <Text caption>{content.costsNote}</Text>
        </Block>
      )}
      {features.length > 0 && (
        <Block title={content.moreBenefits}>
          {features.map(({ action, icon, subtitle, title }) => (
            <ImageLink
              key={action}
              image={<Illustration icon={getIconNode(icon)} width={72} />}
              onPress={() => open(action)}
              styles={hasLargeText ? textOnly : withPicture}
              subtitle={subtitle}
              title={title}
            />
          ))}
        </Block>
      )}
    </>
  );
}
