/**
 * Provides the wording for the home screen and for customer support, under the two top-level keys
 * Home and Support. firstTexts spreads this object last, so these two groups would win over
 * same-named keys from the objects before it, and would replace them whole, nested entries
 * included. Some strings carry markup for the code that shows them: the <Link> pair marks the
 * words to turn into a link, so both tags must survive an edit or translation.
 * {{notificationCount}} is likewise plain text until a value is put in; with 3, hiddenCountHint
 * reads "You have 3 notifications hidden".
 */
export const homeTexts = {
  Home: {
    exploreMoreTitle: 'New and featured',
    updatedTerms: 'We’ve updated our Terms & Conditions and Privacy policy. <Link>Find out more</Link>',
    dismissTerms: 'Dismiss this message',
    alreadyHaveCardOption: 'Already have a Tovenwick Club card?',
    welcomeBack: { greeting: 'Welcome back' },
    myNotifications: {
      title: 'Notifications',
      noNotifications: 'You have no notifications',
      notificationsHidden: 'Notifications hidden',
      show: 'Show',
      hide: 'Hide',
      A11y: {
        notificationCountValue: 'Notification Count',
        hiddenCountHint: 'You have {{notificationCount}} notifications hidden',
        dismissNotification: 'Dismiss notification',
      },
    },
    myOffers: {
      title: 'Offers just for you.',
      yourVouchers: 'Your vouchers',
      topOffers: 'Top offers',
      voucherButtonText: 'View voucher',
      voucherTagText: 'Tovenwick Club Offer',
      isNew: 'New',
      noneAvailable: 'No offers currently available',
      carouselShowAllButtonLabel: 'Show all',
      A11y: { tabsLabel: 'Vouchers and offers options' },
    },
    OnboardingTutorial: {
      heading: 'Welcome to the new Tovenwick experience',
      ButtonText: { skip: 'Skip for now', next: 'Next', getStarted: 'Get started' },
      Steps: {
        TovenwickClubCard: {
          navigateToAccessibilityLabel: 'learn about tovenwick club card',
          heading: 'Tovenwick club',
          content:
            'Sign in or create an account to access your digital Tovenwick club card at any time from the home screen.',
        },
        NotificationCentre: {
          navigateToAccessibilityLabel: 'learn about the notification centre',
          heading: 'Notification centre',
          content:
            'Sign in or create an account to receive personalised notifications for vouchers, offers, and updates on your orders or plans, so you don’t miss out.',
        },
        MyVouchers: {
          navigateToAccessibilityLabel: 'learn about vouchers',
          heading: 'My vouchers',
          content: 'Sign in or create an account to receive personalised vouchers and relevant offers.',
        },
        MyPets: {
          navigateToAccessibilityLabel: 'learn about your pets management',
          heading: 'My pets',
          content: 'Sign in or create an account to manage all of your petcare needs in one place.',
        },
      },
    },
  },
  Support: {
    orderHistory: {
      heading: 'Your order',
      buttonCta: 'View all orders',
      signIn: '<Link>Sign in</Link> to view more of your order information',
    },
    CommonQuestions: { commonQuestions: 'Common questions', advice: 'Advice' },
    LiveChat: { LiveChatWebview: { title: 'Live chat' } },
    WhereIsMyOrder: {
      title: "Where's my order?",
      Errors: { notFound: 'We were not able to find an order with those details' },
    },
  },
}
