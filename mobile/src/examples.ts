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
import e11 from './components/banner-carousel/banner-carousel.examples'
import e12 from './components/banner/banner.examples'
import e13 from './components/basket-item/basket-item.examples'
import e14 from './components/basket-summary-item/basket-summary-item.examples'
import e15 from './components/bottom-action-menu/bottom-action-menu.examples'
import e16 from './components/button-list/button-list.examples'
import e17 from './components/button/button.examples'
import e18 from './components/carousel/carousel.examples'
import e19 from './components/category-footer/category-footer.examples'
import e20 from './components/category-hero/category-hero.examples'
import e21 from './components/category/category.examples'
import e22 from './components/check-box-list/check-box-list.examples'
import e23 from './components/check-box/check-box.examples'
import e24 from './components/close-button/close-button.examples'
import e25 from './components/colour-picker/colour-picker.examples'
import e26 from './components/coloured-background/coloured-background.examples'
import e27 from './components/combobox/combobox.examples'
import e28 from './components/content-header/content-header.examples'
import e29 from './components/credit-card-text-input/credit-card-text-input.examples'
import e30 from './components/date-of-birth-picker/date-of-birth-picker.examples'
import e31 from './components/delivery-options/delivery-options.examples'
import e32 from './components/delivery-picker/delivery-picker.examples'
import e33 from './components/dropdown-field/dropdown-field.examples'
import e34 from './components/error-display/error-display.examples'
import e35 from './components/expandable-radio/expandable-radio.examples'
import e36 from './components/expandable-screen-section/expandable-screen-section.examples'
import e37 from './components/find-pet-care-centre/find-pet-care-centre.examples'
import e38 from './components/header-summary/header-summary.examples'
import e39 from './components/highlight-text/highlight-text.examples'
import e40 from './components/icon-button/icon-button.examples'
import e41 from './components/icon-with-background/icon-with-background.examples'
import e42 from './components/icon-with-title/icon-with-title.examples'
import e43 from './components/icon/icon.examples'
import e44 from './components/image-card/image-card.examples'
import e45 from './components/image-carousel/image-carousel.examples'
import e46 from './components/image-cropper/image-cropper.examples'
import e47 from './components/image-tile/image-tile.examples'
import e48 from './components/images-deck/images-deck.examples'
import e49 from './components/info-section/info-section.examples'
import e50 from './components/label-and-text/label-and-text.examples'
import e51 from './components/late-part/late-part.examples'
import e52 from './components/list-item/list-item.examples'
import e53 from './components/loading-spinner/loading-spinner.examples'
import e54 from './components/location-pin/location-pin.examples'
import e55 from './components/markdown/markdown.examples'
import e56 from './components/message-tile/message-tile.examples'
import e57 from './components/modal/modal.examples'
import e58 from './components/nav-section-header/nav-section-header.examples'
import e59 from './components/offer-tile/offer-tile.examples'
import e60 from './components/offer/offer.examples'
import e61 from './components/opening-times/opening-times.examples'
import e62 from './components/password-input/password-input.examples'
import e63 from './components/payment-providers/payment-providers.examples'
import e64 from './components/pet-profile-card/pet-profile-card.examples'
import e65 from './components/phone-number/phone-number.examples'
import e66 from './components/picker-select/picker-select.examples'
import e67 from './components/pin-number/pin-number.examples'
import e68 from './components/price-range-slider/price-range-slider.examples'
import e69 from './components/product-highlight/product-highlight.examples'
import e70 from './components/product-tile/product-tile.examples'
import e71 from './components/progress-bar/progress-bar.examples'
import e72 from './components/progress-carousel/progress-carousel.examples'
import e73 from './components/prompt-card/prompt-card.examples'
import e74 from './components/quantity-picker/quantity-picker.examples'
import e75 from './components/quick-link/quick-link.examples'
import e76 from './components/radio-card/radio-card.examples'
import e77 from './components/radio-group/radio-group.examples'
import e78 from './components/review-card/review-card.examples'
import e79 from './components/rounded-view/rounded-view.examples'
import e80 from './components/saved-address/saved-address.examples'
import e81 from './components/saved-details-tab/saved-details-tab.examples'
import e82 from './components/saved-payment-card/saved-payment-card.examples'
import e83 from './components/scrollable-avatar-menu/scrollable-avatar-menu.examples'
import e84 from './components/scrollable-options-menu/scrollable-options-menu.examples'
import e85 from './components/search-bar/search-bar.examples'
import e86 from './components/settings-card/settings-card.examples'
import e87 from './components/show-more-list/show-more-list.examples'
import e88 from './components/show-more-text/show-more-text.examples'
import e89 from './components/skeleton/skeleton.examples'
import e90 from './components/step-indicator/step-indicator.examples'
import e91 from './components/stepper/stepper.examples'
import e92 from './components/store-card/store-card.examples'
import e93 from './components/store-open-closed/store-open-closed.examples'
import e94 from './components/support-link/support-link.examples'
import e95 from './components/switcher/switcher.examples'
import e96 from './components/tab-bar-icon/tab-bar-icon.examples'
import e97 from './components/table/table.examples'
import e98 from './components/tabs/tabs.examples'
import e99 from './components/tag/tag.examples'
import e100 from './components/text-input/text-input.examples'
import e101 from './components/text-link/text-link.examples'
import e102 from './components/text-with-tooltips/text-with-tooltips.examples'
import e103 from './components/text/text.examples'
import e104 from './components/tile-stack/tile-stack.examples'
import e105 from './components/toast/toast.examples'
import e106 from './components/toggle/toggle.examples'
import e107 from './components/two-pane-row/two-pane-row.examples'
import e108 from './components/usp/usp.examples'
import e109 from './components/video-player/video-player.examples'
import e110 from './components/vip-club-banner/vip-club-banner.examples'
import e111 from './components/voucher/voucher.examples'
import e112 from './components/welcome-banner/welcome-banner.examples'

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
  'banner-carousel': e11,
  banner: e12,
  'basket-item': e13,
  'basket-summary-item': e14,
  'bottom-action-menu': e15,
  'button-list': e16,
  button: e17,
  carousel: e18,
  'category-footer': e19,
  'category-hero': e20,
  category: e21,
  'check-box-list': e22,
  'check-box': e23,
  'close-button': e24,
  'colour-picker': e25,
  'coloured-background': e26,
  combobox: e27,
  'content-header': e28,
  'credit-card-text-input': e29,
  'date-of-birth-picker': e30,
  'delivery-options': e31,
  'delivery-picker': e32,
  'dropdown-field': e33,
  'error-display': e34,
  'expandable-radio': e35,
  'expandable-screen-section': e36,
  'find-pet-care-centre': e37,
  'header-summary': e38,
  'highlight-text': e39,
  'icon-button': e40,
  'icon-with-background': e41,
  'icon-with-title': e42,
  icon: e43,
  'image-card': e44,
  'image-carousel': e45,
  'image-cropper': e46,
  'image-tile': e47,
  'images-deck': e48,
  'info-section': e49,
  'label-and-text': e50,
  'late-part': e51,
  'list-item': e52,
  'loading-spinner': e53,
  'location-pin': e54,
  markdown: e55,
  'message-tile': e56,
  modal: e57,
  'nav-section-header': e58,
  'offer-tile': e59,
  offer: e60,
  'opening-times': e61,
  'password-input': e62,
  'payment-providers': e63,
  'pet-profile-card': e64,
  'phone-number': e65,
  'picker-select': e66,
  'pin-number': e67,
  'price-range-slider': e68,
  'product-highlight': e69,
  'product-tile': e70,
  'progress-bar': e71,
  'progress-carousel': e72,
  'prompt-card': e73,
  'quantity-picker': e74,
  'quick-link': e75,
  'radio-card': e76,
  'radio-group': e77,
  'review-card': e78,
  'rounded-view': e79,
  'saved-address': e80,
  'saved-details-tab': e81,
  'saved-payment-card': e82,
  'scrollable-avatar-menu': e83,
  'scrollable-options-menu': e84,
  'search-bar': e85,
  'settings-card': e86,
  'show-more-list': e87,
  'show-more-text': e88,
  skeleton: e89,
  'step-indicator': e90,
  stepper: e91,
  'store-card': e92,
  'store-open-closed': e93,
  'support-link': e94,
  switcher: e95,
  'tab-bar-icon': e96,
  table: e97,
  tabs: e98,
  tag: e99,
  'text-input': e100,
  'text-link': e101,
  'text-with-tooltips': e102,
  text: e103,
  'tile-stack': e104,
  toast: e105,
  toggle: e106,
  'two-pane-row': e107,
  usp: e108,
  'video-player': e109,
  'vip-club-banner': e110,
  voucher: e111,
  'welcome-banner': e112,
}
