import { InteractionManager } from 'react-native'
import '../fonts'
// It must hear the browser's back button before any navigator does, so it listens from the start.
import '../backButton'
import { panByMouse } from './panByMouse'

// Lists draw their next rows after the running interactions. Without a deadline that waits for the
// browser to be idle, which a busy one may not be for as long as the reader scrolls.
InteractionManager.setDeadline(8)
panByMouse()
export const isPrepared = true
