import { Children, Fragment } from 'react'
import { View as NativeView } from 'react-native'
import { View, type ViewProps } from './View'

const gaps = { small: 8, regular: 16, large: 32 } as const

export interface SpaceProps extends ViewProps {
  /** Without a direction the gap is 1 wide and high, and `size` has no effect. */
  direction?: 'horizontal' | 'vertical'
  size?: number | keyof typeof gaps
}

/** Lays its children out with a fixed gap between neighbours. */
export function Space({ direction, size, children, ...others }: SpaceProps) {
  const row = direction === 'horizontal'
  const gap = typeof size === 'number' ? size : size && gaps[size]
  const gapStyle = { width: row ? gap : 1, height: direction === 'vertical' ? gap : 1 }
  const last = Children.count(children) - 1
  return (
    <View flexDirection={row ? 'row' : 'column'} {...others}>
      {Children.map(children, (child, position) => {
        if (!child) return null
        return (
          <Fragment>
            {child}
            {position < last && <NativeView style={gapStyle} />}
          </Fragment>
        )
      })}
    </View>
  )
}
