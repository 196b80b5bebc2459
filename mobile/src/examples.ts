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
import e17 from './components/carousel/carousel.examples'
import e18 from './components/category-footer/category-footer.examples'
import e19 from './components/category-hero/category-hero.examples'
import e20 from './components/check-box-list/check-box-list.examples'
import e21 from './components/check-box/check-box.examples'
import e22 from './components/close-button/close-button.examples'
import e23 from './components/colour-picker/colour-picker.examples'
import e24 from './components/coloured-background/coloured-background.examples'
import e25 from './components/combobox/combobox.examples'
import e26 from './components/content-header/content-header.examples'
import e27 from './components/credit-card-text-input/credit-card-text-input.examples'
import e28 from './components/date-of-birth-picker/date-of-birth-picker.examples'
import e29 from './components/delivery-options/delivery-options.examples'
import e30 from './components/delivery-picker/delivery-picker.examples'
import e31 from './components/dropdown-field/dropdown-field.examples'
import e32 from './components/error-display/error-display.examples'
import e33 from './components/expandable-radio/expandable-radio.examples'
import e34 from './components/expandable-screen-section/expandable-screen-section.examples'
import e35 from './components/header-summary/header-summary.examples'
import e36 from './components/highlight-text/highlight-text.examples'
import e37 from './components/icon-button/icon-button.examples'
import e38 from './components/icon-with-background/icon-with-background.examples'
import e39 from './components/icon-with-title/icon-with-title.examples'
import e40 from './components/icon/icon.examples'
import e41 from './components/image-card/image-card.examples'
import e42 from './components/image-carousel/image-carousel.examples'
import e43 from './components/image-cropper/image-cropper.examples'
import e44 from './components/image-tile/image-tile.examples'
import e45 from './components/info-section/info-section.examples'
import e46 from './components/label-and-text/label-and-text.examples'
import e47 from './components/list-item/list-item.examples'
import e48 from './components/loading-spinner/loading-spinner.examples'
import e49 from './components/message-tile/message-tile.examples'
import e50 from './components/modal/modal.examples'
import e51 from './components/nav-section-header/nav-section-header.examples'
import e52 from './components/password-input/password-input.examples'
import e53 from './components/payment-providers/payment-providers.examples'
import e54 from './components/pet-profile-card/pet-profile-card.examples'
import e55 from './components/picker-select/picker-select.examples'
import e56 from './components/pin-number/pin-number.examples'
import e57 from './components/price-range-slider/price-range-slider.examples'
import e58 from './components/product-highlight/product-highlight.examples'
import e59 from './components/product-tile/product-tile.examples'
import e60 from './components/progress-bar/progress-bar.examples'
import e61 from './components/progress-carousel/progress-carousel.examples'
import e62 from './components/quantity-picker/quantity-picker.examples'
import e63 from './components/radio-card/radio-card.examples'
import e64 from './components/radio-group/radio-group.examples'
import e65 from './components/review-card/review-card.examples'
import e66 from './components/rounded-view/rounded-view.examples'
import e67 from './components/saved-address/saved-address.examples'
import e68 from './components/saved-details-tab/saved-details-tab.examples'
import e69 from './components/saved-payment-card/saved-payment-card.examples'
import e70 from './components/scrollable-avatar-menu/scrollable-avatar-menu.examples'
import e71 from './components/scrollable-options-menu/scrollable-options-menu.examples'
import e72 from './components/search-bar/search-bar.examples'
import e73 from './components/settings-card/settings-card.examples'
import e74 from './components/show-more-list/show-more-list.examples'
import e75 from './components/show-more-text/show-more-text.examples'
import e76 from './components/skeleton/skeleton.examples'
import e77 from './components/step-indicator/step-indicator.examples'
import e78 from './components/stepper/stepper.examples'
import e79 from './components/support-link/support-link.examples'
import e80 from './components/switcher/switcher.examples'
import e81 from './components/tab-bar-icon/tab-bar-icon.examples'
import e82 from './components/table/table.examples'
import e83 from './components/tabs/tabs.examples'
import e84 from './components/tag/tag.examples'
import e85 from './components/text-input/text-input.examples'
import e86 from './components/text-with-tooltips/text-with-tooltips.examples'
import e87 from './components/text/text.examples'
import e88 from './components/tile-stack/tile-stack.examples'
import e89 from './components/toast/toast.examples'
import e90 from './components/toggle/toggle.examples'
import e91 from './components/two-pane-row/two-pane-row.examples'
import e92 from './components/usp/usp.examples'
import e93 from './components/video-player/video-player.examples'
import e94 from './components/vip-club-banner/vip-club-banner.examples'
import e95 from './components/welcome-banner/welcome-banner.examples'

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
  carousel: e17,
  'category-footer': e18,
  'category-hero': e19,
  'check-box-list': e20,
  'check-box': e21,
  'close-button': e22,
  'colour-picker': e23,
  'coloured-background': e24,
  combobox: e25,
  'content-header': e26,
  'credit-card-text-input': e27,
  'date-of-birth-picker': e28,
  'delivery-options': e29,
  'delivery-picker': e30,
  'dropdown-field': e31,
  'error-display': e32,
  'expandable-radio': e33,
  'expandable-screen-section': e34,
  'header-summary': e35,
  'highlight-text': e36,
  'icon-button': e37,
  'icon-with-background': e38,
  'icon-with-title': e39,
  icon: e40,
  'image-card': e41,
  'image-carousel': e42,
  'image-cropper': e43,
  'image-tile': e44,
  'info-section': e45,
  'label-and-text': e46,
  'list-item': e47,
  'loading-spinner': e48,
  'message-tile': e49,
  modal: e50,
  'nav-section-header': e51,
  'password-input': e52,
  'payment-providers': e53,
  'pet-profile-card': e54,
  'picker-select': e55,
  'pin-number': e56,
  'price-range-slider': e57,
  'product-highlight': e58,
  'product-tile': e59,
  'progress-bar': e60,
  'progress-carousel': e61,
  'quantity-picker': e62,
  'radio-card': e63,
  'radio-group': e64,
  'review-card': e65,
  'rounded-view': e66,
  'saved-address': e67,
  'saved-details-tab': e68,
  'saved-payment-card': e69,
  'scrollable-avatar-menu': e70,
  'scrollable-options-menu': e71,
  'search-bar': e72,
  'settings-card': e73,
  'show-more-list': e74,
  'show-more-text': e75,
  skeleton: e76,
  'step-indicator': e77,
  stepper: e78,
  'support-link': e79,
  switcher: e80,
  'tab-bar-icon': e81,
  table: e82,
  tabs: e83,
  tag: e84,
  'text-input': e85,
  'text-with-tooltips': e86,
  text: e87,
  'tile-stack': e88,
  toast: e89,
  toggle: e90,
  'two-pane-row': e91,
  usp: e92,
  'video-player': e93,
  'vip-club-banner': e94,
  'welcome-banner': e95,
}
