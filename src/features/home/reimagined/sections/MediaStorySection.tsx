import type { ReactNode } from 'react'
import { Heading, View } from '@/uikit2'
import { CommonCompartmentFooter } from './CommonCompartmentFooter'

interface Props {
  headerTitle: string
  /** The title and type of the catalogue that the footer links to. */
  catalogue: { title: string; type: string }
  children: ReactNode
}

/** One video or audio story, with a link to all others. */
export function MediaStorySection({ headerTitle, catalogue, children }: Props) {
  return (
    <View width="100%" flexDirection="column">
      <View paddingX={20} marginTop={20}>
        <Heading size="large">{headerTitle}</Heading>
      </View>
      <View marginY={20}>{children}</View>
      <CommonCompartmentFooter {...catalogue} />
    </View>
  )
}
