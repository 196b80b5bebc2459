import { server } from './server'

/**
 * The build-time configuration table. Every value is a text; a flag is on only when it is "true", so one that nobody
 * has set is off. What the sandbox's app has on is in `sandbox/settings.json`.
 */
export const config = {
  API_BASE: process.env.EXPO_PUBLIC_API_BASE || `${server}/`,
  CMS_API_BASE: process.env.EXPO_PUBLIC_CMS_API_BASE || `${server}/cms/content`,
  CDN_BASE_URL: process.env.EXPO_PUBLIC_CDN_BASE_URL || `${server}/cdn/`,
  WEB_BASE_URL: process.env.EXPO_PUBLIC_WEB_BASE_URL || `${server}/web/`,
  THREEDS_BASE_URL: process.env.EXPO_PUBLIC_THREEDS_BASE_URL || `${server}/3ds/`,
  /** The app's pages in the two stores. */
  APP_STORE_URL: process.env.EXPO_PUBLIC_APP_STORE_URL || 'itms-apps://apps.apple.com/gb/app/id0000000000',
  PLAY_STORE_URL: process.env.EXPO_PUBLIC_PLAY_STORE_URL || `${server}/web/app`,
  /** Android's maps need it; a build without one shows none. */
  GOOGLE_MAPS_KEY: process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY || '',
  APIM_SUB_KEY: process.env.EXPO_PUBLIC_APIM_SUB_KEY || 'sandbox-key',
  AI_DEVOP_KEY: process.env.EXPO_PUBLIC_AI_DEVOP_KEY || '00000000-0000-0000-0000-000000000000',
  AI_INGESTION_ENDPOINT: process.env.EXPO_PUBLIC_AI_INGESTION_ENDPOINT || `${server}/telemetry/`,
  ENABLE_ENHANCED_LOGGING: process.env.EXPO_PUBLIC_ENABLE_ENHANCED_LOGGING || 'false',
  MSAL_ANDROID_CLIENT_ID: process.env.EXPO_PUBLIC_MSAL_ANDROID_CLIENT_ID || 'app-main',
  MSAL_IOS_CLIENT_ID: process.env.EXPO_PUBLIC_MSAL_IOS_CLIENT_ID || 'app-main',
  MSAL_ANDROID_REDIRECT_URI: process.env.EXPO_PUBLIC_MSAL_ANDROID_REDIRECT_URI || 'auth',
  MSAL_AUTHORITY_URL: process.env.EXPO_PUBLIC_MSAL_AUTHORITY_URL || `${server}/idp/b2c_1a_signinsignup`,
  MSAL_CHANGE_PASSWORD_URL:
    process.env.EXPO_PUBLIC_MSAL_CHANGE_PASSWORD_URL || `${server}/idp/b2c_1a_passwordchange`,
  VARNEL_MSAL_ANDROID_CLIENT_ID: process.env.EXPO_PUBLIC_VARNEL_MSAL_ANDROID_CLIENT_ID || 'app-varnel',
  VARNEL_MSAL_IOS_CLIENT_ID: process.env.EXPO_PUBLIC_VARNEL_MSAL_IOS_CLIENT_ID || 'app-varnel',
  VARNEL_MSAL_ANDROID_REDIRECT_URI: process.env.EXPO_PUBLIC_VARNEL_MSAL_ANDROID_REDIRECT_URI || 'auth',
  VARNEL_MSAL_AUTHORITY_URL:
    process.env.EXPO_PUBLIC_VARNEL_MSAL_AUTHORITY_URL || `${server}/idp/b2c_1a_varnel_signinsignup`,
  VARNEL_MSAL_CHANGE_PASSWORD_URL:
    process.env.EXPO_PUBLIC_VARNEL_MSAL_CHANGE_PASSWORD_URL || `${server}/idp/b2c_1a_varnel_passwordchange`,
  SHOW_CLICK_AND_COLLECT_ONLY: process.env.EXPO_PUBLIC_SHOW_CLICK_AND_COLLECT_ONLY || 'false',
  SHOW_VOUCHERS: process.env.EXPO_PUBLIC_SHOW_VOUCHERS || 'false',
  ENABLE_VOUCHER_DETAILS: process.env.EXPO_PUBLIC_ENABLE_VOUCHER_DETAILS || 'false',
  SHOW_CATEGORY_CAROUSELS: process.env.EXPO_PUBLIC_SHOW_CATEGORY_CAROUSELS || 'false',
  SHOW_MICROCHIP: process.env.EXPO_PUBLIC_SHOW_MICROCHIP || 'false',
  SHOW_EDIT_MICROCHIP: process.env.EXPO_PUBLIC_SHOW_EDIT_MICROCHIP || 'false',
  ENABLE_RATINGS: process.env.EXPO_PUBLIC_ENABLE_RATINGS || 'false',
  DISABLE_CLICK_COLLECT: process.env.EXPO_PUBLIC_DISABLE_CLICK_COLLECT || 'false',
  SHOW_SKIP_DELIVERY: process.env.EXPO_PUBLIC_SHOW_SKIP_DELIVERY || 'false',
  DISABLE_PAYPAL: process.env.EXPO_PUBLIC_DISABLE_PAYPAL || 'false',
  SHOW_DIGITAL_MARKETING_OPTION: process.env.EXPO_PUBLIC_SHOW_DIGITAL_MARKETING_OPTION || 'false',
  SHOW_WISMO: process.env.EXPO_PUBLIC_SHOW_WISMO || 'false',
  SHOW_ONBOARDING_TUTORIAL_MODAL: process.env.EXPO_PUBLIC_SHOW_ONBOARDING_TUTORIAL_MODAL || 'false',
  SHOW_HOW_IT_WORKS_HEALTH_PLAN: process.env.EXPO_PUBLIC_SHOW_HOW_IT_WORKS_HEALTH_PLAN || 'false',
}

export const isOn = (value: string) => value === 'true'
