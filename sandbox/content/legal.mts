/** The retailer's legal documents: pages of its web site, and the account's terms. */
export interface LegalSection {
  /**
   * Names the section within its document, and has to differ from its neighbours there. It is not
   * unique across documents: "promotions-vouchers-competitions" stands in both the general terms
   * and the club's, so an id needs its document's key beside it to be clear.
   */
  id: string
  /**
   * Heading as the reader sees it. It is written separately from the id, so rewording it leaves
   * the id alone: "If something goes wrong" has the id "liability".
   */
  title: string
  /**
   * Plain text, one string for each paragraph. Where a section has points, the last paragraph
   * leads into them, as "Vouchers:" does, so a paragraph added after that one would come between
   * the lead-in and its list.
   */
  paragraphs: string[]
  /**
   * Left out where a section has no list, instead of being set to an empty one, so code that reads
   * it must allow for undefined. There is one list at most and no way to say that a paragraph
   * follows it.
   */
  points?: string[]
}

/**
 * Holds no address of its own: legalDocuments at the end supplies that as the key. A new document
 * therefore needs an entry there as well, since the four constants are not exported themselves.
 */
export interface LegalDocument {
  /**
   * Title of the whole document; the section titles come below it.
   */
  title: string
  /**
   * One string, not a list, that comes before the sections and belongs to none of them. In the
   * app's terms it also says which other document covers purchases.
   */
  intro: string
  /**
   * An array, so the order in which the sections are written is kept.
   */
  sections: LegalSection[]
}

/**
 * Several figures here are repeated as separate text in the help centre's answers: two to three
 * working days for delivery, seven days for a collected order, 60 days for returns. Nothing links
 * the copies, so a change to one has to be made in the other too. The club's terms refer to the
 * promotions section by its name, which ties the two titles together.
 */
const terms: LegalDocument = {
  title: 'Terms and Conditions',
  intro: 'What we promise you when you shop with Tovenwick, and what we ask of you. Last changed on 1 March.',
  sections: [
    {
      id: 'about-us',
      title: 'About us',
      paragraphs: [
        'Tovenwick sells food, treats and everything else for pets online, in this app and in stores across the UK. These terms apply to every order that you place with us.',
        'They don’t change the rights that the law gives you as a consumer.',
      ],
    },
    {
      id: 'orders',
      title: 'Orders and prices',
      paragraphs: [
        'Your order is an offer to buy. We accept it when we send you the message that it is on its way or ready to collect; until then either of us may cancel it.',
        'Prices are in pounds and include VAT. If we priced something wrongly by mistake we’ll ask you before we send it.',
      ],
    },
    {
      id: 'delivery-and-collection',
      title: 'Delivery and collection',
      paragraphs: ['We deliver within the UK. You can also collect most products from a store:'],
      points: [
        'Standard delivery takes two to three working days.',
        'Collected orders are kept for seven days.',
        'Some products, such as frozen food, are sold in stores only.',
      ],
    },
    {
      id: 'returns',
      title: 'Returns and refunds',
      paragraphs: [
        'You may return unused products within 60 days. For orders placed online you also have the right to cancel within 14 days of receiving them, without giving a reason.',
        'We refund you within 14 days, the way you paid.',
      ],
    },
    {
      id: 'promotions-vouchers-competitions',
      title: 'Promotions, vouchers and competitions',
      paragraphs: [
        'An offer runs for the dates shown with it, or while stocks last. The cheapest qualifying product is the free or reduced one.',
        'Vouchers:',
      ],
      points: [
        'One voucher may be used once, and not together with another on the same product.',
        'A voucher has no cash value and can’t be used for gift cards or prescription medicines.',
        'If you return something bought with a voucher, we refund what you paid.',
      ],
    },
    {
      id: 'repeat-delivery',
      title: 'Tidewell repeat delivery',
      paragraphs: [
        'With Tidewell you order a product at the interval of your choice. We take the price of the day on which we pack it, less your saving, and tell you beforehand.',
        'You can skip, change or end a plan at any time before we pack the next delivery.',
      ],
    },
    {
      id: 'liability',
      title: 'If something goes wrong',
      paragraphs: [
        'We’re responsible for loss or damage that you suffer as a foreseeable result of our breaking these terms. Nothing here limits our responsibility for death or injury caused by our negligence, or for fraud.',
      ],
    },
    {
      id: 'contact',
      title: 'Contact us',
      paragraphs: [
        'Start a live chat in the app, ask in any store, or write to Tovenwick Customer Care, 1 Kennel Lane, Stockport SK1 9ZZ.',
      ],
    },
  ],
}

