import { openPages } from './openPages'

openPages('default')
