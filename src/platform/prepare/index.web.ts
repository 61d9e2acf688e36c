import './boundIdleWait'
import '../fonts'
// Imported first, so that it handles the browser's back button before the navigator does.
import '../backButton'
// Imported first, because it reads the address that opened the app, which the navigator soon replaces.
import '../links'
import { panByMouse } from './panByMouse'

panByMouse()
export const isPrepared = true
