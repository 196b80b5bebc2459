import type { AccordionElement } from '@/features/content/types'

const question = (title: string, bodyText: string): AccordionElement => ({ title, content: { bodyText } })

export const faqData = [
  question(
    'Can I give a spot-on flea treatment and a spot-on wormer on the same day?',
    'Please leave at least 48 hours between the two. That gives the first one time to soak in, so that both work as they should.',
  ),
  question(
    'When will my first treatments arrive?',
    'Within seven working days of your order. They fit through the letterbox, so there’s no need to wait in.',
  ),
  question(
    'When do I pay?',
    'The first time when you place your order. After that we take the payment each month, three days before the next treatment arrives.',
  ),
  question(
    'How do I start a plan?',
    'Press “Get started” and choose a treatment. Then tell us a little about you and your pet, and we’ll check that the product suits them.',
  ),
  question(
    'What do I gain from a flea and worm plan?',
    'Time, because you don’t have to remember the next dose. Money, because a plan costs less than buying each treatment. And brands you trust, delivered quickly and free of charge.',
  ),
  question(
    'What if I change my mind?',
    'You can cancel at any time in your account, under your pet care plans. Or call our customer care team and they’ll do it for you.',
  ),
]
