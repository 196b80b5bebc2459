export { useSetFocus as useToastFocus } from '../../../hooks/use-set-focus'
