import './boundIdleWait'
import '../fonts'
// Imported before the navigator, so that this module's `popstate` listener runs before the navigator's.
import '../backButton'
// Reads the address that opened the app. Imported before the navigator, because the navigator soon replaces it.
import '../links'
import { panByMouse } from './panByMouse'

panByMouse()
export const isPrepared = true
