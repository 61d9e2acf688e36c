import './boundIdleWait'
import '../fonts'
// It must hear the browser's back button before any navigator does, so it listens from the start.
import '../backButton'
// It keeps the address that the app was started with, which the navigator soon replaces by its own.
import '../links'
import { panByMouse } from './panByMouse'

panByMouse()
export const isPrepared = true
