import { outsideUrl, partnerHost } from '@platform/settings';

/** An outside site: its address, and the domain that the member reads. */
const site = (domain: string, path = '') => ({
  address: outsideUrl(`https://www.${domain}${path}`),
  domain: partnerHost(domain),
});

export const sites = {
  behavioralHealth: site('brevant-behavioral.example', '/find-a-provider'),
  businessReview: site('business-review.example', '/emergency-room-wait-times'),
  dentalVendor: site('ganvire-dental.example', '/find-a-dentist'),
  libertyDental: site('dental-plan.example', '/'),
  medicare: site('medicare-compare.example', '/physicians'),
  ostrel: site('ostrel-health.example', '/find-care'),
  quarrow: site('quarrow-surgery.example', '/centers'),
  telehealthSurvey: site('patient-experience.example', '/wait-times'),
  urgentCareAssociation: site('urgent-care-association.example', '/benchmarking-report'),
  visionVendor: site('veskor-vision.example', '/find-an-eye-doctor'),
};
