import '../fonts'
import { panByMouse } from './panByMouse'

panByMouse()
export const isPrepared = true
