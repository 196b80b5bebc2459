import { render } from '@testing-library/react'

import { i18n } from './i18n'
import { Trans } from './trans'

const { t } = i18n

describe('t', () => {
  test.each([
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
      expect(t(path)).toBe(path)
      expect(t(path, { count: 1 })).toBe(path)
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

  test.each([
    [
      'a key with a count',
      <Trans i18nKey="Orders.results" count={2} components={{ Bold: <b /> }} />,
      '<b>2</b> results',
    ],
    [
      'a ready text with values',
      <Trans values={{ remaining: '£4.50' }} components={html}>
        {t('BasketBanner.standardDeliveryMessage')}
      </Trans>,
      'Spend <strong>£4.50</strong> to get free standard delivery',
    ],
    [
      'tags that a value brings in',
      <Trans
        i18nKey="Common.html"
        values={{ text: 'For <b>one <i>small</i></b> dog & co' }}
        components={html}
      />,
      'For <strong>one <em>small</em></strong> dog &amp; co',
    ],
    [
      'a tag without an element',
      <Trans i18nKey="Common.html" values={{ text: '<script>boo</script> <constructor>x</constructor>' }} />,
      'boo x',
    ],
    [
      'anything else in angle brackets as words',
      <Trans
        i18nKey="Common.html"
        values={{ text: '<img src=x onerror=boo()> 1 < 2 <b>open' }}
        components={html}
      />,
      '&lt;img src=x onerror=boo()&gt; 1 &lt; 2 &lt;b&gt;open',
    ],
  ])('draws %s', (_, element, markup) => {
    expect(render(element).container.innerHTML).toBe(markup)
  })
})
