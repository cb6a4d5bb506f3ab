import jsonLogic, { type RulesLogic } from 'json-logic-js';

import { inBothLanguages } from '@core/content';
import { CareFeatures } from '@sdks/care/contract';
import { ChatbotFeatures } from '@sdks/chatbot/contract';
import { IDCardFeatures } from '@sdks/idcard/contract';
import { MessageCenterFeatures } from '@sdks/messagecenter/contract';
import { ProfileFeatures } from '@sdks/profile/contract';

import { menuTexts } from '../content/app/menu';
import { MenuItemId as Id } from './MenuItemId';
import type { MenuLabels, MenuParams, MenuSectionId } from './types';

// The member web portal's variant of the menu. Its rules are JsonLogic, which can also say "not".

interface WebEntry {
  id: Id;
  authorizationRule?: RulesLogic;
  label: string;
}

interface WebMenuItem extends WebEntry {
  subMenu?: boolean;
  subMenuLevels?: WebEntry[];
}

export interface WebMenuSection {
  menuItems: WebMenuItem[];
  section: { id: MenuSectionId; authorizationRule?: RulesLogic; title: string };
}

const has = (feature: string): RulesLogic => ({ in: [feature, { var: ['features', 'EMPTY'] }] });
const anyOf = (...features: string[]): RulesLogic => ({ or: features.map(has) });
const noneOf = (...features: string[]): RulesLogic => ({ '!': anyOf(...features) });

const premiumPayment: RulesLogic = {
  and: [
    has('BILLPAY_PREMIUM'),
    has('HAS_BILLPAY_HISTORY'),
    noneOf('BILLPAY_BRIDGE', 'BILLPAY_FCTS', 'BILLPAY_VENTANEX', 'QWP_BILLPAY_EXPERIENCE'),
  ],
};

const paymentAndBilling: RulesLogic = {
  or: [
    { and: [has('BILLPAY_PREMIUM'), has('BILLPAY_BRIDGE'), anyOf('BILLPAY_FCTS', 'BILLPAY_VENTANEX')] },
    has('BILLPAY_BRIDGE_PAGE'),
    { and: [has('BILLPAY_PREMIUM'), has('BILLPAY_FCTS'), noneOf('BILLPAY_BRIDGE', 'BILLPAY_VENTANEX')] },
  ],
};

function menuConfigForWeb({ menuItems: labels, sections }: MenuLabels): WebMenuSection[] {
  const entry = (id: Id, authorizationRule?: RulesLogic): WebEntry => ({ id, authorizationRule, label: labels[id] });
  const section = (id: MenuSectionId, menuItems: WebMenuItem[], authorizationRule?: RulesLogic) => ({
    menuItems,
    section: { id, authorizationRule, title: sections[id] },
  });
  return [
    section('plans', [
      entry(Id.BENEFITS_HUB, has(ChatbotFeatures.BENEFITS)),
      entry(Id.ID_CARD_LANDING, has(IDCardFeatures.IDCARD)),
    ]),
    section('claims', [
      {
        ...entry(Id.CLAIMS_HUB, has(ChatbotFeatures.CLAIMS)),
        subMenu: true,
        subMenuLevels: [entry(Id.SUBMIT_CLAIM, has(ChatbotFeatures.CLAIMS_SUBMIT))],
      },
      entry(Id.BILLPAY_PREMIUM, premiumPayment),
      entry(Id.PAYMENT_BILLING, paymentAndBilling),
    ]),
    section(
      'care',
      [entry(Id.CARE_LANDING), entry(Id.CARE_TEAM, has(CareFeatures.CARE_TEAM))],
      has(CareFeatures.PROVIDER_FINDER),
    ),
    section('support', [
      entry(Id.MESSAGE_CENTER, has(MessageCenterFeatures.MESSAGE_CENTER)),
      entry(Id.CONTACT_US_OVERVIEW),
    ]),
    section('accountsAndSettings', [entry(Id.PROFILE, has(ProfileFeatures.PROFILE))]),
  ];
}

const labelsByLanguage = inBothLanguages(menuTexts);

/** Unlike the phone's menu, it drops a section that is not allowed, and a sub-menu level without a rule. */
export function getWebMenu({ features = [], language }: MenuParams): WebMenuSection[] {
  const holds = (rule: RulesLogic | undefined) =>
    rule !== undefined && jsonLogic.truthy(jsonLogic.apply(rule, { features: [...features] }));
  const allows = ({ authorizationRule }: Pick<WebEntry, 'authorizationRule'>) =>
    !authorizationRule || holds(authorizationRule);

  return menuConfigForWeb(labelsByLanguage[language])
    .filter(({ section }) => allows(section))
    .map(({ menuItems, section }) => ({
      section,
      menuItems: menuItems
        .filter(allows)
        .map((item) =>
          item.subMenu
            ? { ...item, subMenuLevels: item.subMenuLevels?.filter((level) => holds(level.authorizationRule)) }
            : item,
        ),
    }));
}

/** The portal's shortcuts, which every member sees. */
export function getWebTaskBar({ language }: MenuParams): WebEntry[] {
  return [Id.ID_CARD_LANDING, Id.MESSAGE_CENTER, Id.PROFILE].map((id) => ({
    id,
    label: labelsByLanguage[language].menuItems[id],
  }));
}
