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
import e17 from './components/category-footer/category-footer.examples'
import e18 from './components/category-hero/category-hero.examples'
import e19 from './components/check-box-list/check-box-list.examples'
import e20 from './components/check-box/check-box.examples'
import e21 from './components/close-button/close-button.examples'
import e22 from './components/colour-picker/colour-picker.examples'
import e23 from './components/coloured-background/coloured-background.examples'
import e24 from './components/combobox/combobox.examples'
import e25 from './components/credit-card-text-input/credit-card-text-input.examples'
import e26 from './components/date-of-birth-picker/date-of-birth-picker.examples'
import e27 from './components/delivery-options/delivery-options.examples'
import e28 from './components/delivery-picker/delivery-picker.examples'
import e29 from './components/dropdown-field/dropdown-field.examples'
import e30 from './components/error-display/error-display.examples'
import e31 from './components/expandable-radio/expandable-radio.examples'
import e32 from './components/expandable-screen-section/expandable-screen-section.examples'
import e33 from './components/header-summary/header-summary.examples'
import e34 from './components/highlight-text/highlight-text.examples'
import e35 from './components/icon-button/icon-button.examples'
import e36 from './components/icon-with-background/icon-with-background.examples'
import e37 from './components/icon-with-title/icon-with-title.examples'
import e38 from './components/icon/icon.examples'
import e39 from './components/image-cropper/image-cropper.examples'
import e40 from './components/info-section/info-section.examples'
import e41 from './components/label-and-text/label-and-text.examples'
import e42 from './components/list-item/list-item.examples'
import e43 from './components/loading-spinner/loading-spinner.examples'
import e44 from './components/modal/modal.examples'
import e45 from './components/nav-section-header/nav-section-header.examples'
import e46 from './components/password-input/password-input.examples'
import e47 from './components/payment-providers/payment-providers.examples'
import e48 from './components/pet-profile-card/pet-profile-card.examples'
import e49 from './components/picker-select/picker-select.examples'
import e50 from './components/pin-number/pin-number.examples'
import e51 from './components/price-range-slider/price-range-slider.examples'
import e52 from './components/product-highlight/product-highlight.examples'
import e53 from './components/product-tile/product-tile.examples'
import e54 from './components/progress-bar/progress-bar.examples'
import e55 from './components/quantity-picker/quantity-picker.examples'
import e56 from './components/radio-card/radio-card.examples'
import e57 from './components/radio-group/radio-group.examples'
import e58 from './components/review-card/review-card.examples'
import e59 from './components/rounded-view/rounded-view.examples'
import e60 from './components/saved-address/saved-address.examples'
import e61 from './components/saved-details-tab/saved-details-tab.examples'
import e62 from './components/saved-payment-card/saved-payment-card.examples'
import e63 from './components/scrollable-avatar-menu/scrollable-avatar-menu.examples'
import e64 from './components/scrollable-options-menu/scrollable-options-menu.examples'
import e65 from './components/search-bar/search-bar.examples'
import e66 from './components/settings-card/settings-card.examples'
import e67 from './components/show-more-list/show-more-list.examples'
import e68 from './components/show-more-text/show-more-text.examples'
import e69 from './components/skeleton/skeleton.examples'
import e70 from './components/step-indicator/step-indicator.examples'
import e71 from './components/stepper/stepper.examples'
import e72 from './components/support-link/support-link.examples'
import e73 from './components/switcher/switcher.examples'
import e74 from './components/tab-bar-icon/tab-bar-icon.examples'
import e75 from './components/table/table.examples'
import e76 from './components/tabs/tabs.examples'
import e77 from './components/tag/tag.examples'
import e78 from './components/text-input/text-input.examples'
import e79 from './components/text-with-tooltips/text-with-tooltips.examples'
import e80 from './components/text/text.examples'
import e81 from './components/toast/toast.examples'
import e82 from './components/toggle/toggle.examples'
import e83 from './components/two-pane-row/two-pane-row.examples'
import e84 from './components/video-player/video-player.examples'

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
  'category-footer': e17,
  'category-hero': e18,
  'check-box-list': e19,
  'check-box': e20,
  'close-button': e21,
  'colour-picker': e22,
  'coloured-background': e23,
  combobox: e24,
  'credit-card-text-input': e25,
  'date-of-birth-picker': e26,
  'delivery-options': e27,
  'delivery-picker': e28,
  'dropdown-field': e29,
  'error-display': e30,
  'expandable-radio': e31,
  'expandable-screen-section': e32,
  'header-summary': e33,
  'highlight-text': e34,
  'icon-button': e35,
  'icon-with-background': e36,
  'icon-with-title': e37,
  icon: e38,
  'image-cropper': e39,
  'info-section': e40,
  'label-and-text': e41,
  'list-item': e42,
  'loading-spinner': e43,
  modal: e44,
  'nav-section-header': e45,
  'password-input': e46,
  'payment-providers': e47,
  'pet-profile-card': e48,
  'picker-select': e49,
  'pin-number': e50,
  'price-range-slider': e51,
  'product-highlight': e52,
  'product-tile': e53,
  'progress-bar': e54,
  'quantity-picker': e55,
  'radio-card': e56,
  'radio-group': e57,
  'review-card': e58,
  'rounded-view': e59,
  'saved-address': e60,
  'saved-details-tab': e61,
  'saved-payment-card': e62,
  'scrollable-avatar-menu': e63,
  'scrollable-options-menu': e64,
  'search-bar': e65,
  'settings-card': e66,
  'show-more-list': e67,
  'show-more-text': e68,
  skeleton: e69,
  'step-indicator': e70,
  stepper: e71,
  'support-link': e72,
  switcher: e73,
  'tab-bar-icon': e74,
  table: e75,
  tabs: e76,
  tag: e77,
  'text-input': e78,
  'text-with-tooltips': e79,
  text: e80,
  toast: e81,
  toggle: e82,
  'two-pane-row': e83,
  'video-player': e84,
}
