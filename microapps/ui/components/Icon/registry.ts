/*
 * Translates the kit's icon names into something that can be drawn: the name of a font glyph or a
 * drawing function. `findIcon` looks a name up once and passes unknown names through unchanged, so
 * `search` gives `magnify` while `leaf` stays `leaf`. `Icon` tells the two kinds apart by whether
 * the result is a string. An entry here takes precedence over a glyph of the same name, and its
 * value has to be a glyph's name, not another key of this table.
 */
import { drawCareTeam, drawFileCopyOff, drawVerifyMethod } from './drawings';

/** The kit's own icons: a glyph of the icon font, or a drawing of ours where the font has none. */
const registry = {
  'add-moderator-outlined': 'shield-plus-outline',
  'arrow-drop-down': 'menu-down',
  'arrow-drop-up': 'menu-up',
  'camera-2': 'camera-outline',
  'care-team': drawCareTeam,
  'check-lumeno': 'shield-plus-outline',
  chiropractic: 'human-handsup',
  corona: 'virus-outline',
  customize: 'view-grid-plus-outline',
  dental: 'tooth-outline',
  'drive-folder-upload': 'folder-upload-outline',
  'emergency-care': 'ambulance',
  'eye-outline-2': 'eye-outline',
  'file-copy-off': drawFileCopyOff,
  'file-upload-outline-2': 'file-upload-outline',
  'go-digital': 'leaf',
  'hand-heart-care-outlined': 'hand-heart-outline',
  'health-and-safety': 'shield-plus-outline',
  'info-message': 'information-variant',
  'local-post-office': 'mailbox-up-outline',
  'manage-spending-account': 'wallet-outline',
  medical: 'shield-plus-outline',
  'member-id-card': 'card-account-details-outline',
  'mental-health': 'head-heart-outline',
  'no-accounts': 'sim-off-outline',
  office: 'office-building-outline',
  paid: 'currency-usd',
  pending: 'dots-horizontal-circle-outline',
  'person-shield': 'shield-account-outline',
  pharmacy: 'pill',
  prescriptions: 'medication-outline',
  'preventive-care': 'clipboard-pulse-outline',
  'priority-high': 'exclamation-thick',
  reimbursement: 'cash-refund',
  resources: 'bookmark-box-outline',
  search: 'magnify',
  therapy: 'sofa-outline',
  'urgent-care': 'medical-bag',
  'urgent-message': 'exclamation-thick',
  'verify-method': drawVerifyMethod,
  vision: 'glasses',
} as const;

type LumenoIconName = keyof typeof registry;

/**
 * `Object.hasOwn` keeps inherited names such as `toString` from passing as icons, which `in` would
 * let through.
 */
export const isLumenoIcon = (name: string): name is LumenoIconName => Object.hasOwn(registry, name);

/** The drawing of an icon, or the name of its glyph. */
export const findIcon = (name: string) => (isLumenoIcon(name) ? registry[name] : name);
