export const groomingTexts = {
  Grooming: {
    bookAppointment: 'Book an appointment',
    AboutLinks: {
      buttonText: 'Read more',
      Who: {
        title: 'Who we are',
      },
      Why: {
        title: 'Why us?',
      },
    },
    HeroBanner: {
      buttonLabel: 'Book now',
    },
    Landing: {
      GroomingFinder: {
        title: 'Find your local groomer',
        buttonLabel: 'Find a groomer',
      },
      HeroBanner: {
        title: 'Welcome to Tovenwick grooming!',
        subtitle:
          'We believe that only the best is good enough for your pet. That’s why our expert groomers will treat your dog like one of their own.',
        buttonLabel: 'Book now',
      },
      Services: {
        imageAccessibilityLabel: 'A person grooming a long haired dog',
        title: 'Our services based on your dog’s size',
        ServiceTile: {
          accessibilityLabel: 'Service tile',
        },
        MoreInfoButton: {
          accessibilityLabel: 'Info button',
        },
        MoreInfoSheet: {
          title: 'Dog size guide',
          examplesTitle: 'Breed Examples:',
        },
      },
      TrainingAndSaloons: {
        header: 'The grooming service they deserve',
        buttonLabel: 'Read more',
      },
    },
    FAQs: {
      HeroBanner: {
        title: 'FAQ’s',
        subtitle: 'Here’s everything you need to know before your dog’s trip to Tovenwick Grooming.',
      },
    },
    About: {
      HeroBanner: {
        title: 'Grooming at its best',
        subtitle:
          'When you and your dog visit a Tovenwick Grooming salon we promise to give them the great service they deserve.',
      },
      Sections: {
        WhoWeAre: {
          title: 'Who we are',
        },
        WeCare: {
          title: 'We care',
        },
        WhyChoose: {
          title: 'Why choose us',
        },
        OurTraining: {
          title: 'Our training',
        },
        OurSalons: {
          title: 'Our salons',
        },
      },
    },
    BookAppointmentBanner: {
      header: 'Booking is easy',
      button: 'Book now',
      detail:
        'Use our online booking system to see available dates, times and services and secure an appointment that suits you and your dog.',
    },
    FaqContent: {
      faqCTA: 'More FAQs',
      CommonQuestions: {
        title: 'Common questions',
      },
    },
    SideNav: {
      title: 'Browse pet grooming',
    },
    UpgradeBanner: {
      button: 'View more',
      footnote: '*prices may vary dependent on location',
      title: 'Looking to enhance your pet’s groom?',
    },
  },
}
