/*
 * Wording for joining the club and creating an account, for marketing choices, and for the
 * vouchers, offers and club card that members see. Two kinds of gap are filled at different times:
 * the shop's name goes in once, when the module loads, while double braces stay in the text until
 * a caller supplies values. Tags such as PrivacyPolicyLink are drawn by Trans, which needs an
 * element under exactly that name. If the caller passes none, the words still appear but as plain
 * text, so a renamed tag silently loses its link or its bold type.
 */
import { WEB_SHOP } from '@/platform/config/links'

export const registrationTexts = {
  AcceptTermsSheet: {
    benefit1: 'Tailored offers just for you',
    benefit2: 'Exclusive access to expert care and advice sessions',
    benefit3: 'Free donation to your favourite pet charity every time you shop',
    emailCheckbox: 'I do not want to receive marketing via email',
    textCheckbox: 'I do not want to receive marketing via text',
    termsCheckbox:
      'I confirm I am over 18 years old and accept the Tovenwick <TermsLink>Terms & Conditions</TermsLink> and the <PrivacyPolicyLink>Privacy Policy</PrivacyPolicyLink>',
    title: 'Join Tovenwick Club',
    paragraph1:
      'We’ve updated our website and app. By clicking continue below, you will become a member of <Bold>Tovenwick Club</Bold>, our loyalty programme. By becoming a member you will unlock benefits,\u00A0including 10% off\u00A0when you first sign up.',
    paragraph2: 'Tovenwick Club Marketing preferences',
    paragraph3: 'Don’t want to join Tovenwick Club?',
    paragraph4:
      "You can still manage any active subscriptions without becoming a member by clicking <SubscriptionsLink>here</SubscriptionsLink>. Without becoming a member, you won't be able to use your existing account to browse or shop with us but you can use our guest checkout by <SignOutLink>signing out</SignOutLink>.",
    a11y: {
      terms: 'Tick to ensure you agree with the terms and conditions',
      logOut: 'Logs out without accepting the terms and conditions',
    },
  },
  AddPetProfile: {
    addMoreDescription:
      'Customise your online experience by adding more pets to your profile. You can always do this later in your account.',
    addMoreHeader: 'Add another pet?',
    addPetProfile: 'Add pet profile',
    completePetProfile: 'Complete profile',
    subtitle: 'We’ll send you tailored offers and advice specific to their needs.',
    title: 'Tell us about your pet.',
  },
  CharityLifelines: {
    chooseCharityControlLabelOptional: 'Choose a charity (optional)',
    chooseCharityControlLabel: 'Choose a charity',
    chooseCharityControlPlaceholder: 'Search charities',
    chooseStoreControlLabel: 'Choose your local Zavizar Udivur',
    chooseStoreControlPlaceholder: 'Search local Zavizar Udivurs',
    chooseStoreControlTip: 'You can always change this later by finding your nearest Zavizar Udivur',
    chooseStoreDescription:
      'Tell us your preferred Zavizar udivur and we’ll tailor your experience, we have over 450 locations nationwide!',
    chooseStoreHeader: 'Choose a local Zavizar Udivur',
    continue: 'Continue',
    noCharitiesPlaceholder: 'No charities found for search',
    noStoresPlaceholder: 'No stores found for search',
    preferredCharityDescription:
      'As a Tovenwick Club member, we’ll make a donation to your chosen animal charity every time you shop, visit our Tovenwick Grooming salons or Veltano.',
    preferredCharityHeader: 'Choose an animal charity to support.',
    preferredCharityRaisedHeader: 'Members have raised',
    a11y: { continue: 'Continue to next step of registration' },
    errors: {
      errorLoadingCharities: 'Error loading charities',
      errorLoadingStores: 'Error loading Zavizar udivurs',
      noCharitySelected: 'Please select a charity',
      noStoreSelected: 'Please select a store',
    },
    settings: { updateError: 'Error saving settings', updateSuccess: 'Saved settings' },
  },
  DynamicRegistration: {
    accountReady: { title: 'Your account is ready', body: 'Sign in to start using it.' },
    alerts: {
      apiError: 'An API error occured completing registration step',
      problemSavingStep: 'Unable to save registration step',
      skipMandatoryStep: 'Unable to skip mandatory step',
    },
  },
  Forms: {
    PasswordInputs: {
      choosePasswordLabel: 'Create password',
      confirmPasswordLabel: 'Confirm password',
      passwordValidationRule1: 'Minimum 10 characters',
      passwordValidationRule2: 'Must contain uppercase and lowercase',
      passwordValidationRule3: 'Must contain letters and numbers (or symbols)',
    },
    PersonalDetails: {
      header: 'Personal details',
      FirstName: { label: 'First name' },
      LastName: { label: 'Last name' },
      MobileNumber: { label: 'Mobile number' },
      Email: { label: 'Your email' },
    },
    OrderFinder: {
      Email: { label: 'Your email' },
      OrderId: { label: 'Order number' },
      Button: { label: 'Track my order' },
    },
  },
  MarketingConsent: {
    button: 'Continue',
    checkboxesDisclaimer:
      'You can change your mind at any time by going to my account and changing your preference settings. Your personal information will be treated in accordance with our <PrivacyPolicyLink>Privacy\u00A0Policy</PrivacyPolicyLink> and we’ll always send you important service messages.\u200B',
    checkboxesHeader: 'If you don’t want to hear from us please tick below:',
    email: 'I <Underline>do not want</Underline> to receive marketing via email',
    error: 'An API issue occurred setting marketing preferences',
    phone: 'I <Underline>do not want</Underline> to receive marketing via phone',
    post: 'I <Underline>do not want</Underline> to receive marketing via post',
    digital: 'I <Underline>do not want</Underline> to receive digital marketing',
    successfulVIPLink: 'We’ve successfully found your details and linked your VIP card.',
    text: 'I <Underline>do not want</Underline> to receive marketing via text',
    a11y: {
      email: 'Tick to ensure Tovenwick don’t contact you via email',
      phone: 'Tick to ensure Tovenwick don’t contact you via phone',
      post: 'Tick to ensure Tovenwick don’t contact you via post',
      text: 'Tick to ensure Tovenwick don’t contact you via text',
      digital: 'Tick to ensure Tovenwick don’t contact you via digital marketing',
    },
  },
  RegisterPetProfileSummary: {
    noPets: 'No pets associated with account',
    removeDisclaimer: 'If you need to remove a pet profile, please do this in your account section',
  },
  Registration: {
    Modal: {
      title: 'Are you sure you want to leave?',
      body: 'Your account has been successfully created and you can now sign in. You can always complete your registration later by going to your account',
      aboutTitle: 'Discard details?',
      aboutBody: 'Changes will not be saved. Do you want to proceed?',
      cancel: 'Cancel',
      confirm: 'Yes',
    },
    AboutYou: {
      PersonalDetails: { title: 'About you' },
      Address: { title: 'Your address' },
      Password: { title: 'Create password' },
      VipCard: { inputLabel: 'Tovenwick Club card number' },
      CreateAccountButton: { label: 'Create account' },
    },
    RegisterPetProfileSummary: { header: 'My pet profiles' },
    RegistrationOptions: {
      alreadyHaveCardOption: `I already have a Tovenwick Club card and I want to create a ${WEB_SHOP} account`,
      alreadyHaveCardOptionDisplay: `I already have a Tovenwick Club card and I want to create a <BoldText>${WEB_SHOP}</BoldText> account`,
      alreadyHaveOnlineOption: `I already have a ${WEB_SHOP} online account.`,
      alreadyHaveOnlineOptionDisplay: `I already have a <BoldText>${WEB_SHOP}</BoldText> online account`,
      alreadyHaveOnlineOptionExtra:
        'Once logged in we will prompt you to join Tovenwick Club, or you can link your card in your account if you already have one.',
      joinTodayOption: 'I’d like to join Tovenwick Club today',
    },
  },
  Voucher: {
    instoreLabel: 'Shop instore',
    availableInStore: 'Available in store',
    availableOnline: 'Available online',
    viewStandard: 'Terms and Conditions apply',
    onlineLabel: 'Shop online',
    details: 'Voucher details',
    termsAndConditions: 'Terms & Conditions',
    A11y: { tabsLabel: 'Shop instore and online options', removeVoucher: 'Remove voucher' },
    online: {
      noCodeText: 'Shop now & apply this voucher at checkout, no code needed!',
      applyButtonLabel: 'Apply',
      appliedButtonLabel: 'Remove',
      appliedAlertLabel: 'Your Tovenwick Club voucher has been applied',
    },
    instore: { step1: '1. Scan the voucher barcode below', step2: '2. Scan your Tovenwick Club card' },
    voucherAppliedModal: {
      title: 'Hoorah',
      body: 'Your voucher’s been applied to your basket. Now it’s time to go shopping…',
      confirmLabel: 'Shop now',
    },
  },
  VouchersAndOffers: {
    vouchersTabLabel: 'Vouchers',
    offersTabLabel: 'Top offers',
    sort: 'Sort: ',
    A11y: {
      tovenwickClubLogo:
        "Tovenwick Club Logo with the word 'Tovenwick' in green, followed by 'Club' inside a green circle.",
      vouchers:
        'Illustration showing a person and a cat parachuting against a backdrop of a light brown sky with clouds.',
      tabsLabel: 'Vouchers and offers options',
    },
    vouchers: {
      availableVouchers: '<Bold>{{count}}</Bold> {{pluralizedResult}} available',
      noVouchersHeading: 'You don’t have any vouchers available right now',
      noVouchersText: 'Any vouchers received will appear here',
      voucherButton: 'View voucher',
      newTag: 'New',
      guest: {
        heading1: 'Got a pet?',
        heading2: 'Join the club.',
        description:
          'Get the best out of Tovenwick and start saving with exclusive vouchers with our VIP Club.',
        signUp: 'Join the club',
        signIn: 'Sign in',
      },
      voucherAppliedModal: {
        title: 'Hoorah',
        body: 'Your voucher’s been applied to your basket.',
        confirmLabel: 'Go to basket',
      },
    },
    offers: {
      availableOffers: '<Bold>{{count}}</Bold> {{pluralizedResult}} available',
      noOffers: 'No offers available',
    },
  },
  YourVipClubCardSheet: {
    title: 'Your Tovenwick Club Card',
    button: 'View my vouchers',
    addToWallet: {
      addedSuccessfullyToast: 'Card Added successfully',
      errorToast: 'Error adding card to wallet',
      cardInAppleWallet: 'This card is in your Apple Wallet',
    },
  },
}
