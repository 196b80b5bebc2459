/** A page can't end itself; starting afresh serves the same purpose. */
export const ExitManager = { exitApp: () => window.location.reload() }
