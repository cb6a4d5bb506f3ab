/*
 * Puts together the overview of a provider's details: alerts, contact, hours, ratings, quick
 * facts, network notices and links to further information. The provider comes from the details
 * context, while `locations` is passed in and supplies the office hours and services, which can
 * change once its request is answered. The sections get their data from here or from context and
 * do not depend on each other.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { NavigationLink, SubsectionHeader } from '@ui';
import { MarkdownRenderer } from '@ui/markdown';

import { ProviderInformationType as Type } from '../../constants';
import { Screen } from '../../navigation/routes';
import { useProviderFinderContext, useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { getProviderDetailsType, ProviderDetailsType } from '../../utils/providerDetailsType';
import { Alerts } from '../Alerts/Alerts';
import { PFInlineErrorBoundary } from '../PFInlineErrorBoundary/PFInlineErrorBoundary';
import { useProviderDetailsContext } from '../ProviderDetails/ProviderDetailsContext';
import { useInformationLinks } from '../ProviderDetails/useInformationLinks';
import type { ProviderLocationsInfo } from '../ProviderDetails/useProviderLocationsInfo';
import { ReportFeedback } from '../ReportIncorrectData/ReportFeedback';
import { ReportIncorrectData } from '../ReportIncorrectData/ReportIncorrectData';
import { VirtualProviderConnect } from '../VirtualProviderConnect/VirtualProviderConnect';
import { OfficeHours } from './OfficeHours';
import { ProviderContactInfo } from './ProviderContactInfo';
import { ProviderQuickFacts } from './ProviderQuickFacts';
import { ProviderRatingsDetails } from './ProviderRatingsDetails';

/** Who of a hospital's staff is in the plan's network. */
function FacilityNotices({ codes }: { codes: string[] }) {
  // The wider type allows a lookup by any code and makes plain that the result may be undefined.
  const texts: Partial<Record<string, string>> = useProviderFinderContextOnly().content.facility;
  const { getIcon, styles } = useProviderFinderContext('providerOverview');
  // A code without a text adds nothing, so of one known and one unknown code a single notice is
  // left.
  const notices = codes.flatMap((code) => texts[code] ?? []);
  // Without this, the icon would stand alone beside an empty column. It has to come after the
  // hooks, which must run in the same order on each render.
  if (notices.length === 0) return null;
  return (
    <View style={styles.facilityContainer}>
      {getIcon(Icon.HOSPITAL_3, { style: styles.facilityIcon })}
      <View style={styles.facilityText}>
        {notices.map((notice) => (
          <MarkdownRenderer content={notice} key={notice} renderOptions={{ bodyPreset: 'bodySmall' }} />
        ))}
      </View>
    </View>
  );
}

export function ProviderOverview({ locations }: { locations: ProviderLocationsInfo }) {
  const { content, styles, testId } = useProviderFinderContext('providerOverview');
  const { providerDetails } = useProviderDetailsContext();
  const openInformation = useInformationLinks();
  // The default lets `FacilityNotices` take a list in every case; an empty one draws nothing.
  const { networkNoticeCodes = [], open24Hours, providerFlags, specialty, typeCodes } = providerDetails;
  const isPharmacy = getProviderDetailsType(providerDetails) === ProviderDetailsType.PHARMACY;

  // A plain function that returns an element. As a component defined in here it would be a new
  // type on each render, and React would mount the links anew. Only the link to services passes
  // `services` along; for the others it is undefined.
  const link = (type: Type, label: string, services?: string[]) => (
    <NavigationLink label={label} onPress={() => openInformation(type, { services })} testID={testId(type)} />
  );

  // The ratings have an error boundary to themselves, so that an error while they render does not
  // take down the rest of the overview. A pharmacy has no link to affiliations, while insurance
  // plans and services are linked for each type.
  return (
    <View style={styles.container}>
      <ReportFeedback />
      <Alerts
        providerFlags={providerFlags}
        providers={[providerDetails]}
        providerTypeCodes={typeCodes}
        screen={Screen.VELTRACE_PROVIDER_DETAIL}
        taxonomies={specialty?.taxonomies?.map(({ code }) => code)}
      />
      <VirtualProviderConnect provider={providerDetails} />
      <ProviderContactInfo locations={locations} providerDetails={providerDetails} />
      <OfficeHours officeHours={locations.officeHours} open24Hours={open24Hours} />
      <PFInlineErrorBoundary>
        <ProviderRatingsDetails providerDetails={providerDetails} />
      </PFInlineErrorBoundary>
      <SubsectionHeader title={content.quickFacts} />
      <ProviderQuickFacts providerDetails={providerDetails} />
      <FacilityNotices codes={networkNoticeCodes} />
      <View>
        {!isPharmacy && link(Type.AFFILIATIONS, content.affiliations)}
        {link(Type.INSURANCE_PLANS, content.insurancePlans)}
        {link(Type.SERVICES, content.services, locations.services)}
      </View>
      <ReportIncorrectData />
    </View>
  );
}
