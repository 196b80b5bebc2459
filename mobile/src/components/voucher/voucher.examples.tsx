import { Held } from '../../example-tools/held'
import { picture } from '../../example-tools/picture'
import { Voucher } from './voucher'

const voucher = {
  discountType: 'Tovenwick Club Offer',
  discountDescription: '£5 off',
  discountTarget: 'when you spend £25 on dog food',
  validity: 'Valid until 31 October',
  validIn: 'Online & in-store',
  buttonText: 'View voucher',
  curvedTagText: 'New',
  defaultImage: picture('#FFE7E6', '#E02440'),
  translationStrings: { termsAndConditions: 'Terms & Conditions' },
}

export default [
  { name: 'new', element: <Voucher {...voucher} isUsable isNew image={picture()} /> },
  {
    name: 'to apply',
    element: (
      <Held start={false}>
        {(applied, change) => (
          <Voucher
            {...voucher}
            isUsable
            showApply
            isApplied={applied}
            onApplyPress={(wasApplied) => change(!wasApplied)}
          />
        )}
      </Held>
    ),
  },
  { name: 'applied', element: <Voucher {...voucher} isUsable isApplied showApply /> },
  {
    name: 'not usable, a long text',
    element: (
      <Voucher
        {...voucher}
        discountTarget="when you spend £25 or more on selected grain-free dry and wet food for puppies, adult dogs and seniors of every size"
        validity="Expired on 30 September"
      />
    ),
  },
]
