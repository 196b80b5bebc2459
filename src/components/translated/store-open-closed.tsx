/*
 * Shows up to three sets of opening times, one below the other: the store, the groomer and the
 * vets. `useStoreOpenClosed` decides which appear and supplies their words.
 */
import { StoreOpenClosed as Base, View, type StoreOpenClosedProps } from 'pellory'

import type { Translated } from './translated'
import { useStoreOpenClosed, type CentreTimes } from './use-store-open-closed'

export function StoreOpenClosed(props: Translated<StoreOpenClosedProps> & CentreTimes) {
  // For the store, the caller's words win over the hook's, but `is24Hr` comes from the hook
  // whatever the caller passes.
  const centre = useStoreOpenClosed(props)
  return (
    <>
      {centre.isStoreKnown ? (
        <Base translationStrings={centre.translationStrings} {...props} is24Hr={centre.isStore24Hr} />
      ) : null}
      {centre.groomDiff ? (
        <View paddingTop="xxs">
          <Base openingTimes={centre.groomOpeningTimes} translationStrings={centre.groomTranslation} />
        </View>
      ) : null}
      {centre.vetsDiff ? (
        <View paddingTop="xxs">
          <Base
            openingTimes={centre.vetOpeningTimes}
            is24Hr={centre.isVet24Hr}
            translationStrings={centre.vetsTranslation}
          />
        </View>
      ) : null}
    </>
  )
}
