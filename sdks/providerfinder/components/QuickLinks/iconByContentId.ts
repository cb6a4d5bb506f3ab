/*
 * Maps the content ids of quick links to icons. The table is written the other way round, icon
 * first, because many ids share one icon, and is flattened into a Map once, when the module loads.
 * An id that is not listed gives undefined.
 */
import { Icon } from '@core/models';

/**
 * Joins a prefix to each number: numbered('CP_VIS', 101, 102) gives CP_VIS_101 and CP_VIS_102.
 */
const numbered = (prefix: string, ...numbers: number[]) => numbers.map((number) => `${prefix}_${number}`);
const dental = [...numbered('CP_DEN', 101, 102, 103, 104, 105, 106), ...numbered('SP_DEN', 101, 102, 103, 104, 105)];

/**
 * Keep each id under a single icon. The Map keeps the last entry for a repeated key, so a
 * duplicate would silently take the icon further down.
 */
const idsByIcon: [icon: Icon, contentIds: string[]][] = [
  [Icon.MEDICAL_DOCTOR, ['CP_MED_101']],
  [Icon.CLINIC, ['CP_MED_102', 'SP_TZQ_119']],
  [Icon.BRAIN, ['CP_MED_103', 'SP_MED_106', 'SP_TZQ_151']],
  [Icon.SYRINGE, ['CP_MED_104']],
  [Icon.XRAY, ['CP_MED_105']],
  [Icon.PILL, ['CP_MED_106']],
  [Icon.HEARING, ['CP_MED_107', 'SP_TZQ_138', 'SP_TZQ_145']],
  [Icon.HOSPITAL_3, ['CP_MED_108']],
  [Icon.TOOTH, dental],
  [Icon.VISION, numbered('CP_VIS', 101, 102, 103)],
  [Icon.LARGE_INTESTINE, ['SP_MED_101', 'SP_TZQ_104', 'SP_TZQ_112']],
  [Icon.SPERM_BANK, ['SP_MED_102', 'SP_TZQ_146']],
  [Icon.HEALTH_PLUS, ['SP_MED_103', 'SP_TZQ_148']],
  [Icon.PHYSICAL_THERAPY, ['SP_MED_104', 'SP_MED_105', 'SP_TZQ_149', 'SP_TZQ_150']],
  [Icon.CRUTCH, numbered('SP_TZQ', 101, 107, 117)],
  [Icon.SURGICAL_SCISSORS, numbered('SP_TZQ', 102, 108, 109, 127, 128, 136, 137, 140, 141)],
  [Icon.UTERUS, numbered('SP_TZQ', 103, 125, 126, 134, 147)],
  [Icon.CANCER_RIBBON, numbered('SP_TZQ', 105, 135)],
  [Icon.HEART_WITH_PULSE, numbered('SP_TZQ', 106, 110, 114, 133)],
  [Icon.STOMACH, numbered('SP_TZQ', 111, 124, 129)],
  [Icon.BODY_SCAN, ['SP_TZQ_113']],
  [Icon.SKELETON, numbered('SP_TZQ', 115, 116, 120, 121, 122, 123)],
  [Icon.FOOT_ANGLE, ['SP_TZQ_118']],
  [Icon.KIDNEY, numbered('SP_TZQ', 130, 131, 132)],
  [Icon.NOSE, ['SP_TZQ_139']],
  [Icon.TRIANGULAR_BANDAGE, numbered('SP_TZQ', 142, 143, 144)],
];

/** The icon of a quick link, by the id that the back end gives it. */
export const iconByContentId = new Map(idsByIcon.flatMap(([icon, ids]) => ids.map((id) => [id, icon] as const)));
