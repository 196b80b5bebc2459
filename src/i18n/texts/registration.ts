export const registrationTexts = {
  AcceptTermsSheet: {
    emailCheckbox: 'I do not want to receive marketing via email',
    textCheckbox: 'I do not want to receive marketing via text',
    termsCheckbox:
      'I confirm I am over 18 years old and accept the Tovenwick <TermsLink>Terms & Conditions</TermsLink> and the <PrivacyPolicyLink>Privacy Policy</PrivacyPolicyLink>',
    title: 'Join Tovenwick Club',
    paragraph2: 'Tovenwick Club Marketing preferences',
    paragraph3: 'Don’t want to join Tovenwick Club?',
    a11y: {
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
    a11y: {
      continue: 'Continue to next step of registration',
    },
    errors: {
      errorLoadingCharities: 'Error loading charities',
      errorLoadingStores: 'Error loading Zavizar udivurs',
      noCharitySelected: 'Please select a charity',
      noStoreSelected: 'Please select a store',
    },
    settings: {
      updateError: 'Error saving settings',
      updateSuccess: 'Saved settings',
    },
  },
  DynamicRegistration: {
    alerts: {
      apiError: 'An API error occured completing registration step',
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
      FirstName: {
        label: 'First name',
      },
      LastName: {
        label: 'Last name',
      },
      MobileNumber: {
        label: 'Mobile number',
      },
      Email: {
        label: 'Your email',
      },
    },
    OrderFinder: {
      Email: {
        label: 'Your email',
      },
      OrderId: {
        label: 'Order number',
      },
      Button: {
        label: 'Track my order',
      },
    },
  },
  MarketingConsent: {
    button: 'Continue',
    checkboxesDisclaimer:
      'You can change your mind at any time by going to my account and changing your preference settings. Your personal information will be treated in accordance with our <PrivacyPolicyLink>Privacy\\u00a0Policy</PrivacyPolicyLink> and we’ll always send you important service messages.\\u200b',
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
    RegisterPetProfileSummary: {
      header: 'My pet profiles',
    },
  },
  Voucher: {
    termsAndConditions: 'Terms & Conditions',
  },
  VouchersAndOffers: {
    vouchers: {
      voucherButton: 'View voucher',
      newTag: 'New',
    },
  },
  YourVipClubCardSheet: {
    title: 'Your Tovenwick Club Card',
    button: 'View my vouchers',
    addToWallet: {
      addedSuccessfullyToast: 'Card Added successfully',
      errorToast: 'Error adding card to wallet',
    },
  },
}
