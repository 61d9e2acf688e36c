import type { ReactNode } from 'react'
import { Heading, Separator, View } from '@/uikit'

export const SearchSection = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View paddingX={12} paddingTop={16}>
    <Heading variant="red">{title}</Heading>
    <Separator marginTop={8} marginBottom={12} />
    {children}
  </View>
)
