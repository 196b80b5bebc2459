// Made by scripts/design-system-entry.mjs. Run it after adding a component.
import type { ReactElement } from 'react'
import e0 from './components/accordion/accordion.examples'
import e1 from './components/account-card/account-card.examples'
import e2 from './components/account-menu/account-menu.examples'
import e3 from './components/action-sheet-header/action-sheet-header.examples'
import e4 from './components/alert/alert.examples'
import e5 from './components/alphabet-section-list/alphabet-section-list.examples'
import e6 from './components/animated-spinner/animated-spinner.examples'
import e7 from './components/avatar-section/avatar-section.examples'
import e8 from './components/avatar/avatar.examples'
import e9 from './components/background-curve-banner/background-curve-banner.examples'
import e10 from './components/badge/badge.examples'
import e11 from './components/banner/banner.examples'
import e12 from './components/bottom-action-menu/bottom-action-menu.examples'
import e13 from './components/button-list/button-list.examples'
import e14 from './components/button/button.examples'
import e15 from './components/check-box-list/check-box-list.examples'
import e16 from './components/check-box/check-box.examples'
import e17 from './components/close-button/close-button.examples'
import e18 from './components/colour-picker/colour-picker.examples'
import e19 from './components/coloured-background/coloured-background.examples'
import e20 from './components/combobox/combobox.examples'
import e21 from './components/credit-card-text-input/credit-card-text-input.examples'
import e22 from './components/date-of-birth-picker/date-of-birth-picker.examples'
import e23 from './components/dropdown-field/dropdown-field.examples'
import e24 from './components/error-display/error-display.examples'
import e25 from './components/expandable-radio/expandable-radio.examples'
import e26 from './components/expandable-screen-section/expandable-screen-section.examples'
import e27 from './components/header-summary/header-summary.examples'
import e28 from './components/highlight-text/highlight-text.examples'
import e29 from './components/icon-button/icon-button.examples'
import e30 from './components/icon-with-background/icon-with-background.examples'
import e31 from './components/icon-with-title/icon-with-title.examples'
import e32 from './components/icon/icon.examples'
import e33 from './components/image-cropper/image-cropper.examples'
import e34 from './components/info-section/info-section.examples'
import e35 from './components/label-and-text/label-and-text.examples'
import e36 from './components/list-item/list-item.examples'
import e37 from './components/loading-spinner/loading-spinner.examples'
import e38 from './components/modal/modal.examples'
import e39 from './components/nav-section-header/nav-section-header.examples'
import e40 from './components/password-input/password-input.examples'
import e41 from './components/pet-profile-card/pet-profile-card.examples'
import e42 from './components/picker-select/picker-select.examples'
import e43 from './components/pin-number/pin-number.examples'
import e44 from './components/price-range-slider/price-range-slider.examples'
import e45 from './components/progress-bar/progress-bar.examples'
import e46 from './components/quantity-picker/quantity-picker.examples'
import e47 from './components/radio-card/radio-card.examples'
import e48 from './components/radio-group/radio-group.examples'
import e49 from './components/review-card/review-card.examples'
import e50 from './components/rounded-view/rounded-view.examples'
import e51 from './components/scrollable-avatar-menu/scrollable-avatar-menu.examples'
import e52 from './components/scrollable-options-menu/scrollable-options-menu.examples'
import e53 from './components/search-bar/search-bar.examples'
import e54 from './components/settings-card/settings-card.examples'
import e55 from './components/show-more-list/show-more-list.examples'
import e56 from './components/show-more-text/show-more-text.examples'
import e57 from './components/step-indicator/step-indicator.examples'
import e58 from './components/stepper/stepper.examples'
import e59 from './components/support-link/support-link.examples'
import e60 from './components/switcher/switcher.examples'
import e61 from './components/tab-bar-icon/tab-bar-icon.examples'
import e62 from './components/table/table.examples'
import e63 from './components/tag/tag.examples'
import e64 from './components/text-input/text-input.examples'
import e65 from './components/text-with-tooltips/text-with-tooltips.examples'
import e66 from './components/text/text.examples'
import e67 from './components/toast/toast.examples'
import e68 from './components/toggle/toggle.examples'
import e69 from './components/two-pane-row/two-pane-row.examples'
import e70 from './components/video-player/video-player.examples'

export type Example = { name: string; element: ReactElement }

/** Every component in its states, for the gallery. */
export const examples: Record<string, Example[]> = {
  accordion: e0,
  'account-card': e1,
  'account-menu': e2,
  'action-sheet-header': e3,
  alert: e4,
  'alphabet-section-list': e5,
  'animated-spinner': e6,
  'avatar-section': e7,
  avatar: e8,
  'background-curve-banner': e9,
  badge: e10,
  banner: e11,
  'bottom-action-menu': e12,
  'button-list': e13,
  button: e14,
  'check-box-list': e15,
  'check-box': e16,
  'close-button': e17,
  'colour-picker': e18,
  'coloured-background': e19,
  combobox: e20,
  'credit-card-text-input': e21,
  'date-of-birth-picker': e22,
  'dropdown-field': e23,
  'error-display': e24,
  'expandable-radio': e25,
  'expandable-screen-section': e26,
  'header-summary': e27,
  'highlight-text': e28,
  'icon-button': e29,
  'icon-with-background': e30,
  'icon-with-title': e31,
  icon: e32,
  'image-cropper': e33,
  'info-section': e34,
  'label-and-text': e35,
  'list-item': e36,
  'loading-spinner': e37,
  modal: e38,
  'nav-section-header': e39,
  'password-input': e40,
  'pet-profile-card': e41,
  'picker-select': e42,
  'pin-number': e43,
  'price-range-slider': e44,
  'progress-bar': e45,
  'quantity-picker': e46,
  'radio-card': e47,
  'radio-group': e48,
  'review-card': e49,
  'rounded-view': e50,
  'scrollable-avatar-menu': e51,
  'scrollable-options-menu': e52,
  'search-bar': e53,
  'settings-card': e54,
  'show-more-list': e55,
  'show-more-text': e56,
  'step-indicator': e57,
  stepper: e58,
  'support-link': e59,
  switcher: e60,
  'tab-bar-icon': e61,
  table: e62,
  tag: e63,
  'text-input': e64,
  'text-with-tooltips': e65,
  text: e66,
  toast: e67,
  toggle: e68,
  'two-pane-row': e69,
  'video-player': e70,
}
