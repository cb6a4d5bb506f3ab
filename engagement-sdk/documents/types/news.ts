/** The topics of the search page. The editors write the key with a capital letter. */
export interface ExploreCmsContent {
  MHN_EXPLORE: { Explore: { description: string; exploreId: string; title: string }[]; title: string }[];
}

/** The editors spell `discription` so. */
export interface WhatsNewCmsContent {
  MHN_FORYOU: { labels: { discription: string } & Record<string, string> };
}

/** The texts of a page of the health news. */
export interface NewsLabelsCmsContent {
  labels: Record<string, string>;
}

/** By the id of the item that a hosted video belongs to. */
export type VideosCmsContent = Record<string, { id: string }>;

export interface CarePlanCmsContent {
  content: {
    careplanDashboardCard?: { accesibilityLabel: string; description?: { text: string }; navigateBtnText: string };
    goals?: { description?: { text: string }; title: string };
  };
}

export interface PostAssessmentCmsContent {
  description: string;
  footerText: string;
  image: string;
  title: string;
}
