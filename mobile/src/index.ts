export * from './components/index'
export * from './utilities/index'
export { useCloseOnBack } from './hooks/use-close-on-back'
export { useDebounce } from './hooks/use-debounce'
export { useEscape } from './hooks/use-escape'
export { useModalFocus } from './components/modal/hooks/use-modal-focus'
export { useNormalize } from './hooks/use-normalize'
export { usePrevious } from './hooks/use-previous'
export { useIsLow } from './hooks/use-is-low'
export { useReducedMotion } from './hooks/use-reduced-motion'
export { useSetFocus } from './hooks/use-set-focus'
export { useSteady } from './hooks/use-steady'
export {
  animationStyles,
  durations,
  type AnimationPreset,
  type AnimationPresetName,
  type AnimationSpeed,
} from './tokens/animation'
export { colours } from './tokens/colours'
export { columnOf, columnWidths, spacing, type SpacingToken, type SpacingValue } from './tokens/spacing'
export { getTheme, theme, themes, type Theme, type ThemeMode } from './tokens/themes'
export { textSize, typeface, type Weight } from './tokens/typefaces'
