/*
 * Draws one provider's cell in a comparison row. The hook prepares a section for the row, and its
 * view type selects the branch: a link, a drawer opened by a link, ratings, affiliations, office
 * hours or plain text. The branches draw on different parts of that section, and each falls back
 * to the same "not available" element when its part is missing or empty. The hook also holds the
 * open state of the two drawers.
 */
import { View } from 'react-native';

import { openMailApp, openOutside } from '@core/device';
import { formatPhoneNumber } from '@core/format';
import { Icon } from '@core/models';
import { Drawer, ExternalLink, Link, List, Text } from '@ui';

import { PageInDrawer } from '../../components/PageInDrawer/PageInDrawer';
import { PFInlineErrorBoundary } from '../../components/PFInlineErrorBoundary/PFInlineErrorBoundary';
import { CompareProviderAffiliations } from '../../components/ProviderAffiliations/CompareProviderAffiliations';
import { InsurancePlansDrawer } from '../../components/ProviderPlans/InsurancePlansDrawer';
import { CompareProviderRatings } from '../../components/ProviderRatings/CompareProviderRatings';
import { ProviderRecognitions } from '../../components/ProviderRecognitions/ProviderRecognitions';
import { useFormatProviderHours } from '../../hooks/useFormatProviderHours';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { ViewType } from './compareRow';
import { type CompareProviderInfoProps, useCompareProvierInfo } from './useCompareProvierInfo';

/**
 * A component of its own, so that the hours hook runs only in cells that show hours; the switch
 * below could not call a hook in one branch.
 */
function OfficeHours({ provider }: Pick<CompareProviderInfoProps, 'provider'>) {
  const { content, styles } = useProviderFinderContextOnly();
  const { text } = styles.compareProviderInfo;
  // The hook returns a formatting function, which is called at once. Missing hours become an empty
  // list, and a provider that is always open gets one line instead of a line pair for each day.
  const { alwaysOpen, expandedHours } = useFormatProviderHours()(provider.officeHours ?? [], provider.open24Hours);
  return alwaysOpen ? (
    <Text style={text}>{content.providerDetailsWrapper.alwaysOpen}</Text>
  ) : (
    expandedHours.map(({ day, hours }) => (
      <View key={day}>
        <Text bodySmall bold style={text}>
          {day}
        </Text>
        <Text bodySmall style={text}>
          {hours}
        </Text>
      </View>
    ))
  );
}

/** One provider's cell of a row. */
export function CompareProviderInfo(props: CompareProviderInfoProps) {
  const { provider } = props;
  const cell = useCompareProvierInfo(props);
  const { content, getIconNode, infoNotAvailable, providerSection, styles } = cell;
  const { affiliationsRequest, list = [], plans, rating, texts = [], viewType } = providerSection;
  // With no texts this is undefined, so the phone, email and website branches test this one value
  // before making a link. They ignore further texts.
  const [first] = texts;
  // The columns repeat the same visible labels, so the provider's name is added for screen readers
  // to tell one link from the other.
  const named = (label: string) => `${label}, ${provider.providerName}`;

  switch (viewType) {
    case ViewType.Affiliations:
      return affiliationsRequest ? (
        <PFInlineErrorBoundary>
          <CompareProviderAffiliations affiliationsRequest={affiliationsRequest} providerName={provider.providerName} />
        </PFInlineErrorBoundary>
      ) : (
        infoNotAvailable
      );
    // The label shows the formatted number, while the handler receives the number as it came.
    case ViewType.AfterHoursPhone:
      return first ? (
        <Link
          accessibilityLabel={named(formatPhoneNumber(first))}
          icon={getIconNode(Icon.PHONE)}
          label={formatPhoneNumber(first)}
          onPress={() => cell.onAfterHoursPhonePress({ afterHoursPhone: first })}
          small
          styles={styles.link}
        />
      ) : (
        infoNotAvailable
      );
    case ViewType.Email:
      return first ? (
        <Link
          accessibilityLabel={named(content.sendEmail)}
          label={content.sendEmail}
          onPress={() => openMailApp(first)}
          small
          styles={styles.link}
        />
      ) : (
        infoNotAvailable
      );
    // The link carries the button role because it opens a drawer and does not lead elsewhere. The
    // drawer is rendered beside it whenever there are plans, and receives the request rather than
    // loaded plans; the hook's flag alone shows or hides it.
    case ViewType.InsurancePlan:
      return plans ? (
        <>
          <Link
            accessibilityLabel={named(plans.content)}
            label={plans.content}
            onPress={() => cell.setShowInsurancePlans(true)}
            role="button"
            styles={styles.link}
            testID={cell.testId(`plans-${cell.dataIndex}`)}
          />
          <InsurancePlansDrawer
            insurancePlansRequest={plans.request}
            isVisible={cell.showInsurancePlans}
            onRequestClose={() => cell.setShowInsurancePlans(false)}
          />
        </>
      ) : (
        infoNotAvailable
      );
    case ViewType.Link:
      return first ? (
        <ExternalLink
          accessibilityLabel={named(content.visitWebsite)}
          label={content.visitWebsite}
          onPress={() => openOutside(first)}
          small
          styles={styles.link}
        />
      ) : (
        infoNotAvailable
      );
    case ViewType.OfficeHours:
      // The open-all-day flag is enough on its own, even with an empty list. The list only tells
      // whether there is anything to show, since OfficeHours formats the hours from the provider
      // itself.
      return provider.open24Hours || list.length > 0 ? <OfficeHours provider={provider} /> : infoNotAvailable;
    // The section supplies the rating content and whether reviews are shown; the settings and
    // press handlers come from the hook, and the provider is passed whole.
    case ViewType.Rating:
      return rating ? (
        <PFInlineErrorBoundary>
          <CompareProviderRatings
            allowZelisRatings={cell.allowZelisRatings}
            brand={cell.brand}
            content={rating.content}
            dataIndex={cell.dataIndex}
            onRatingPress={cell.onRatingPress}
            onReviewPress={cell.onReviewPress}
            prefix={cell.prefix}
            provider={provider}
            showReview={rating.showReview}
          />
        </PFInlineErrorBoundary>
      ) : (
        infoNotAvailable
      );
    // The link joins the list into one label, so two entries "A" and "B" read "A, B". The drawer
    // takes its details from the provider's recognitions, not from that list.
    case ViewType.RecognitionAwards:
      return list.length > 0 ? (
        <>
          <Link
            accessibilityLabel={named(list.join(', '))}
            label={list.join(', ')}
            onPress={() => cell.setShowRecognitions(true)}
            role="button"
            small
            styles={styles.link}
          />
          <Drawer
            onRequestClose={() => cell.setShowRecognitions(false)}
            scrollViewEnabled={false}
            title={content.recognitions}
            visible={cell.showRecognitions}
          >
            <PageInDrawer>
              <ProviderRecognitions recognitions={provider.recognitions ?? []} />
            </PageInDrawer>
          </Drawer>
        </>
      ) : (
        infoNotAvailable
      );
    // Covers the view types without a branch of their own. Texts come first and the list after
    // them, and either is enough: two texts with an empty list give two lines and no list. Each
    // line is its own key, so the lines of a cell should differ.
    default:
      if (texts.length === 0 && list.length === 0) return infoNotAvailable;
      return (
        <>
          {texts.map((line) => (
            <Text key={line} style={styles.text}>
              {line}
            </Text>
          ))}
          {list.length > 0 && (
            <View>
              <List bodySmall>{list}</List>
            </View>
          )}
        </>
      );
  }
}
