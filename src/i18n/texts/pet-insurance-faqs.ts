/*
 * Supplies the questions and answers about pet insurance, grouped by kind of pet and by topic,
 * which the pet insurance texts take in whole as their FaqContent. Values arrive in two stages.
 * The imported phone numbers and shop domain are built into the template literals once, when the
 * module loads, so they are already fixed when a text is looked up. The {{pet}} placeholder in an
 * ordinary string stays as written until a caller supplies its value, so it must not be turned
 * into a template expression.
 */
import { PETPLAN_QUOTES_PHONE_NUMBER, PHONE_NUMBER_PETPLAN } from '@/platform/config/insurance-links'
import { WEB_SHOP } from '@/platform/config/links'

/**
 * An answer sits under its question's key plus "Content", so howMakeClaim goes with
 * howMakeClaimContent, and the two need renaming together. Many answers are repeated as separate
 * strings, not shared: the £3,000 Essential limit is in the top-level benefitsContent, Cat, Dog,
 * Kitten, Multi, PolicyTypes and Puppy, and the £12 discount is in InsuringMultiplePets and
 * Rabbit. A changed figure must be edited in each place. WEB_SHOP follows "insurance@" directly,
 * so it has to be a bare domain; a scheme or path in it would spoil the email address. The \n
 * escapes are real line breaks in the displayed text.
 */
