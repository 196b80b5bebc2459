export const accountTexts = {
  Account: {
    AccountScreen: {
      MyOrdersCard: {
        header: 'My orders',
        body: 'You have no orders processing at the moment',
      },
      CreateAPetProfileCard: {
        header: 'Create a pet profile',
        body: 'Add your pets details so we can personalise your account',
        buttonLabel: 'Add a pet profile',
      },
      PetProfilesCard: {
        header: 'My pets',
      },
      MyDetailsCard: {
        header: 'My details',
        buttonLabel: 'Update my details',
      },
      MySettingsCard: {
        header: 'My settings',
        buttonLabel: 'Update my settings',
      },
    },
    MyDetails: {
      addAPayment: 'Add a payment',
      addAnAddress: 'Add an address',
      bySavingYouAgreeToOur: 'By saving you agree to our ',
      myAddresses: 'My Addresses',
      myPaymentMethods: 'My Payment Methods',
      youHaveNoSavedAddresses: 'You have no saved addresses',
      youHaveNoSavedPayments: 'You have no saved payments',
      EditAddressDialog: {
        cancelText: 'Cancel',
        confirmText: 'Ok, continue',
        message: 'This address is linked to a plan. The changes you have made will be applied to your plan.',
        title: 'Are you sure?',
      },
    },
    addPayment: {
      addPaymentDetails: 'Add payment details',
      billingAddress: 'Billing address',
      enterBillingDetails: 'Please enter billing details',
      enterCardDetails: 'Please enter card details',
      providerText: 'Credit or debit card',
    },
    alerts: {
      addAddressError: 'Address could not be saved. Please try again',
      addAddressSuccess: 'Your contact details have been updated',
      changePasswordSuccess: 'Your password has been updated',
      editVipDetailsError: 'Tovenwick club details could not be updated. Please try again',
      editVipDetailsSuccess: 'Your Tovenwick club details have been updated',
      personalDetailsUpdatedError: 'Contact details could not be saved. Please try again',
      personalDetailsUpdatedSuccess: 'Your contact details have been updated',
      petProfileCreated: 'Your pet profile has been added',
      petProfileEdited: 'Your pet profile has been edited',
      removeAddressError: 'Address could not be removed. Please try again',
      removeAddressSuccess: 'Your address has been removed',
      removePaymentMethodError: 'Payment method could not be removed. Please try again',
      removePaymentMethodSuccess: 'Your payment method has been removed',
      removePetError: 'Your pet’s profile has not been removed. Please try again',
      removePetSuccess: 'Your pet’s profile has been removed',
      updatePreferredPetCareCentreError:
        'Your preferred Zavizar Udivur has not been updated. Please try again',
      updatePreferredPetCareCentreSuccess: 'Your preferred Zavizar Udivur has been updated',
    },
    menuItems: {
      myAccount: 'My account',
      myDetails: 'Personal details',
      myOrders: 'Orders',
      myPets: 'My pets',
      mySettings: 'Settings',
      signOut: 'Sign out',
      petcarePlans: 'My petcare plans',
    },
    ManagePlanScreen: {
      defaultDeliveryTitle: 'Default delivery details',
      paymentDetailsTitle: 'Payment details',
      updateSubscriptionError: 'Sorry, changes made could not be saved at this time. Please try again.',
      updateSubscriptionSuccessMessage: 'Plan updated successfully',
      buttonLabel: 'Save changes',
      removeItemButtonLabel: 'Remove item',
      planDeactivatedMessage: 'Plan cancelled successfully',
      moreOptionsButtonLabel: 'More options',
      pricesDisclaimerTitle: '*Prices may vary. Read more.',
      UnsavedChangesDialog: {
        cancelText: 'No',
        confirmText: 'Yes',
        title: 'Do you want to save your changes?',
      },
    },
    CancellationIntervention: {
      reasonsTitle: 'Reasons to keep your plan',
    },
    PaymentDetails: {
      title: 'Edit payment details',
      buttonLabel: 'Save',
      updatedPaymentSuccessMessage: 'Your payment method has been updated',
    },
    petcarePlans: {
      frequency: 'Frequency',
      managePlan: 'Manage plan',
      planNumber: 'Plan number',
    },
    updateSubscriptionAddress: {
      deliveryMethodUpdated: 'Plan delivery method successfully updated',
      defaultCentreTitle: 'Your Zavizar Udivur',
      changeCentreButtonLabel: 'Change Zavizar Udivur',
    },
  },
  Addresses: {
    addAddressDetails: 'Add address details',
    editAddressDetails: 'Edit address details',
    remove: 'Remove',
    saveAsDefault: 'Save as default address',
  },
  ContactPreferences: {
    disclaimer: 'If you don’t want to hear from us please tick below:',
    subHeading:
      'We would like to contact you from time to time in order to send you marketing materials about our products and services which may be of interest to you.',
    updateButtonCTALabel: 'Update',
  },
  Details: {
    contactDetails: 'Contact details',
  },
  EditMyVipClubCard: {
    title: 'Update Tovenwick VIP Club card',
    personalDetailsSectionHeading: 'Personal details',
    vipCardSectionHeading: 'VIP card details',
    saveButton: 'Save',
    errors: {
      incorrectVipDetailsError: 'Sorry we could not link your card. Please check details and try again.',
    },
  },
  EditPersonalDetails: {
    editPersonalDetails: 'Edit contact details',
    save: 'Save',
    A11y: {
      save: 'Save contact details and return to my details screen',
    },
  },
  EditPetProfile: {
    removePetProfile: 'Remove pet profile',
    title: 'Edit pet profile',
    updatePetProfile: 'Update details',
    PlanNotSuitableModal: {
      title: '.body',
    },
    RemovePetDisallowedModal: {
      title: '.body',
    },
  },
  EditPreferredPetcareCentre: {
    button: 'Update my Preferred Zavizar Udivur',
    noStoresPlaceholder: 'No stores found for search',
    title: 'Edit my Preferred Zavizar Udivur',
  },
  Settings: {
    contactPreferencesHeader: 'Contact preferences',
    deleteAccount: 'Delete Account',
    deleteAccountDescription: 'Delete your Tovenwick account.',
    keepYourAccountSecure: 'Keep your account secure by changing your password regularly.',
    manageContactPreferencesDescription:
      'We would like to contact you from time to time by email in order to send you marketing materials about our products and services which may be of interest to you.',
    managePassword: 'Manage password',
    manageVipCharity: 'Manage Tovenwick Club',
    manageVipCharityDescription: 'Keep your preferred Pet Care Centre and charity updated.',
    updateTovenwickVipClubCardDescription: 'Update and link your Tovenwick Club card to your online account.',
    updateTovenwickVipClubCardHeader: 'Update Tovenwick Club card',
    A11y: {
      manageContactPreferences: 'Press to manage contact preferences',
      managePassword: 'Press to manage password',
    },
  },
}
