/*
 * Checks what branding gives a member of either business line: logo and colors, links, portal
 * addresses and texts. The small helpers at the top build a member, pick the factory for the
 * member's line and read one part of the result, so most tests compare plain values. Broad loops
 * prove that each brand, state and plan has the required settings, and single cases pin down the
 * exceptions.
 */
import {
  Brand,
  Business,
  Environment,
  type Language,
  type MemberContext,
  PlanCode,
  State,
  TolvaStateCode,
} from '@core/models';
import { consoleLog } from '@core/utils';
import { colors, legibleColor } from '@ui';

import { createCommercialBranding } from './commercial';
import { getWebviewUrl } from './shared/appConfig';
import { ImageAsset } from './shared/branding';
import { type ContentArea, mergeContentOverrides, tavrinContent } from './shared/content';
import { createTheme, mapBrandingToStyles, mapBrandingToTextColors } from './shared/theme';
import { createTolvaBranding } from './tolva';

const logger = { debug: jest.fn(), error: jest.fn(), info: jest.fn(), warn: jest.fn() };

/**
 * The primary brand is also the only entry in brandCodes. Without a state, a brand falls back to
 * the links it gives when none is known.
 */
const commercial = (primaryBrand: Brand, state?: State): MemberContext => ({
  brand: { brandCodes: [primaryBrand], primaryBrand },
  business: Business.COMMERCIAL,
  state,
});
const tolva = (state?: TolvaStateCode, planCode?: PlanCode): MemberContext => ({
  business: Business.TOLVA,
  planCode,
  state,
});

/**
 * Branding is built anew on each call, so no test sees the result of another.
 */
const brandingOf = (member: MemberContext) =>
  (member.business === Business.TOLVA ? createTolvaBranding : createCommercialBranding)({ logger }, member);

const themeOf = (member: MemberContext) =>
  createTheme({ branding: brandingOf(member), getAppContent: () => tavrinContent.EN, getIcon: () => <></> });

/**
 * Unless a test says otherwise, links are those of a signed-in member in PROD, in English.
 */
const linksOf = (
  member: MemberContext,
  { environment = Environment.PROD, language = 'EN' as Language, loggedIn = true } = {},
) => brandingOf(member).getAppConfig({ environment, language, loggedIn }).externalUrls;

function textsOf(member: MemberContext, area: ContentArea, language: Language = 'EN') {
  // The brand code comes from the branding, not from the member, since a Tolva member made here
  // carries no brand at all.
  const { brandCode, contentOverrides } = brandingOf(member);
  return mergeContentOverrides(contentOverrides[language][area] ?? {}, { ...member, brand: brandCode });
}

const { FL, KS, KY, NC, NY, SC, TX, WI } = TolvaStateCode;

/**
 * One member without a state, one for each state, and one for each plan. A plan gets the first
 * state whose code begins its name; if none does, the member has a plan but no state.
 */
const tolvaMembers = [
  tolva(),
  ...Object.values(TolvaStateCode).map((state) => tolva(state)),
  ...Object.values(PlanCode).map((plan) =>
    tolva(
      Object.values(TolvaStateCode).find((state) => plan.startsWith(state)),
      plan,
    ),
  ),
];

beforeEach(() => {
  jest.spyOn(consoleLog, 'info').mockImplementation();
  jest.spyOn(consoleLog, 'warn').mockImplementation();
});

// Columns are name, member, brand code, logo, primary color and default gradient. ZEK has links
// but no look of its own and so shows QOV's, and the FLMCD_BHA plan changes the look within its
// state.
test.each([
  ['QOV', commercial(Brand.QOV), 'QOV', 'brevantTarnelLogo', '#286CE2', ['#459DFF', '#114181']],
  ['MLV', commercial(Brand.MLV), 'MLV', 'melvaneLogo', '#2E5CC0', ['#1A3673', '#2E5CC0']],
  ['a brand without a look', commercial(Brand.ZEK), 'QOV', 'brevantTarnelLogo', '#286CE2', ['#459DFF', '#114181']],
  ['Texas', tolva(TX), 'MLV', 'melvaneLogo', '#2E5CC0', ['#1A3673', '#2E5CC0']],
  ['Florida', tolva(FL), null, 'plimsa/logo', '#002D74', ['#002D74', '#001B45']],
  ['Florida BHA', tolva(FL, PlanCode.FLMCD_BHA), null, 'brisel/logo', '#AC202B', ['#AC202B', '#D1202F']],
  ['North Carolina', tolva(NC), 'arvelle', 'northCarolina/logo', '#007EA8', ['#007EA8', '#004B64']],
  [
    'western New York',
    tolva(NY, PlanCode.WNYMCD_WESTERN_NEW_YORK_CHIP),
    'WNY',
    'serrant/logo',
    '#0084D4',
    ['#084266', '#0084D4'],
  ],
  ['no state', tolva(), 'brevant', 'brevantMedicaid/logo', '#0079C2', ['#002E58', '#0079C2']],
])('a member of %s gets their logo and colors', (_name, member, brandCode, logo, primary, gradient) => {
  const branding = brandingOf(member);
  expect(branding.brandCode).toBe(brandCode);
  expect(JSON.stringify(branding.getImage(ImageAsset.BRAND_LOGO))).toContain(`${logo}.png`);

  const theme = themeOf(member);
  expect(theme.colorScheme).toMatchObject({ gradients: { default: gradient }, primary });
  const kitColors = mapBrandingToStyles(member.business, theme);
  // The button takes the primary color after legibleColor has been applied, so it can differ from
  // the color in the theme.
  expect(kitColors.button.base.background).toBe(legibleColor(primary));
  // Serializing the whole result searches nested styles too: the kit's own primary color must not
  // be left anywhere.
  expect(JSON.stringify(kitColors)).not.toContain(colors.PRIMARY);
});

