const { phone } = globalThis

/** The gestures that the phone watches for, by their numbers. They are on unless the app switches them off. */
phone.gestures = new Map()

const keep = (number, settings) => void phone.gestures.set(number, settings)
const nothing = () => undefined

module.exports = {
  createGestureHandler: (_name, number, settings) => keep(number, settings),
  setGestureHandlerConfig: keep,
  updateGestureHandlerConfig: (number, settings) =>
    keep(number, { ...phone.gestures.get(number), ...settings }),
  dropGestureHandler: (number) => void phone.gestures.delete(number),
  attachGestureHandler: nothing,
  configureRelations: nothing,
  flushOperations: nothing,
  install: nothing,
  installUIRuntimeBindings: () => true,
}
