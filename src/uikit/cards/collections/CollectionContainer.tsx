import { Children, memo, type ReactNode } from 'react'
import { useWindowSize } from '@/platform/window'
import { CarouselWrapper } from '../../controls/accordion/CarouselWrapper'
import { Separator } from '../../core/primitives/Separator'
import { CollectionCard, fixedWidthShare } from './CollectionCard'

interface Props {
  /** "HEADER" and "FOOTER" stand above and below the cards. */
  elements?: ReadonlyMap<string, ReactNode>
  children?: ReactNode
  /** Of every card. */
  customContentWidth?: number
  configs?: {
    showSeparator?: boolean
    /** Adds a last card that leads there. */
    loadMorePath?: string
    /** Sizes the cards by the screen. */
    fixedWidth?: boolean
  }
  /** Told how many cards there were before the last one. */
  handleClickLoadMore?: (count: number) => void
  qaTag?: string
  /** Another one takes the row back to its start. */
  id?: string
}

/** A row of collections. */
export const CollectionContainer = memo(function CollectionContainer(props: Props) {
  const { elements, children, customContentWidth, configs = {}, handleClickLoadMore } = props
  const screenWidth = useWindowSize().width
  const { showSeparator, loadMorePath, fixedWidth } = configs
  return (
    <>
      {unlessText(elements?.get('HEADER'))}
      <CarouselWrapper
        transparent
        id={props.id}
        qaTag={props.qaTag ?? 'collection-wrapper'}
        itemWidth={customContentWidth ?? (fixedWidth ? screenWidth * fixedWidthShare : 200)}
      >
        {children}
        {loadMorePath && (
          <CollectionCard
            config={new Set(fixedWidth ? ['LOADMORE', 'FIXED WIDTH'] : ['LOADMORE'])}
            paths={new Map([['IMAGE', loadMorePath]])}
            handler={() => handleClickLoadMore?.(Children.count(children) || 1)}
            width={customContentWidth}
          />
        )}
      </CarouselWrapper>
      {unlessText(elements?.get('FOOTER'))}
      {showSeparator && <Separator />}
    </>
  )
})

const unlessText = (element: ReactNode) => (typeof element === 'string' ? null : element)
