import { render } from '@testing-library/react'

import { addTexts, i18n, type TextValues } from './i18n'
import type { TextKey } from './text-key'
import { firstTexts } from './texts/first-texts'
import { groomingTexts } from './texts/grooming'
import { clubMessagesTexts, myPetsTexts } from './texts/my-pets'
import { petInsuranceTexts } from './texts/pet-insurance'
import { healthPlanPageTexts, tidewellPageTexts } from './texts/plan-pages'
import { texts } from './texts/texts'
import { Trans, type TransProps } from './trans'

const { t } = i18n
const lateTexts = [
  firstTexts,
  groomingTexts,
  petInsuranceTexts,
  myPetsTexts,
  clubMessagesTexts,
  healthPlanPageTexts,
  tidewellPageTexts,
]
addTexts(clubMessagesTexts)

describe('t', () => {
  test.each<[TextKey, TextValues | undefined, string]>([
    ['Utils.GetPetAgeDisplayString.monthSuffix', { count: 1 }, 'month'],
    ['Utils.GetPetAgeDisplayString.monthSuffix', { count: 0 }, 'months'],
    ['Utils.GetPetAgeDisplayString.yearSuffix', { count: 5 }, 'years'],
    ['Orders.results', { count: 0 }, '<Bold>0</Bold> results'],
    ['Orders.results', { count: 1 }, '<Bold>1</Bold> result'],
    ['TovenwickClubMessages.banner.youHaveMessages', { count: 1 }, 'You have 1 message'],
    ['TovenwickClubMessages.banner.youHaveMessages', { count: 3 }, 'You have 3 messages'],
    ['Filters.viewButtonLabel', { count: 3 }, 'View (3)'],
    [
      'SelectExistingPet.AddToPlanDisallowedModal.title',
      { petName: 'Biscuit' },
      'Biscuit already has a plan',
    ],
    ['Common.greeting', { name: `Tom & "Jo" O'Hara <3` }, `Hi Tom & "Jo" O'Hara <3`],
    [
      'Common.privacyPolicyUrl',
      { webBase: 'https://shop.example/' },
      'https://shop.example/privacy-policy?fromApp=true',
    ],
    ['PricingBreakdown.click&Collect', undefined, 'Click & Collect'],
    [
      'BasketBanner.standardDeliveryMessage',
      undefined,
      'Spend <b>{{remaining}}</b> to get free standard delivery',
    ],
  ])('%s with %j', (key, values, text) => {
    expect(t(key, values)).toBe(text)
  })

  test.each(['No.such.text', 'Error.a11y.label', 'Account', 'Basket.Alert', 'What: this?'])(
    'gives the path %s back where there is no text',
    (path) => {
      // @ts-expect-error The compiler refuses a string that may be anything.
      expect([t(path), t(path, { count: 1 })]).toEqual([path, path])
    },
  )

  test.each(['$t(App.title)', '{{name}}', '{{secret}}', '$t(Common.greeting, {"name": "x"})', '$& $1'])(
    'shows the value %s as it is',
    (name) => {
      expect(t('Common.greeting', { name, secret: 'no' })).toBe(`Hi ${name}`)
    },
  )
})

describe('Trans', () => {
  const html = { b: <strong />, i: <em /> }
  const passedOn = (text: string): TransProps => ({ i18nKey: 'Common.html', values: { text } })

  test.each<[string, TransProps, string]>([
    [
      'a key with a count',
      { i18nKey: 'Orders.results', count: 2, components: { Bold: <b /> } },
      '<b>2</b> results',
    ],
    [
      'a ready text with values',
      {
        values: { remaining: '£4.50' },
        components: html,
        children: t('BasketBanner.standardDeliveryMessage'),
      },
      'Spend <strong>£4.50</strong> to get free standard delivery',
    ],
    [
      'tags that a value brings in',
      { ...passedOn('For <b>one <i>small</i></b> dog & co'), components: html },
      'For <strong>one <em>small</em></strong> dog &amp; co',
    ],
    [
      'a tag without an element',
      { ...passedOn('<script>boo</script> <constructor>x</constructor>'), components: html },
      'boo x',
    ],
    [
      'anything else in angle brackets as words',
      { ...passedOn('<img src=x onerror=boo()> 1 < 2 <b>open'), components: html },
      '&lt;img src=x onerror=boo()&gt; 1 &lt; 2 &lt;b&gt;open',
    ],
  ])('draws %s', (_, props, markup) => {
    expect(render(<Trans {...props} />).container.innerHTML).toBe(markup)
  })
})

test('every text closes its tags and placeholders', () => {
  const all = JSON.stringify([texts, ...lateTexts]).match(/"(?:[^"\\]|\\.)*"/g) ?? []
  const leftOver = (text: string) => text.replace(/<(\w+)>[^<>]*<\/\1>/g, '').replace(/\{\{ ?\w+ ?\}\}/g, '')
  expect(all.length).toBeGreaterThan(1700)
  // "<1 month" opens no tag.
  expect(all.filter((text) => /<(?!\d)|[>{}]/.test(leftOver(text)))).toEqual([])
})
