import { Text } from 'react-native'
import { reactionsMap } from './reactionsMap'

/** A key of `reactionsMap`. For any other text no emoji is shown. */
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
