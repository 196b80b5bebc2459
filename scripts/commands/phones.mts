import { start } from '../lib/processes.mts'

/** Jest's own options may follow: `npm run phones -- sign-in --selectProjects iOS`. */
export const run = (args: string[]) => start(['jest', '-c', 'phone/jest.config.js', ...args]).ended