export const petInsuranceFaqTexts = {
  header: 'Frequently asked \nquestions',
  footer: 'Still can’t find what you’re after?',
  contactDetails: `Contact Petplan® on \n<Bold>${PHONE_NUMBER_PETPLAN}</Bold>. \nA friendly advisor will be happy to answer your questions.`,
  whyChoosePetPlan: 'Why choose Petplan® insurance?',
  whyChoosePetPlanContent:
    'Petplan® pay 97% of the claims they receive and won’t charge you more for claiming. They can also pay your vet directly, so you don’t have to find the money up front.',
  benefits: 'What are the benefits of a 12 month Essential policy?',
  benefitsContent:
    'Essential gives you help with vet bills for each new illness or injury for 12 months, up to £3,000. It’s a good choice if you’re looking for short-term cover at a lower price.',
  cost: 'How much will pet insurance cost?',
  costContent:
    'The price depends on your pet’s breed and age, where you live and the cover you choose. Get a quote online in a few minutes to see your price.',
  coveredForLife: 'What does Covered For Life® mean?',
  coveredForLifeContent:
    'With Covered For Life®, you can claim for the same condition year after year, up to your yearly limit. All you need to do is renew your policy each year without a break.',
  screenTitles: '{{pet}} insurance FAQs',
  faqTitleForAllPets: 'Pet Insurance FAQs',
  Cat: {
    whatDoesCovered: 'What does Covered For Life® mean?',
    whatDoesCoveredContent:
      'Some conditions, such as diabetes or kidney disease, can stay with your cat for life. Covered For Life® helps with the vet bills every year, up to your yearly limit, as long as you renew your policy without a break.',
    whatAreBenefits: 'What are the benefits of a 12 month Essential policy?',
    whatAreBenefitsContent:
      'Essential covers each new illness or injury your cat has for 12 months, up to £3,000. It’s a lower-cost way to protect them from unexpected vet bills.',
  },
  Dog: {
    howMakeClaim: 'How do I make a claim?',
    howMakeClaimContent:
      'You can claim online through your Petplan® account, or ask your vet to claim for you. Once Petplan® have everything they need, 90% of claims are settled in 5 working days.',
    whatDoesCovered: 'What does Covered For Life® mean?',
    whatDoesCoveredContent:
      'Some conditions, such as arthritis or allergies, can stay with your dog for life. Covered For Life® helps with the vet bills every year, up to your yearly limit, as long as you renew your policy without a break.',
    whatAreBenefits: 'What are the benefits of a 12 month Essential policy?',
    whatAreBenefitsContent:
      'Essential covers each new illness or injury your dog has for 12 months, up to £3,000. It’s a lower-cost way to protect them from unexpected vet bills.',
    howCanPremium: 'How can my premium change?',
    howCanPremiumContent:
      'Your premium will usually go up each year as your dog gets older and vet treatment costs more. It won’t go up because you’ve made a claim.',
  },
  General: {
    title: 'General',
    whyChoose: 'Why choose Petplan® insurance?',
    whyChooseContent:
      'Petplan® pay 97% of the claims they receive and won’t charge you more for claiming. They can also pay your vet directly, so you don’t have to find the money up front.',
    whyPartner: 'Why have we partnered with Petplan®?',
    whyPartnerContent:
      'We want the best for your pet, and so do Petplan®. We chose them for the quality of their cover and the care they show when you need to claim.',
    whyDoINeedInsurance: 'Why do I need pet insurance?',
    whyDoINeedInsuranceContent:
      'Vet bills can be expensive and they often come when you least expect them. Insurance helps you pay for the care your pet needs, so you can concentrate on getting them better.',
    whoAmIInsuredWith: 'Who am I insured with?',
    whoAmIInsuredWithContent: `Check the reference on your policy documents. The first four letters tell you who you hold your policy with, and you’ll find them on our Contact us page.\n\nIf you’re still not sure, call ${PHONE_NUMBER_PETPLAN} or email insurance@${WEB_SHOP} and we’ll be happy to help.`,
    howMuchWillItCost: 'How much will pet insurance cost?',
    howMuchWillItCostContent:
      'The price depends on your pet’s breed and age, where you live and the cover you choose. Get a quote online in a few minutes to see your price.',
  },
  InsuringMultiplePets: {
    title: 'Insuring more than one pet',
    insuringPets: 'Can I insure more than one pet with Petplan®?',
    insuringPetsContent:
      'Yes. You can insure all of your dogs, cats and rabbits, and you’ll get a £12 discount per pet every year when you insure more than one.',
    multiPetInsurance: 'How do I buy multi-pet insurance?',
    multiPetInsuranceContent: `Get a quote for your first pet online, then add your other pets before you pay. If you’d rather talk to someone, call ${PETPLAN_QUOTES_PHONE_NUMBER}.`,
  },
  Kitten: {
    whatDoesCovered: 'What does Covered For Life® mean?',
    whatDoesCoveredContent:
      'If your kitten develops a condition that never goes away, Covered For Life® helps with the vet bills every year, up to your yearly limit. Start while they’re young and healthy and renew each year without a break.',
    whatAreBenefits: 'What are the benefits of a 12 month Essential policy?',
    whatAreBenefitsContent:
      'Essential covers each new illness or injury your kitten has for 12 months, up to £3,000. It’s a lower-cost way to protect them while they explore.',
    whatIsntCovered: 'What isn’t covered by pet insurance?',
    whatIsntCoveredContent:
      'Insurance doesn’t cover routine care such as vaccinations, neutering, or flea and worm treatments. Illnesses that showed signs before your policy started aren’t usually covered either.',
    howDoVaccinations: 'How do vaccinations affect pet insurance?',
    howDoVaccinationsContent:
      'Keep your kitten’s vaccinations up to date. If they catch an illness that a vaccination would have prevented, you may not be able to claim for it.',
  },
  MakingAClaim: {
    title: 'Making a claim',
    howDoIClaim: 'How do I make a claim?',
    howDoIClaimContent:
      'You can claim online through your Petplan® account, or ask your vet to claim for you. Keep your invoices handy, as you may need them.',
    premiums: 'Will Petplan® increase my premium if I make a claim?',
    premiumsContent:
      'No. Your premium may go up each year as your pet gets older and vet treatment costs more, but it won’t go up because you’ve claimed.',
    maximumTimeLimit: 'What is the maximum time limit for submitting a claim?',
    maximumTimeLimitContent:
      'Please send your claim within a year of your pet’s treatment. The sooner you claim, the sooner it can be settled.',
    payMyVet: 'Can Petplan® pay my vet directly?',
    payMyVetContent:
      'Yes, as long as your vet agrees. Let your practice know before treatment starts, and you’ll only need to pay your excess and anything that isn’t covered.',
  },
  Multi: {
    howDoIBuy: 'How do I buy multi-pet insurance?',
    howDoIBuyContent:
      'Get a quote for your first pet online, then add your other pets before you pay. You can choose a different policy for each of them.',
    whatDoesCovered: 'What does Covered For Life® mean?',
    whatDoesCoveredContent:
      'With Covered For Life®, you can claim for the same condition year after year, up to the yearly limit for each pet. Just renew your policy each year without a break.',
    whatAreBenefits: 'What are the benefits of a 12 month Essential policy?',
    whatAreBenefitsContent:
      'Essential covers each new illness or injury for 12 months, up to £3,000 per pet. You can mix and match it with Covered For Life® to suit each of your pets.',
    howMakeClaim: 'How do I make a claim?',
    howMakeClaimContent:
      'Claim online through your Petplan® account, where you’ll find all of your pets in one place, or ask your vet to claim for you.',
  },
  PolicyTypes: {
    title: 'Policy types',
    petTypes: 'Which pet types does Petplan® insurance cover?',
    petTypesContent: `Petplan® cover dogs, cats and rabbits. If you have another kind of pet, call ${PHONE_NUMBER_PETPLAN} to find out how they can help.`,
    coveredForLifeMeaning: 'What does Covered For Life® mean?',
    coveredForLifeMeaningContent:
      'With Covered For Life®, you can claim for the same condition year after year, up to your yearly limit. All you need to do is renew your policy each year without a break.',
    essentialPolicy: 'What are the benefits of a 12 month Essential policy?',
    essentialPolicyContent:
      'Essential gives you help with vet bills for each new illness or injury for 12 months, up to £3,000. It’s a good choice if you’re looking for short-term cover at a lower price.',
  },
  Puppy: {
    whatDoesCovered: 'What does Covered For Life® mean?',
    whatDoesCoveredContent:
      'If your puppy develops a condition that never goes away, Covered For Life® helps with the vet bills every year, up to your yearly limit. Start while they’re young and healthy and renew each year without a break.',
    whatAreBenefits: 'What are the benefits of a 12 month Essential policy?',
    whatAreBenefitsContent:
      'Essential covers each new illness or injury your puppy has for 12 months, up to £3,000. It’s a lower-cost way to protect them while they find their feet.',
    whatIsntCovered: 'What isn’t covered by pet insurance?',
    whatIsntCoveredContent:
      'Insurance doesn’t cover routine care such as vaccinations, neutering, or flea and worm treatments. Illnesses that showed signs before your policy started aren’t usually covered either.',
    howDoVaccinations: 'How do vaccinations affect pet insurance?',
    howDoVaccinationsContent:
      'Keep your puppy’s vaccinations up to date. If they catch an illness that a vaccination would have prevented, you may not be able to claim for it.',
  },
  Rabbit: {
    canIInsureMore: 'Can I insure more than one pet with Petplan®?',
    canIInsureMoreContent:
      'Yes. You can insure all of your dogs, cats and rabbits, and you’ll get a £12 discount per pet every year when you insure more than one.',
    howMakeClaim: 'How do I make a claim?',
    howMakeClaimContent:
      'You can claim online through your Petplan® account, or ask your vet to claim for you. Keep your invoices handy, as you may need them.',
    whatDoesCovered: 'What does Covered For Life® mean?',
    whatDoesCoveredContent:
      'Some conditions, such as dental problems, can keep coming back. Covered For Life® helps with the vet bills every year, up to your yearly limit, as long as you renew your policy without a break.',
    howCanExcess: 'How can my excess change?',
    howCanExcessContent:
      'Your excess is the part of a claim that you pay yourself. It may change when you renew, and we’ll always show you the new amount in your renewal documents.',
  },
  WhatsIncluded: {
    title: 'What’s included',
    coverageCost: 'Am I covered for the cost of telephone and video consultations?',
    coverageCostContent:
      'Yes. If your pet is ill or injured, you can claim for telephone and video consultations with a vet, just as you would for a visit to the practice.',
    whatIsntCovered: 'What isn’t covered by pet insurance?',
    whatIsntCoveredContent:
      'Insurance doesn’t cover routine care such as vaccinations, neutering, or flea and worm treatments. Illnesses that showed signs before your policy started aren’t usually covered either.',
  },
}
