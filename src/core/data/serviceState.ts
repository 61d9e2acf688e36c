/** What the app status says about the services. The app fills it in at each return to the foreground. */
export const serviceState = { isUnderMaintenance: false }
