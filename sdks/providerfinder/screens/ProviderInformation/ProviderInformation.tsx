/*
 * Draws one of many kinds of provider information, chosen by the informationType of the route.
 * Each kind has a function that builds its section from the parameters it needs, and only the
 * chosen function is called. A section without its parameter falls back to NoInfo, and those that
 * do not scroll by themselves are put in a ScrollView. The screen title can come from the
 * parameters or from a section that learns it after loading.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';

import { ScrollView } from '@ui';

import { NoInfo } from '../../components/NoInfo/NoInfo';
import { ProviderPlans } from '../../components/ProviderPlans/ProviderPlans';
import { ProviderRecognitions } from '../../components/ProviderRecognitions/ProviderRecognitions';
import { ProviderInformationType as Type } from '../../constants';
import type { ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { ProcedureDetails } from './ProcedureDetails';
import { ProviderAffiliations } from './ProviderAffiliations';
import { RateProvider, ViewRatings } from './RateProvider';
import { CountiesServiced, LicenseNumbers, PharmacyFeatures, ProviderServices, StatesServiced } from './SimpleSections';
import { SpecialtyDetails } from './SpecialtyDetails';

/** These fill the screen and scroll by themselves. */
const WHOLE_SCREEN = [
  Type.AFFILIATIONS,
  Type.INSURANCE_PLANS,
  Type.PROVIDER_REVIEWS,
  Type.RATE_PROVIDER,
  Type.RECOGNITIONS,
];

/** One kind of information about a provider. */
export function ProviderInformation() {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.PROVIDER_INFORMATION>>();
  const { navigation } = useProviderFinderContext();
  // Filled by SpecialtyDetails once its entry is read. The setter keeps its identity between
  // renders, so the effect there that depends on it does not run again for nothing.
  const [specialtyTitle, setSpecialtyTitle] = useState('');
  const { informationType, reviewRatings } = params;
  // A specialty title comes first, then the name from the ratings, and that only for reviews.
  // Otherwise the value is falsy and the effect below leaves the title of the navigator alone.
  const title = specialtyTitle || (informationType === Type.PROVIDER_REVIEWS && reviewRatings?.name);

  useEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  // Typed as a Record over Type, so a new kind does not compile until it has an entry here.
  const sections: Record<Type, () => ReactNode> = {
    // The request is passed again after the spread because the check narrows it to a defined
    // value, which the spread alone would not show to the type checker.
    [Type.AFFILIATIONS]: () =>
      params.affiliationsRequest && (
        <ProviderAffiliations {...params} affiliationsRequest={params.affiliationsRequest} />
      ),
    [Type.COUNTIES_SERVICED]: () =>
      params.countiesServiced && <CountiesServiced countiesServiced={params.countiesServiced} />,
    [Type.INSURANCE_PLANS]: () =>
      params.providerPlansRequest && <ProviderPlans providerPlansRequest={params.providerPlansRequest} />,
    [Type.LICENSE_NUMBERS]: () => params.licenseNumbers && <LicenseNumbers licenseNumbers={params.licenseNumbers} />,
    [Type.PHARMACY_FEATURES]: () =>
      params.pharmacyFeatures && <PharmacyFeatures pharmacyFeatures={params.pharmacyFeatures} />,
    [Type.PROCEDURE]: () =>
      params.providerProcedure && <ProcedureDetails providerProcedure={params.providerProcedure} />,
    // Ratings may be undefined here: both rating sections accept that, so neither falls back to
    // NoInfo.
    [Type.PROVIDER_REVIEWS]: () => <ViewRatings reviewRatings={reviewRatings} />,
    [Type.RATE_PROVIDER]: () => <RateProvider reviewRatings={reviewRatings} />,
    [Type.RECOGNITIONS]: () => (
      <ProviderRecognitions affiliationsRequest={params.affiliationsRequest} recognitions={params.recognitions ?? []} />
    ),
    // Missing services become an empty list, for which ProviderServices draws NoInfo itself, after
    // its analytics hook has been called.
    [Type.SERVICES]: () => <ProviderServices services={params.services ?? []} />,
    [Type.SPECIALTY]: () =>
      params.healthWiseRequest && (
        <SpecialtyDetails healthWiseRequest={params.healthWiseRequest} setSpecialtyTitle={setSpecialtyTitle} />
      ),
    [Type.STATES_SERVICED]: () => params.statesServiced && <StatesServiced statesServiced={params.statesServiced} />,
  };

  // A missing parameter makes the section undefined, which ?? turns into NoInfo. An empty array is
  // truthy, so empty licenseNumbers still draw their section.
  const section = sections[informationType]() ?? <NoInfo infoType={informationType} />;
  // A child with flex: 1, such as the rating site, needs a parent of bounded height, which the
  // content of a ScrollView does not give.
  return WHOLE_SCREEN.includes(informationType) ? section : <ScrollView>{section}</ScrollView>;
}
