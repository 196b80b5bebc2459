import { config } from '@/platform/config'

export const LIVE_CHAT_URL = `${config.WEB_BASE_URL}support/live-chat`
