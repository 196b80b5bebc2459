import { PaymentProviders } from './payment-providers'

export default [
  {
    name: 'four, three, one',
    element: (
      <>
        <PaymentProviders width={175} iconNames={['Visa', 'MasterCard', 'AmericanExpress', 'PayPal']} />
        <PaymentProviders width={120} iconNames={['Visa', 'MasterCard', 'AmericanExpress']} />
        <PaymentProviders width={40} iconNames={['PayPal']} />
      </>
    ),
  },
]
