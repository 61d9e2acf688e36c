/** On a phone nothing has to be prepared. */
export const isPrepared = true
