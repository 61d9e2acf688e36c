import { Text } from 'react-native'
import { reactionsMap } from './reactionsMap'

/** A kind of `reactionsMap`; any other is drawn empty. */
export type ReactionKind = keyof typeof reactionsMap | (string & {})

interface Props {
  name: ReactionKind
  size?: number
}

export function Reaction({ name, size = 16 }: Props) {
  const emoji = Object.hasOwn(reactionsMap, name)
    ? reactionsMap[name as keyof typeof reactionsMap]
    : ''
  return <Text style={{ fontSize: size, lineHeight: size + 4 }}>{emoji}</Text>
}
