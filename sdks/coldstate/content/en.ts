/**
 * Holds the English texts of the signed-out screens, with one nested object per screen, and gives
 * the type that the Spanish texts in es.ts are checked against. The version text is in ordinary
 * quotes, so JavaScript leaves ${version} and ${build} in it as plain characters; they are
 * placeholders for whoever shows the text, and turning the quotes into backticks would make them
 * expressions. The support phone number is also read by es.ts, so a change to it here reaches both
 * languages, whereas the titles and links of the plans are written out in each.
 */
export const en = {
  appLanguage: {
    anotherLanguage: 'Get help in another language',
    appLanguageTitle: 'Choose your language',
    continue: 'Continue to your account',
    english: 'English',
    signIn: 'Sign In',
    spanish: 'Español',
    support: 'We offer free interpreters and translations.',
  },
  appUnavailable: {
    callSupport: 'Call Technical Support',
    idCards: 'Saved ID Cards',
    menu: 'Menu',
    networkError: { body: 'Check your Wi-Fi or mobile data, then try again.', title: "You're offline" },
    operatingSystemNotSupported: {
      body: "Update your phone's operating system to keep using Tavrin Health.",
      title: 'Your phone needs an update',
    },
    reload: 'Reload App',
    technicalError: {
      body: "We're working on it. Please try again in a few minutes.",
      title: "We're having technical difficulties",
    },
    version: 'Version ${version} (${build})',
  },
  contactTechnicalSupport: {
    call: 'Call Technical Support',
    forQuestions: 'For questions about your benefits or claims, call Member Services at the number on your ID card.',
    heading: 'Trouble with the app?',
    help: 'We can help you register, sign in or recover your account, Monday to Friday from 8 a.m. to 8 p.m. Eastern time.',
    info: { description: 'Have your ID card at hand. We will never ask for your password.', title: 'Before you call' },
    mobileNumber: '866-555-0142',
  },
  findDoctor: {
    description: 'Choose your kind of plan to search its doctors and hospitals on our website.',
    heading: 'Find a doctor',
    plans: [
      { title: 'Employer Group Plans', url: 'https://www.tavrin.example/find-care/employer-group-plans' },
      { title: 'Individual and Family Plans', url: 'https://www.tavrin.example/find-care/individual-and-family-plans' },
      { title: 'Medicare Plans', url: 'https://www.tavrin.example/find-care/medicare-plans' },
      { title: 'Medicaid Plans', url: 'https://www.tavrin.example/find-care/medicaid-plans' },
    ],
  },
  menuLanding: {
    accountType: 'Employer, individual and Medicare plans',
    goBack: 'Close menu',
    sections: {
      about: {
        // Each key is also that of its content page.
        menuScreens: {
          aboutUs: 'About Us',
          accessibility: 'Accessibility',
          nonDiscrimination: 'Nondiscrimination',
          privacyPolicy: 'Privacy Policy',
          termsOfUse: 'Terms of Use',
          wasteFraudAbuse: 'Waste, Fraud & Abuse',
        },
        title: 'About',
      },
      account: {
        menuScreens: {
          changeAccountType: 'Change Account Type',
          changeMember: 'Change Member',
          changeState: 'Change State',
          debug: 'Debug Menu',
          updateApp: 'Update the App',
        },
        title: '',
      },
      manageHealthcare: {
        menuScreens: {
          findCare: 'Find Care',
          /** The provider search of a Medicaid state. */
          reroRaroLink: '',
          savedIdCards: 'Saved ID Cards',
          serviceCenters: 'Community Service Centers',
        },
        title: 'Manage your health care',
      },
      support: {
        menuScreens: {
          appLanguage: 'App Language',
          frequentQuestions: 'Frequently Asked Questions',
          technicalSupport: 'Technical Support',
          visitWebsite: 'Visit Our Full Website',
        },
        title: 'Support',
      },
    },
    selectMemberMenu: {
      description: 'Choose whose plan the menu is for.',
      selectMember: 'Select a member',
      showPlanName: {
        commercialAccountTypes: {
          employerGroupPlan: 'Employer Group Plan',
          individualAndFamily: 'Individual and Family Plan',
          medicare: 'Medicare',
        },
        medicaidAccount: 'Medicaid',
      },
    },
    state: 'Medicaid plans',
    title: 'Menu',
  },
};

/**
 * Derived from the object, so adding, renaming or removing a key in en changes what es must hold,
 * and es.ts stops compiling until it follows. The object has no "as const", so its texts widen to
 * string and a translation may hold other words. The plans widen too, to an array of title and url
 * pairs of no fixed length: a plan added in English alone is not reported and has to be carried
 * over by hand.
 */
export type ColdStateContent = typeof en;