// The last column lists the colors that the mapping has to replace, as given before the change. An
// empty list means that every color is drawn as it is.
test.each([
  ['QOV', commercial(Brand.QOV), []],
  ['Florida', tolva(FL), ['#009EB9']],
  ['western New York', tolva(TolvaStateCode.WNYMCD), ['#0084D4']],
])('text in the colors of %s is darkened only where they are too light', (_name, member, tooLight) => {
  const changed = [...mapBrandingToTextColors(themeOf(member))].filter(([given, drawn]) => given !== drawn);
  expect(changed.map(([given]) => given)).toEqual(tooLight);
});

// Covers the full product of members, environments, languages and login statuses, because each
// combination can select a different configuration. It asks that the settings exist with the right
// type, not that they have particular values.
test('every brand and state has a whole configuration in every environment, language and login status', () => {
  for (const member of [...Object.values(Brand).map((brand) => commercial(brand)), ...tolvaMembers]) {
    const branding = brandingOf(member);
    for (const environment of Object.values(Environment)) {
      for (const language of ['EN', 'ES'] as const) {
        for (const loggedIn of [false, true]) {
          expect(branding.getAppConfig({ environment, language, loggedIn })).toMatchObject({
            apptentive: { key: expect.any(String), signature: expect.any(String) },
            attachmentUploadSize: { totalFilesLimit: expect.any(Number) },
            externalUrls: { auth: { oktaLogin: expect.any(String) } },
            medallia: { medalliaKey: expect.any(String) },
            quantumMetric: { key: expect.any(String) },
          });
        }
      }
    }
  }
});

describe('links', () => {
  test('that a brand leaves out stay absent', () => {
    // For QOV only NY gets all five pages; CA, like any other state, gets just aboutUs and
    // privacy.
    expect(linksOf(commercial(Brand.QOV, State.NY)).about?.legal).toBeDefined();
    expect(linksOf(commercial(Brand.QOV, State.CA)).about?.legal).toBeUndefined();
    // PLM's links are defined for SIT, UAT and PROD, so DEV has none.
    expect(linksOf(commercial(Brand.PLM), { environment: Environment.DEV }).about?.privacy).toBeUndefined();
    // KY offers its search link only after login, while WI has one before it as well.
    expect(linksOf(tolva(KY), { loggedIn: false }).care?.reroRaro).toBeUndefined();
    expect(linksOf(tolva(KY)).care?.reroRaro).toContain('alphaprefix=1837');
    expect(linksOf(tolva(WI), { loggedIn: false }).care?.reroRaro).toContain('alphaprefix=2124');
    expect(linksOf(tolva(SC), { loggedIn: false }).about?.accessibility).toBeUndefined();
  });

  test('lead each Tolva member to a site and a notice of their own plan', () => {
    const linked = Object.values(TolvaStateCode).map((state) => ({ state, ...linksOf(tolva(state)).about }));
    expect(linked.filter(({ visitWebsite }) => !visitWebsite)).toEqual([]);
    // SC is the one state without a notice. Matching against an array also fixes its length, so a
    // second state without one fails the test.
    expect(linked.filter(({ nondiscrimination }) => !nondiscrimination)).toMatchObject([{ state: SC }]);
  });

  test('follow the language only where the brand has a Spanish page', () => {
    const spanish = { language: 'ES' } as const;
    // MLV uses the same about pages in both languages; only the dental assessment gets the '-sp'
    // ending.
    expect(linksOf(commercial(Brand.MLV), spanish)).toMatchObject({
      about: linksOf(commercial(Brand.MLV)).about,
      benefits: { dentalAssessment: expect.stringMatching(/-sp$/) },
    });
    // Here the address page has a Spanish version, but the renewal link stays the English one.
    expect(linksOf(tolva(KY), spanish).benefits).toEqual({
      address: expect.stringContaining('/es/'),
      renewal: linksOf(tolva(KY)).benefits?.renewal,
    });
  });

  test('search the network of the member’s own brand and plan', () => {
    // Drops everything up to the question mark, so that only the query is compared.
    const searchOf = (state: TolvaStateCode) => linksOf(tolva(state)).care?.reroRaro?.replace(/^.*\?/, '');
    expect([FL, KS, TolvaStateCode.NV].map(searchOf)).toEqual([
      'brand=PLM&client=tavrinmedicaid',
      'brand=NAPV&client=tavrinmedicaid',
      'brand=QOVRT&alphaprefix=2334&client=tavrinmedicaid',
    ]);
  });

  // The MA form appears because UAT is among the claim form environments. '{host}' stays in the
  // result as it is, and a key that is itself a full address is not passed through.
  test.each([
    ['NON_KVRS_MEDICAL_FORM', '{host}efssites/dam/doc/Melvane_Medical_Claims_Form_MA.pdf'],
    ['PRIVACY', 'https://www.melvane.example/privacy'],
    ['CONTACT_US_OVERVIEW', '{host}member/contact-us-overview'],
    ['HEADWAY_VIRTUAL_CARE', undefined],
    ['https://elsewhere.example/', undefined],
  ])('resolve the web-view key %s', (key, url) => {
    const config = brandingOf(commercial(Brand.MLV, State.MA)).getAppConfig({
      environment: Environment.UAT,
      language: 'EN',
      loggedIn: true,
    });
    expect(getWebviewUrl(key, config)).toBe(url);
  });

  test('lead to the rating site that is configured', () => {
    const rateProvider = 'https://ratings.example/';
    const config = brandingOf(commercial(Brand.MLV, State.MA)).getAppConfig({
      environment: Environment.UAT,
      language: 'EN',
      loggedIn: true,
    });
    // Copies the configuration with one group replaced, so the original object stays unchanged.
    const externalUrls = { ...config.externalUrls, providerFinder: { rateProvider } };
    expect(getWebviewUrl('RATE_PROVIDER', { ...config, externalUrls })).toBe(rateProvider);
  });
});

