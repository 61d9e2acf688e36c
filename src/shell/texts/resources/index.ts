import { accounts } from './accounts'
import { common } from './common'
import { contents } from './contents'

/** The Indonesian texts by namespace and key. Dots belong to a key. */
export const resources: Record<string, Record<string, string> | undefined> = {
  common,
  ...accounts,
  ...contents,
}
