/**
 * Holds the fixed wording for moving around the app: the account menu, the bottom tabs, the
 * header, the side drawer and the names of pages. It is plain data with no logic, so a label
 * changes only by editing it here. The same destination can be worded in several groups, as "My
 * pets" is in the account menu, the tabs and the page names, and rewording one leaves the others
 * as they were. The drawer greeting has two forms, since the one with {{firstName}} needs a name
 * to fill it and the generic one reads properly without.
 */
export const navigationTexts = {
  Account: {
    menuItems: {
      myAccount: 'My account',
      myDetails: 'Personal details',
      myOrders: 'Orders',
      myPets: 'My pets',
      mySettings: 'Settings',
      signOut: 'Sign out',
      petcarePlans: 'My petcare plans',
    },
  },
  BottomTabs: { bookings: 'Bookings', home: 'Home', myPets: 'My pets', shop: 'Shop', support: 'Support' },
  /** Of pages that no heading names. */
  PageNames: {
    VouchersAndOffers: 'Vouchers and offers',
    MyPetsLanding: 'My pets',
    Support: 'Support',
    ImageViewer: 'Pictures',
    SettingsScreen: 'Settings',
    YourVipClubCardScreen: 'Your Tovenwick Club card',
    VerificationScreen: 'Verification',
  },
  Header: {
    account: 'Account',
    basket: 'Basket',
    searchTovenwick: 'Search Tovenwick',
    signIn: 'Sign in',
    A11y: { close: 'Navigate back to the previous screen', openSideMenu: 'Open side menu' },
  },
  SideDrawer: {
    myAccount: 'My account',
    findUs: 'Find us',
    privacyPolicy: 'Privacy Policy',
    rateTheApp: 'Rate the app',
    signOut: 'Sign out',
    termsAndPrivacy: 'Terms & Privacy',
    termsAndPrivacyInfo: 'Terms & Privacy Info',
    grooming: 'Grooming',
    petInsurance: 'Pet Insurance',
    TermsAndConditions: {
      tovenwick: 'Tovenwick - Terms & Conditions',
      vipClub: 'Tovenwick club - Terms & Conditions',
    },
    ListHeading: { greeting: 'Welcome {{firstName}}', genericGreeting: 'Welcome' },
    SignInSignUpButtons: { createAccount: 'Create account', signIn: 'Sign in' },
  },
}