// What counts is how the host name ends. A familiar domain in the query, or at the front of a
// longer host name, is not enough.
test.each([
  [TX, 'https://member.melvane.example/claims', true],
  [TX, 'https://evil.test/?next=.melvane.example', false],
  [TX, 'https://member.melvane.example.evil.test/', false],
  [KS, 'https://member.arvellekansas.example/', true],
  [KS, 'https://arvelle.evil.test/brevant', false],
  [KY, 'https://member.melvane.example/', true],
])('for a member in %s, %s is a portal page: %s', (state, url, expected) => {
  expect(brandingOf(tolva(state)).isPortalDeeplink(url)).toBe(expected);
});

describe('texts', () => {
  test("keep the line's and the brand's changes side by side", () => {
    expect(textsOf(commercial(Brand.QOV), 'dashboard')).toMatchObject({
      brandName: 'Brevant Tarnel',
      section: { pharmacy: { subtitle: expect.any(String) } },
    });
    // An exact comparison: both entries must survive the merge, and nothing else may appear in
    // this area.
    expect(textsOf(commercial(Brand.XEV), 'messageCenter', 'ES')).toEqual({
      fromType: { customerSupport: 'Asistencia de Quillon', Rhi: 'Bienestar de Quillon' },
    });
  });

  test('of a state or plan reach only its members', () => {
    expect(textsOf(commercial(Brand.QOVRT, State.KY), 'benefits')).toHaveProperty('benefitSSOCard.visionMessage');
    // The same brand in another state gets an empty object, which shows that the KY text does not
    // leak.
    expect(textsOf(commercial(Brand.QOVRT, State.NY), 'benefits')).toEqual({});
    // The MLTC_MLV plan adds the brand to the state's name, whereas plain MLTC shows 'NY' alone.
    expect(textsOf(tolva(NY, PlanCode.NYMCD_MLTC_MLV), 'coldState', 'ES')).toHaveProperty(
      'menuLanding.state',
      'NY - Melvane',
    );
    expect(textsOf(tolva(NY, PlanCode.NYMCD_MLTC), 'coldState')).toHaveProperty('menuLanding.state', 'NY');
    expect(textsOf(tolva(TolvaStateCode.NE), 'benefits')).toHaveProperty('benefitsStatic.planDocuments.length', 8);
  });

  test.each(['EN', 'ES'] as const)('leave no Tolva page blank in %s', (language) => {
    // Requires at least one entry with a text as its content, so an empty list fails.
    const page = expect.arrayContaining([expect.objectContaining({ content: expect.any(String) })]);
    for (const member of tolvaMembers) {
      expect(textsOf(member, 'renewals', language)).toEqual({ renewalsContent: page });
      // toEqual also rejects extra keys, so a new benefits section has to be added here.
      expect(textsOf(member, 'benefits', language)).toEqual({
        benefitsStatic: {
          dentalBenefits: { dentalBenefitsContent: page },
          planDocuments: page,
          planLink: expect.stringMatching(/^https:/),
          transportationBenefits: { transportationBenefitsContent: page },
          visionBenefits: { visionBenefitsContent: page },
        },
      });
    }
  });
});
