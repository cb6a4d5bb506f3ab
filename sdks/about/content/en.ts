/**
 * The English wording of the About screens. AboutContent is inferred from it, so a key added here
 * has to be added to the Spanish wording too.
 */
export const en = {
  aboutLanding: {
    header: 'About the App',
    menuScreens: {
      aboutUs: 'About Us',
      accessibility: 'Accessibility',
      fileGrievanceOrAppeal: 'File a Grievance or Appeal',
      legal: 'Legal',
      nondiscrimination: 'Nondiscrimination',
      privacy: 'Privacy',
      wasteFraudAbuse: 'Waste, Fraud, and Abuse',
    },
  },
  faqLanding: {
    header: 'Frequent Questions',
    menuScreens: { tavrinFaq: 'Tavrin Health FAQs', videoFaq: 'Video Chat FAQs' },
  },
  privacyPolicy: { title: 'Privacy' },
};

export type AboutContent = typeof en;
