import { Text, type TextProps } from '../../core/primitives/Text'

/** Marks a required field. It belongs inside the label's text, so that it stays with the last word. */
export const Mandatory = (props: TextProps) => <Text {...props}>{'\u00A0*'}</Text>
