import './boundIdleWait'
import '../fonts'
// It must hear the browser's back button before any navigator does, so it listens from the start.
import '../backButton'
import { panByMouse } from './panByMouse'

panByMouse()
export const isPrepared = true
