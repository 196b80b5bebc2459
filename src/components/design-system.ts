// The one door to the design system. Names exported here by hand win over those of the package below.
export { CreditCardTextInput } from './translated/credit-card-text-input'
export { DateOfBirthPicker } from './translated/date-of-birth-picker'
export { ErrorDisplay } from './translated/error-display'
export { ImageCropper } from './translated/image-cropper'
export { ShowMoreList } from './translated/show-more-list'
export { VideoPlayer } from './translated/video-player'
export * from 'pellory'
