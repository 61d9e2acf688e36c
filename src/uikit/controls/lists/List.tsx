import { Children, Fragment, type ReactNode, type Ref } from 'react'
import { FlatList } from 'react-native'
import { Separator } from '../../core/primitives/Separator'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import type { PaletteName } from '../../core/theme/colors'

export interface ListProps {
  children?: ReactNode
  header?: ReactNode
  footer?: ReactNode
  /**
   * "SET AS A BOX", "NO HEADER PADDING", "HIDE HEADER SEPARATOR", "SHOW INDEX",
   * "SHOW CHILD PADDING Y", "HIDE CHILD ITEM SEPARATOR". Without a set the rows have no rules.
   */
  configs?: ReadonlySet<string>
  backgroundColor?: PaletteName
  /** Neither scrolls nor grows to fill its parent, and so can stand within another list. */
  disableScroll?: boolean
  listRef?: Ref<FlatList<ReactNode>>
}

/** Rows below each other, with rules between the parts. */
export function List(props: ListProps) {
  const { children, header, footer, configs, backgroundColor, disableScroll, listRef } = props
  const isBoxed = Boolean(configs?.has('SET AS A BOX'))
  const inset = isBoxed ? 0 : 12
  const hasRules = configs && !configs.has('HIDE CHILD ITEM SEPARATOR')
  const rows = Children.toArray(children)

  const top = (
    <View paddingX={configs?.has('NO HEADER PADDING') ? 0 : inset}>
      {header}
      {!configs?.has('HIDE HEADER SEPARATOR') && <Separator />}
    </View>
  )
  const bottom = footer ? (
    <View paddingX={inset}>
      <Separator />
      {footer}
    </View>
  ) : null
  const drawRow = (row: ReactNode, position: number) => (
    <>
      {hasRules && position > 0 && (
        <View paddingX={inset}>
          <Separator />
        </View>
      )}
      <Row position={position} configs={configs} isBoxed={isBoxed}>
        {row}
      </Row>
    </>
  )

  return (
    <View
      backgroundColor={backgroundColor}
      bordered={isBoxed}
      borderRadius={isBoxed ? 0 : undefined}
      flex={disableScroll ? undefined : 1}
    >
      {disableScroll ? (
        <>
          {top}
          {rows.map((row, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a row is known by its position
            <Fragment key={position}>{drawRow(row, position)}</Fragment>
          ))}
          {bottom}
        </>
      ) : (
        <FlatList
          ref={listRef}
          data={rows}
          keyExtractor={(_row, position) => String(position)}
          renderItem={({ item, index }) => drawRow(item, index)}
          ListHeaderComponent={top}
          ListFooterComponent={bottom}
          showsVerticalScrollIndicator={false}
        />
      )}
    </View>
  )
}

interface RowProps {
  position: number
  configs?: ReadonlySet<string>
  isBoxed: boolean
  children: ReactNode
}

function Row({ position, configs, isBoxed, children }: RowProps) {
  if (configs?.has('SHOW INDEX')) {
    return (
      <View flexDirection="row" paddingX={isBoxed ? 0 : 12} paddingY={isBoxed ? 0 : 16}>
        <View paddingRight={12}>
          <Text fontWeight="bold" color="red">{`${position + 1}.`}</Text>
        </View>
        <View flex={1}>{children}</View>
      </View>
    )
  }
  return configs?.has('SHOW CHILD PADDING Y') ? <View paddingY={16}>{children}</View> : children
}
