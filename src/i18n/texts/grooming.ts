/*
 * Supplies the wording for the grooming screens, from the landing page and FAQs to the seven-point
 * check, treatments and side navigation, all under the single key Grooming. Most entries are fixed
 * strings, but a few answers are template literals that take in the two imported constants once,
 * when the module loads. A later change to those values would not reach text already built.
 * WEB_SHOP is placed after "grooming.", after "customercare@" and before "/store-finder", so it
 * has to be a bare host name: a scheme in front or a slash at the end would break those addresses.
 * The object is not among those spread into firstTexts.
 */
import { STORES_PHONE_NUMBER, WEB_SHOP } from '@/platform/config/links'

/**
 * Several facts are written out separately, so a change must be made in each place: the 1,000
 * hours of training appears in Landing card1, the WhatTraining answer and About's OurTraining, and
 * the £7 starting price in Upgrade's HeroBanner and OurTreatments. The 6 to 12 week advice is in
 * both HowOften and FaqContent's howOftenContent. Points holds title and buttonText beside its
 * seven checks, so code that loops over its keys must leave those two out, or it would count nine.
 * Items under Packages share the keys title, content and disclaimer. Paragraph breaks and bullets
 * are characters inside the strings, so editing them changes the layout.
 */
export const groomingTexts = {
  Grooming: {
    bookAppointment: 'Book an appointment',
    AboutLinks: {
      buttonText: 'Read more',
      Who: {
        title: 'Who we are',
        subHeading:
          'With salons in Tovenwick stores nationwide, we’re ready to give your dog the perfect groom.\n',
      },
      Why: {
        title: 'Why us?',
        subHeading: 'Our highly trained groomers can groom to your personal requirements.\n',
      },
    },
    HeroBanner: { buttonLabel: 'Book now' },
    Landing: {
      GroomingFinder: { title: 'Find your local groomer', buttonLabel: 'Find a groomer' },
      HeroBanner: {
        title: 'Welcome to Tovenwick grooming!',
        subtitle:
          'We believe that only the best is good enough for your pet. That’s why our expert groomers will treat your dog like one of their own.',
        buttonLabel: 'Book now',
      },
      Services: {
        imageAccessibilityLabel: 'A person grooming a long haired dog',
        title: 'Our services based on your dog’s size',
        ServiceTile: { accessibilityLabel: 'Service tile' },
        MoreInfoButton: { accessibilityLabel: 'Info button' },
        MoreInfoSheet: { title: 'Dog size guide', examplesTitle: 'Breed Examples:' },
      },
      TrainingAndSaloons: {
        header: 'The grooming service they deserve',
        buttonLabel: 'Read more',
        card1: {
          title: 'Our training',
          subtitle:
            'All our groomers are trained for a minimum of 1,000 hours before they’re qualified including Canine First Aid and Behaviour.',
          imageAlt: 'Dog being groomed',
        },
        card2: {
          title: 'Our salons',
          subtitle:
            'With salons in Tovenwick stores nationwide, the Tovenwick Grooming experts are always nearby, ready to give your dog the perfect groom – we offer grooming expertise across a full range of services.',
          imageAlt: 'Tovenwick Grooming salon',
        },
        card3: {
          title: 'We care',
          subtitle:
            'We’re true animal lovers who always put your dog first. If they’re feeling nervous we’ll make sure to give them plenty of reassurance.',
          imageAlt: 'Dog being groomed',
        },
        card4: {
          title: 'Seven point coat check',
          subtitle:
            'We’ll fully assess your dogs skin and coat using our 7 point health check and give you the best recommendations for their groom.',
          imageAlt: 'Seven point coat check',
        },
        card5: {
          title: 'About us',
          subtitle: 'We offer grooming expertise and a full range of services.',
          imageAlt: 'Dog being groomed',
        },
      },
    },
    FAQs: {
      HeroBanner: {
        title: 'FAQ’s',
        subtitle: 'Here’s everything you need to know before your dog’s trip to Tovenwick Grooming.',
      },
      Bookings: {
        title: 'Bookings and Appointments',
        Questions: {
          WhatToExpect: {
            question: 'What can I expect from our first visit?',
            answer:
              'We’ll start by getting to know your dog. Your groomer will ask about their coat, their health and how they feel about being groomed, then carry out our seven-point check.\n\nTogether you’ll agree the style and any extra treatments, and we’ll tell you the price before we start.',
          },
          HowToBook: {
            question: 'How do I book an appointment?',
            answer: `The quickest way is online at grooming.${WEB_SHOP}, where you can see the dates, times and services available at your nearest salon.\n\nYou can also call your salon or pop in and speak to the team. Find your local salon at ${WEB_SHOP}/store-finder.`,
          },
          NeedAppointment: {
            question: 'Do I need an appointment?',
            answer:
              'Yes, please book ahead for grooms and baths so we can give your dog the time they need. Some salons can fit in a nail clip on the day, so give yours a call first to check.',
          },
          ChargeDeposit: {
            question: 'Why do you charge a deposit?',
            answer:
              'Your deposit holds your dog’s place with their groomer. It comes off the price of your groom on the day.\n\nIf your plans change, let us know at least 24 hours before your appointment and we’ll move your deposit to a new date.',
          },
          HowMuch: {
            question: 'How much does a groom cost?',
            answer: `It depends on your dog’s size, their coat and the service you choose. You’ll find our starting prices on the Grooming services page, and the price at your salon when you book at grooming.${WEB_SHOP}.\n\nIf your dog’s coat needs extra time, we’ll always talk it through with you first.`,
          },
        },
      },
      DogsCare: {
        title: 'Your dog’s care',
        Questions: {
          WhatTraining: {
            question: 'What training do your groomers have?',
            answer:
              'Every groomer completes at least 1,000 hours of training before they qualify. That includes Canine First Aid and Behaviour, so they can spot how your dog is feeling and help them relax.',
          },
          CanIStay: {
            question: 'Can I stay with my dog?',
            answer:
              'Most dogs settle faster once their owner has left, so we ask you to leave them with us during their groom. If you’re worried about how your dog will cope, have a chat with your groomer before you book.',
          },
          HowOften: {
            question: 'How often should my dog be groomed?',
            answer:
              'Most dogs feel their best with a full groom every 6 to 12 weeks and a bath and brush in between. Long and curly coats need a little more attention. Your groomer will suggest what’s right for your dog.',
          },
          DryingCabinets: {
            question: 'Do you use drying cabinets?',
            answer:
              'No, never. We dry every dog by hand with towels and a dryer set to a comfortable temperature, and a groomer stays with them the whole time.',
          },
          Pregnant: {
            question: 'Can you groom my dog if she’s pregnant or in season?',
            answer:
              'We don’t groom dogs who are pregnant or feeding puppies, as it can be stressful for them.\n\nIf your dog is in season, please wait until her season has finished. It keeps her comfortable and the other dogs in the salon calm.',
          },
          Aggressive: {
            question: 'Can you groom my dog if they’re aggressive?',
            answer:
              'Please tell us before you book if your dog has ever snapped or bitten. Our groomers are trained to work gently with anxious dogs, and we may suggest a quieter time or a shorter visit.\n\nWe’ll stop the groom if it isn’t safe for your dog or our team, and talk to you about what to do next.',
          },
        },
      },
      OurServices: {
        title: 'Our services',
        Questions: {
          WhatsOffered: {
            question: 'What services do you offer?',
            answer:
              'We offer full grooms for every coat type, puppy grooms, and a bath, brush & blow dry for in between. You can also add treatments, de-matting, hand stripping and nail clipping.',
          },
          JustBath: {
            question: 'Can my dog have just a bath or a fringe trim?',
            answer:
              'Of course. Choose our bath, brush & blow dry for a fresh, clean coat. If your dog only needs their fringe tidied so they can see clearly, ask your salon and we’ll do our best to fit them in.',
          },
          HowLong: {
            question: 'How long does a groom take?',
            answer:
              'A full groom usually takes between two and three hours, and a bath, brush & blow dry around an hour. Large dogs and thick coats can take longer. We’ll call you as soon as your dog is ready to go home.',
          },
        },
      },
      General: {
        title: 'General',
        Questions: {
          AnythingElse: {
            question: 'Is there anything else I should do before our visit?',
            answer:
              'Take your dog for a walk first so they’ve had a chance to stretch their legs and go to the toilet. Please don’t feed them a big meal just before their groom.\n\nRemember to tell us about any allergies, medication or health conditions.',
          },
          RunningLate: {
            question: 'What happens if I’m running late?',
            answer:
              'Give your salon a call as soon as you can. We’ll always try to fit your dog in, but if you’re more than 15 minutes late we may need to offer a shorter service or another time.',
          },
          Complaint: {
            question: 'How do I make a complaint?',
            answer: `We’re sorry if something wasn’t right. Please speak to your salon manager first, as they can often put it right straight away.\n\nYou can also contact our customer care team on ${STORES_PHONE_NUMBER}, email customercare@${WEB_SHOP} or visit ${WEB_SHOP}/contact-us.`,
          },
        },
      },
    },
    SevenPoints: {
      HeroBanner: {
        title: 'Our seven-point check',
        subtitle:
          'We’ll get to know your dog and fully assess their coat, skin and temperament, while making sure everything’s as it should be.',
      },
      Points: {
        title: 'What does the seven-point check involve?',
        buttonText: 'Next point',
        Skin: {
          title: 'Skin & Coat',
          content:
            'On the grooming table, we’ll gently comb your dog from nose to tail to feel for any mats, lumps or bumps. We’ll also look for signs of parasites such as fleas and ticks.',
        },
        Eyes: {
          title: 'Eyes',
          content:
            'Your dog’s eyes should be bright and clean, so we’ll check for any tear staining around them.',
        },
        Ears: {
          title: 'Ears',
          content:
            'We’ll make sure your dog’s ears are free from dirt and odour, and look for anything that needs a closer look from your vet.',
        },
        Teeth: {
          title: 'Teeth & gums',
          content:
            'We’ll check your dog’s teeth for tartar and their breath for any unusual odour. Healthy gums should be pink. If something doesn’t look right, we’ll recommend a visit to your vet.',
        },
        Nose: { title: 'Nose', content: 'A healthy nose is moist and clean, with no cracks.' },
        Feet: {
          title: 'Feet',
          content:
            'We’ll see if your dog’s nails need clipping and if their pads are cracked and could do with a soothing treatment. If anything looks sore, we’ll recommend a visit to your vet.',
        },
        Hygiene: {
          title: 'Hygiene areas',
          content:
            'We’ll take a careful look under your dog’s tail, around their elbows and at their groin for mats or anything unusual.',
        },
      },
    },
    Upgrade: {
      HeroBanner: {
        title: 'Enhance your dog’s groom',
        subtitle:
          'We offer a range of additional services that can be added to your dog’s groom for as little as £7.',
      },
      Packages: {
        GroomingTreatments: {
          title: 'Grooming Treatments',
          Items: {
            PickMixPackage: {
              title: 'Pick & Mix Package',
              content:
                'Choose 3 treatments from the list:\n\n• Nourishing coat mask\n• Blueberry facial\n• Soothing paw balm\n• Teeth freshening\n• De-shedding rinse\n• Ear cleanse\n• Signature fragrance',
              disclaimer: '',
            },
            TailoredPackage: {
              title: 'Tailored Package',
              content:
                'A shampoo and four treatments recommended by your stylist for your dog’s coat type, age and skin, finished with our signature fragrance and bandana.',
              disclaimer: '',
            },
            WellBeingPackage: {
              title: 'Well-being Package',
              content:
                'Treat your dog to a shampoo recommended by their stylist and five treatments from our Calm & Cosy spa range. We’ll finish their groom with our signature fragrance and bandana.',
              disclaimer: '',
            },
          },
        },
        OtherServices: {
          title: 'Other services',
          Items: {
            HandStripping: {
              title: 'Hand Stripping',
              content:
                'Wire-coated breeds such as Border Terriers and Schnauzers benefit from hand stripping every 3 to 6 months to keep their coat healthy. Ask your salon team if it’s right for your dog.',
              disclaimer: '*Grooming treatments can be added to Bath & Brush/Full Groom/Puppy Grooms',
            },
            NailClipping: {
              title: 'Nail Clipping',
              content:
                'Regular clipping keeps your dog’s claws healthy and comfortable to walk on. You don’t always need an appointment, but please check with your local salon first.',
              disclaimer: '*Nail clip is not an additional charge on a Full Groom',
            },
            DemattingServices: {
              title: 'De-matting Services',
              content:
                'Our groomers offer three services to gently remove mats and keep your dog comfortable.',
              disclaimer: '*Prices are in addition to your Full Groom charge.',
            },
            EssentialsTreatment: {
              title: 'Essentials Treatment',
              content:
                'Add to a bath & brush or as a service on its own:\n\n• Nail clip\n• Ear clean\n• Paw tidy\n• Eye and fringe trim\n• Hygiene trim',
              disclaimer: '',
            },
          },
        },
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
          content:
            'We’re a team of qualified groomers who love dogs as much as you do. You’ll find us in Tovenwick stores across the UK.\n\nOur salons are open seven days a week, so you can pick a time that suits you both. Opening times can vary, so check your local salon before you visit.',
        },
        WeCare: {
          title: 'We care',
          content:
            'Every dog is different, so we go at their pace. We’ll give nervous dogs plenty of reassurance and breaks, and never leave a dog alone on the table.\n\nIf we notice anything that needs attention, we’ll let you know when you collect them.',
        },
        WhyChoose: {
          title: 'Why choose us',
          content:
            'Our highly trained groomers listen to what you want and groom to your personal requirements. Every visit includes a seven-point check, and you’ll always know the price before we start.',
        },
        OurTraining: {
          title: 'Our training',
          content:
            'All our groomers train for at least 1,000 hours before they qualify. They learn to style every type of coat, along with Canine First Aid and Behaviour.\n\nThe learning doesn’t stop there. Our groomers keep building their skills throughout their career with us.',
        },
        OurSalons: {
          title: 'Our salons',
          content:
            'You’ll find our salons in Tovenwick stores nationwide, so there’s sure to be one near you. They’re bright, clean and calm, and you can shop for your dog’s favourites while you’re there.',
        },
        OurTreatments: {
          title: 'Our treatments',
          content:
            'From full grooms and puppy grooms to a bath, brush & blow dry, there’s something for every dog, with prices from £25.\n\nFancy a little extra? Add one of our treatment packages from just £7.',
        },
      },
    },
    Services: {
      HeroBanner: {
        title: 'Feeling good and looking good.',
        subtitle:
          'We can groom to your personal preference or from large range of recognised breed standards.',
      },
      RightGroomType: {
        title: 'Which groom is right for your dog?',
        ContentBlocks: {
          Smooth: {
            title: 'Smooth & Short',
            subtitle:
              'A Full Groom for Smooth Hair every 8-12 weeks, with a Bath, Brush & Blow Dry every 4-6 weeks.',
          },
          Wire: {
            title: 'Wire & Double',
            subtitle:
              'A Full Groom for Long Hair every 6-12 weeks, with a Bath, Brush & Blow Dry every 4-6 weeks.',
          },
          Long: {
            title: 'Long, Silk & Wool',
            subtitle:
              'A Full Groom for Long Hair every 4-12 weeks, with a Bath, Brush & Blow Dry every 3-4 weeks.',
          },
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
        howOftenTitle: 'How often should my dog be groomed?',
        howOftenContent:
          'Most dogs feel their best with a full groom every 6 to 12 weeks and a bath and brush in between. Your groomer will suggest what’s right for your dog’s coat.',
        howLongTitle: 'How long does a groom take?',
        howLongContent:
          'A full groom usually takes between two and three hours, depending on your dog’s size and coat. We’ll call you as soon as they’re ready to go home.',
        isNailClipTitle: 'Is a nail clip included?',
        isNailClipContent:
          'Yes, every full groom includes a nail clip at no extra charge. You can also book a nail clip on its own.',
        canIStayTitle: 'Can I stay while my dog is groomed?',
        canIStayContent:
          'Most dogs settle faster once their owner has left, so we ask you to leave them with us. If you’re worried, have a chat with your groomer before you book.',
        myDogTitle: 'My dog sheds a lot. Can you clip their coat?',
        myDogContent:
          'Clipping won’t stop shedding, and it can damage some double coats. A bath and a good brush will remove the loose hair and keep your dog comfortable.',
      },
    },
    SideNav: {
      title: 'Browse pet grooming',
      sections: {
        about: 'Grooming at its best',
        services: 'Grooming services',
        upgrades: 'Treatment packages',
        sevenPoints: '7-point check',
        finder: 'Salon Finder',
        faqs: 'FAQs',
        backToShop: 'Back to shop',
      },
    },
    UpgradeBanner: {
      button: 'View more',
      footnote: '*prices may vary dependent on location',
      title: 'Looking to enhance your pet’s groom?',
    },
  },
}
