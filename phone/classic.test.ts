import { openPages } from './openPages'

openPages('classic')
