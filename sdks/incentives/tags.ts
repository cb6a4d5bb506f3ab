export const INCENTIVES_TAGS = {
  ACTIONS: {
    nextButton: (name: string) => `My Health Dashboard - ${name} - Select Plan - Next Button`,
    planTypeSelected: (name: string) => `My Health Dashboard - ${name} - Select Plan Dropdown Menu`,
  },
};
