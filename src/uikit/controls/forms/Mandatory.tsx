import { Text, type TextProps } from '../../core/primitives/Text'

/**
 * The asterisk of a required field. It has to be inside the label's `Text`, so that it stays on the line of the last
 * word.
 */
export const Mandatory = (props: TextProps) => <Text {...props}>{'\u00A0*'}</Text>
