/** The "My pets" tab's own. They load with it. */
export const myPetsTexts = {
  MyPetsLandingScreen: {
    image: 'Image',
    microchipCard: {
      copy: 'Copy',
      viewMicrochip: 'See {{petName}}’s Microchip',
      addMicrochip: 'Add your pet’s Microchip',
      seePetsMicrochip: 'See your pets microchip',
      A11y: {
        addMicrochip: 'Add microchip',
        back: 'Hide the microchip number',
        copyToClipboard: 'Copy {{petName}}’s microchip number to the clipboard',
        microchipNumber: '{{petName}}’s microchip number is {{microchipNumber}}',
        viewMicrochip: 'View the microchip number for {{petName}}',
      },
    },
    HealthPlanCard: {
      title: 'Ditch the itch.',
      subtitle: 'Monthly flea, tick and worm treatments sent straight to your door.',
      buttonText: 'Manage',
    },
  },
}

/**
 * The two banner keys follow the i18next plural convention, where the number passed as count picks
 * the form. In English a count of 3 takes the _other key and gives "You have 3 messages", while a
 * count of 1 finds no _one key and falls back to the bare key, "You have 1 message". Zero also
 * counts as _other in English. Renaming either key without the other breaks that pairing, and the
 * placeholder has to stay named count because the plural choice depends on it.
 */
export const clubMessagesTexts = {
  TovenwickClubMessages: {
    actionSheet: { heading: 'Your Tovenwick Club messages' },
    banner: {
      youHaveMessages: 'You have {{count}} message',
      youHaveMessages_other: 'You have {{count}} messages',
    },
    tile: { message: 'Message', validUntil: 'Valid until {{date}}' },
  },
}
