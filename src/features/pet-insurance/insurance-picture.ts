/*
 * Builds addresses in the insurer's image folder on the CDN.
 */
import { config } from '@/platform/config'

/**
 * The documents of the benefits table use it too. The parts are simply joined, so the base has to
 * end in a slash.
 */
export const insurancePicture = (file: string) => `${config.CDN_BASE_URL}images/pet-plan-images/${file}`

export const insurerLogo = insurancePicture('petplan-halfcircle.png')
