export const commonEn = {
  helpDeskNumber: '1-800-555-0142',
};

export const commonEs: typeof commonEn = {
  helpDeskNumber: '1-800-555-0142',
};
