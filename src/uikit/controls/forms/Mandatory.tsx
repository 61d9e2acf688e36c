import { Text, type TextProps } from '../../core/primitives/Text'

/** The mark after the label of a required field. */
export function Mandatory({ style, ...others }: TextProps) {
  return <Text style={[{ marginLeft: 4 }, style]} {...others} />
}
