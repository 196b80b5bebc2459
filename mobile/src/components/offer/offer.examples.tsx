import { picture } from '../../example-tools/picture'
import { Offer } from './offer'

const offer = {
  discountType: 'Offer',
  discountDescription: '3 for 2',
  discountTarget: 'on all cat treats',
  validity: 'Ends 31 October',
  buttonText: 'Shop now',
}

export default [
  { name: 'with a picture', element: <Offer {...offer} image={picture()} /> },
  {
    name: 'without, a long text',
    element: (
      <Offer
        {...offer}
        discountDescription="Save up to 20%"
        discountTarget="on selected grain-free dry and wet food for puppies, adult dogs and seniors of every size, and on all of our natural chews"
      />
    ),
  },
]