/**
 * The points under "What we collect" start in lower case because they finish the sentence that
 * ends in a colon above them; a new point should read on from it in the same way. The promise
 * never to sell details is also made in the "readMore" text of stayInTouch in member-copy.mts.
 */
const privacy: LegalDocument = {
  title: 'Privacy Policy',
  intro: 'What we know about you and your pets, why, and how to change your mind.',
  sections: [
    {
      id: 'what-we-collect',
      title: 'What we collect',
      paragraphs: ['We keep what you tell us and what we need to serve you:'],
      points: [
        'your name, addresses, e-mail address and phone number',
        'what you buy, in the app, online and with your club card',
        'the profiles of your pets',
        'how you use the app, if you allow it',
      ],
    },
    {
      id: 'why',
      title: 'What we use it for',
      paragraphs: [
        'To deliver your orders, to prevent fraud, to help you when you contact us, and, if you agreed, to send you offers that suit your pets.',
      ],
    },
    {
      id: 'sharing',
      title: 'Who we share it with',
      paragraphs: [
        'With companies that work for us, such as carriers and payment services, and within the Tovenwick family of stores, vet practices and grooming salons. We never sell your details.',
      ],
    },
    {
      id: 'your-rights',
      title: 'Your rights',
      paragraphs: [
        'You can see, correct, move or delete your details, and object to how we use them. Most of it you can do yourself in your account; for the rest, start a live chat.',
      ],
    },
    {
      id: 'how-long',
      title: 'How long we keep it',
      paragraphs: [
        'Orders for seven years, as tax law asks; everything else for as long as you have an account.',
      ],
    },
  ],
}

/**
 * Its last section has no rules of its own but sends the reader to "the section of the same name"
 * in the general terms. That works while both carry the title "Promotions, vouchers and
 * competitions", so rename them together.
 */
const club: LegalDocument = {
  title: 'Tovenwick Club Terms and Conditions',
  intro: 'The club is free. These are its few rules.',
  sections: [
    {
      id: 'membership',
      title: 'Membership',
      paragraphs: [
        'Anyone aged 16 or over who lives in the UK may join. You may leave at any time, and we’ll delete your card.',
      ],
    },
    {
      id: 'rewards',
      title: 'Vouchers and club prices',
      paragraphs: [
        'Scan your card, or sign in, before you pay to get club prices and vouchers. They are for members only.',
      ],
    },
    {
      id: 'lifelines',
      title: 'Lifelines',
      paragraphs: [
        'For each purchase we give lifelines to the charity you chose. We pay them out four times a year as gift cards for food, bedding and medicine.',
      ],
    },
    {
      id: 'promotions-vouchers-competitions',
      title: 'Promotions, vouchers and competitions',
      paragraphs: ['The section of the same name in our general terms applies to club vouchers too.'],
    },
  ],
}

/**
 * legalDocuments files this one under "cta-testing", whereas the other three keys spell out their
 * document's title. Look for that key, not for the title, to find where it is used. Rules about
 * buying belong in the general terms, to which the intro refers.
 */
const app: LegalDocument = {
  title: 'App Terms and Conditions',
  intro: 'For using this app. What you buy with it is covered by our general terms.',
  sections: [
    {
      id: 'using-the-app',
      title: 'Using the app',
      paragraphs: [
        'You may install the app on your own devices and use it for yourself. Please don’t copy it, take it apart or use it to harm anyone.',
      ],
    },
    {
      id: 'your-account',
      title: 'Your account',
      paragraphs: ['Keep your password to yourself, and tell us if you think someone else knows it.'],
    },
    {
      id: 'changes',
      title: 'Changes',
      paragraphs: ['We improve the app often and may ask you to install a new version to go on using it.'],
    },
  ],
}

/** By their address on the web site. */
export const legalDocuments: Record<string, LegalDocument> = {
  'terms-and-conditions': terms,
  'privacy-policy': privacy,
  'tovenwick-club-terms-and-conditions': club,
  'cta-testing': app,
}
