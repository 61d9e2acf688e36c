import { useState } from 'react'
import { ScrollView } from 'react-native'
import { Accordion, BlackPortal, Text, useTheme, View } from '@/uikit'
import type { ToCEntry, ToCItem } from './getTableOfContents'
import { TOC_PORTAL_ANCHOR } from './ToCContext'
import { ToCListItem } from './ToCListItem'

const TOC_CONTENT_MAX_HEIGHT = 360

interface Props {
  title: string
  /** Any value except "collapsed" opens the box. */
  status: string
  /** Any value except "ordered" shows bullets. */
  listType: string
  list: readonly ToCEntry[]
  onClickItem: (item: ToCItem) => void
  /** Renders the box at the top of the page instead of in the text. */
  isSticky: boolean
  /** The horizontal margin of the box in the text. */
  marginX?: number
}

export function ToCRenderer(props: Props) {
  const { title, status, listType, list, onClickItem, isSticky, marginX } = props
  const { common } = useTheme()
  const [selectionCount, setSelectionCount] = useState(0)
  const selectItem = (item: ToCItem) => {
    setSelectionCount(selectionCount + 1)
    onClickItem(item)
  }
  const entries = list.map((item, index) => (
    <ToCListItem
      key={item.nodeIndex}
      item={item}
      index={index}
      isOrdered={listType === 'ordered'}
      onClickItem={selectItem}
    />
  ))
  const box = (
    <View
      backgroundColor={common.background.secondary}
      marginX={isSticky ? 0 : marginX}
      borderRadius={isSticky ? undefined : 6}
      padding={12}
    >
      <Accordion
        // The sticky box would cover the chosen heading, so a new key closes it.
        key={isSticky ? selectionCount : undefined}
        noPadding
        defaultState={status !== 'collapsed'}
        title={
          <Text size="large" fontWeight="medium">
            {title}
          </Text>
        }
      >
        {isSticky ? (
          <ScrollView bounces={false} style={{ maxHeight: TOC_CONTENT_MAX_HEIGHT }}>
            {entries}
          </ScrollView>
        ) : (
          entries
        )}
      </Accordion>
    </View>
  )
  return isSticky ? <BlackPortal name={TOC_PORTAL_ANCHOR}>{box}</BlackPortal> : box
}
