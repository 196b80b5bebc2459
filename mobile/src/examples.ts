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
import e12 from './components/basket-item/basket-item.examples'
import e13 from './components/basket-summary-item/basket-summary-item.examples'
import e14 from './components/bottom-action-menu/bottom-action-menu.examples'
import e15 from './components/button-list/button-list.examples'
import e16 from './components/button/button.examples'
import e17 from './components/check-box-list/check-box-list.examples'
import e18 from './components/check-box/check-box.examples'
import e19 from './components/close-button/close-button.examples'
import e20 from './components/colour-picker/colour-picker.examples'
import e21 from './components/coloured-background/coloured-background.examples'
import e22 from './components/combobox/combobox.examples'
import e23 from './components/credit-card-text-input/credit-card-text-input.examples'
import e24 from './components/date-of-birth-picker/date-of-birth-picker.examples'
import e25 from './components/delivery-options/delivery-options.examples'
import e26 from './components/dropdown-field/dropdown-field.examples'
import e27 from './components/error-display/error-display.examples'
import e28 from './components/expandable-radio/expandable-radio.examples'
import e29 from './components/expandable-screen-section/expandable-screen-section.examples'
import e30 from './components/header-summary/header-summary.examples'
import e31 from './components/highlight-text/highlight-text.examples'
import e32 from './components/icon-button/icon-button.examples'
import e33 from './components/icon-with-background/icon-with-background.examples'
import e34 from './components/icon-with-title/icon-with-title.examples'
import e35 from './components/icon/icon.examples'
import e36 from './components/image-cropper/image-cropper.examples'
import e37 from './components/info-section/info-section.examples'
import e38 from './components/label-and-text/label-and-text.examples'
import e39 from './components/list-item/list-item.examples'
import e40 from './components/loading-spinner/loading-spinner.examples'
import e41 from './components/modal/modal.examples'
import e42 from './components/nav-section-header/nav-section-header.examples'
import e43 from './components/password-input/password-input.examples'
import e44 from './components/pet-profile-card/pet-profile-card.examples'
import e45 from './components/picker-select/picker-select.examples'
import e46 from './components/pin-number/pin-number.examples'
import e47 from './components/price-range-slider/price-range-slider.examples'
import e48 from './components/product-tile/product-tile.examples'
import e49 from './components/progress-bar/progress-bar.examples'
import e50 from './components/quantity-picker/quantity-picker.examples'
import e51 from './components/radio-card/radio-card.examples'
import e52 from './components/radio-group/radio-group.examples'
import e53 from './components/review-card/review-card.examples'
import e54 from './components/rounded-view/rounded-view.examples'
import e55 from './components/scrollable-avatar-menu/scrollable-avatar-menu.examples'
import e56 from './components/scrollable-options-menu/scrollable-options-menu.examples'
import e57 from './components/search-bar/search-bar.examples'
import e58 from './components/settings-card/settings-card.examples'
import e59 from './components/show-more-list/show-more-list.examples'
import e60 from './components/show-more-text/show-more-text.examples'
import e61 from './components/skeleton/skeleton.examples'
import e62 from './components/step-indicator/step-indicator.examples'
import e63 from './components/stepper/stepper.examples'
import e64 from './components/support-link/support-link.examples'
import e65 from './components/switcher/switcher.examples'
import e66 from './components/tab-bar-icon/tab-bar-icon.examples'
import e67 from './components/table/table.examples'
import e68 from './components/tag/tag.examples'
import e69 from './components/text-input/text-input.examples'
import e70 from './components/text-with-tooltips/text-with-tooltips.examples'
import e71 from './components/text/text.examples'
import e72 from './components/toast/toast.examples'
import e73 from './components/toggle/toggle.examples'
import e74 from './components/two-pane-row/two-pane-row.examples'
import e75 from './components/video-player/video-player.examples'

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
  'basket-item': e12,
  'basket-summary-item': e13,
  'bottom-action-menu': e14,
  'button-list': e15,
  button: e16,
  'check-box-list': e17,
  'check-box': e18,
  'close-button': e19,
  'colour-picker': e20,
  'coloured-background': e21,
  combobox: e22,
  'credit-card-text-input': e23,
  'date-of-birth-picker': e24,
  'delivery-options': e25,
  'dropdown-field': e26,
  'error-display': e27,
  'expandable-radio': e28,
  'expandable-screen-section': e29,
  'header-summary': e30,
  'highlight-text': e31,
  'icon-button': e32,
  'icon-with-background': e33,
  'icon-with-title': e34,
  icon: e35,
  'image-cropper': e36,
  'info-section': e37,
  'label-and-text': e38,
  'list-item': e39,
  'loading-spinner': e40,
  modal: e41,
  'nav-section-header': e42,
  'password-input': e43,
  'pet-profile-card': e44,
  'picker-select': e45,
  'pin-number': e46,
  'price-range-slider': e47,
  'product-tile': e48,
  'progress-bar': e49,
  'quantity-picker': e50,
  'radio-card': e51,
  'radio-group': e52,
  'review-card': e53,
  'rounded-view': e54,
  'scrollable-avatar-menu': e55,
  'scrollable-options-menu': e56,
  'search-bar': e57,
  'settings-card': e58,
  'show-more-list': e59,
  'show-more-text': e60,
  skeleton: e61,
  'step-indicator': e62,
  stepper: e63,
  'support-link': e64,
  switcher: e65,
  'tab-bar-icon': e66,
  table: e67,
  tag: e68,
  'text-input': e69,
  'text-with-tooltips': e70,
  text: e71,
  toast: e72,
  toggle: e73,
  'two-pane-row': e74,
  'video-player': e75,
}
