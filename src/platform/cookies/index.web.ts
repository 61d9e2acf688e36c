import { recordCall } from '../browserTest'

/** Only records the call: a browser's cookies don't belong to the app. */
export const clearCookies = () => recordCall('cookies', 'clear')
