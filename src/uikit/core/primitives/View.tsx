import type { ReactNode } from 'react'
import { View as NativeView, type ViewProps as NativeViewProps, type ViewStyle } from 'react-native'
import { colors, type PaletteName } from '../theme/colors'
import type { Theme } from '../theme/createTheme'
import { useTheme } from '../theme/ThemeProvider'
import { shorthandSides } from '../utils/shorthandSides'
import { composeStyle, type Declaration, mergeStyle } from './composeStyle'
import { createStyleCache } from './createStyleCache'

/** A number of layout units, or a text such as "100%", "24px" or "auto". */
export type Length = number | string

type Sides<Name extends string> = Partial<
  Record<Name, Length | readonly Length[]> &
    Record<`${Name}${'Top' | 'Bottom' | 'Left' | 'Right' | 'X' | 'Y'}`, Length>
>

interface ViewStyleProps extends Sides<'margin'>, Sides<'padding'> {
  width?: Length
  height?: Length
  maxWidth?: Length
  minWidth?: Length
  maxHeight?: Length
  minHeight?: Length
  opacity?: number
  overflow?: ViewStyle['overflow']
  /** Test identifier and accessibility label. */
  qaTag?: string
  flex?: number
  flexGrow?: number
  flexShrink?: number
  flexBasis?: Length
  flexDirection?: ViewStyle['flexDirection']
  flexJustifyContent?: ViewStyle['justifyContent']
  flexAlignItems?: ViewStyle['alignItems']
  flexAlignSelf?: ViewStyle['alignSelf']
  flexWrap?: ViewStyle['flexWrap']
  backgroundColor?: PaletteName
  backgroundColorScheme?: 'primary' | 'secondary' | 'highlighted' | 'accent' | 'placeholder'
  bordered?: boolean
  borderWidth?: number
  borderColor?: PaletteName
  borderRadius?: number
  borderTopLeftRadius?: number
  borderTopRightRadius?: number
  borderBottomLeftRadius?: number
  borderBottomRightRadius?: number
  borderBottomColor?: PaletteName
  borderBottomWidth?: number
  float?: 'left' | 'right'
  zIndex?: number
}

export interface ViewProps extends NativeViewProps, ViewStyleProps {
  children?: ReactNode
}

/** The kit's box. A length of 0 is ignored. `marginX` overrides `marginLeft`, and that overrides `margin`. */
export function View({ style, children, ...props }: ViewProps) {
  const theme = useTheme()
  const { style: propsStyle, others } = splitStyleProps(props, theme.type, () =>
    composeStyle(declarations(props, theme)),
  )
  return (
    <NativeView
      accessibilityLabel={props.qaTag}
      testID={props.qaTag}
      {...others}
      style={mergeStyle(propsStyle, style)}
    >
      {children}
    </NativeView>
  )
}

/** Later declarations override earlier ones. */
function declarations(box: ViewStyleProps, theme: Theme): Declaration[] {
  const scheme = box.backgroundColorScheme && backgroundRoles[box.backgroundColorScheme]
  const rounded = box.bordered || box.borderRadius
  const border = box.bordered || box.borderWidth || box.borderColor
  const isRadiusSet = (radius: number | undefined) => Boolean(radius) || radius === 0
  return [
    box.height && ['height', box.height],
    box.maxHeight && ['maxHeight', box.maxHeight],
    box.minHeight && ['minHeight', box.minHeight],
    box.width && ['width', box.width],
    box.maxWidth && ['maxWidth', box.maxWidth],
    box.minWidth && ['minWidth', box.minWidth],
    scheme && ['backgroundColor', colors[theme.scheme[scheme]]],
    box.backgroundColor && ['backgroundColor', colors[box.backgroundColor]],
    box.borderBottomColor && ['borderBottomColor', colors[box.borderBottomColor]],
    box.borderBottomWidth && ['borderBottomWidth', box.borderBottomWidth],
    box.flex && ['flex', box.flex],
    box.flexGrow && ['flexGrow', box.flexGrow],
    box.flexShrink && ['flexShrink', box.flexShrink],
    box.flexBasis && ['flexBasis', box.flexBasis],
    box.flexDirection && ['flexDirection', box.flexDirection],
    box.flexAlignItems && ['alignItems', box.flexAlignItems],
    box.flexJustifyContent && ['justifyContent', box.flexJustifyContent],
    box.flexAlignSelf && ['alignSelf', box.flexAlignSelf],
    box.flexWrap && ['flexWrap', box.flexWrap],
    rounded && ['overflow', 'hidden'],
    rounded && ['borderRadius', box.borderRadius ?? 6],
    isRadiusSet(box.borderTopLeftRadius) && ['borderTopLeftRadius', box.borderTopLeftRadius],
    isRadiusSet(box.borderTopRightRadius) && ['borderTopRightRadius', box.borderTopRightRadius],
    isRadiusSet(box.borderBottomLeftRadius) && [
      'borderBottomLeftRadius',
      box.borderBottomLeftRadius,
    ],
    isRadiusSet(box.borderBottomRightRadius) && [
      'borderBottomRightRadius',
      box.borderBottomRightRadius,
    ],
    border && ['borderWidth', box.borderWidth ?? 1],
    border && ['borderStyle', 'solid'],
    border && ['borderColor', colors[box.borderColor || theme.common.component.outline]],
    box.float === 'right' && ['alignSelf', 'flex-end'],
    box.opacity && ['opacity', box.opacity],
    ...spacing('margin', box),
    ...spacing('padding', box),
    box.zIndex && ['zIndex', box.zIndex],
    box.overflow && ['width', '100%'],
    box.overflow && ['overflow', box.overflow],
  ]
}

const backgroundRoles = {
  primary: 'backgroundPrimary',
  secondary: 'backgroundSecondary',
  highlighted: 'backgroundHighlighted',
  accent: 'accent',
  placeholder: 'placeholder',
} as const

function spacing(name: 'margin' | 'padding', box: ViewStyleProps): Declaration[] {
  const all = box[name]
  const [top, right, bottom, left] = all ? shorthandSides(all) : []
  const [x, y] = [box[`${name}X`], box[`${name}Y`]]
  return [
    all && [`${name}Top`, top],
    all && [`${name}Right`, right],
    all && [`${name}Bottom`, bottom],
    all && [`${name}Left`, left],
    box[`${name}Top`] && [`${name}Top`, box[`${name}Top`]],
    box[`${name}Bottom`] && [`${name}Bottom`, box[`${name}Bottom`]],
    box[`${name}Left`] && [`${name}Left`, box[`${name}Left`]],
    box[`${name}Right`] && [`${name}Right`, box[`${name}Right`]],
    y && [`${name}Top`, y],
    y && [`${name}Bottom`, y],
    x && [`${name}Left`, x],
    x && [`${name}Right`, x],
  ]
}

/** Not passed to the native view, which would apply some of these props directly, such as a `width` of "24px". */
const stylePropNames: Record<keyof ViewStyleProps, true> = {
  width: true,
  height: true,
  maxWidth: true,
  minWidth: true,
  maxHeight: true,
  minHeight: true,
  opacity: true,
  overflow: true,
  qaTag: true,
  flex: true,
  flexGrow: true,
  flexShrink: true,
  flexBasis: true,
  flexDirection: true,
  flexJustifyContent: true,
  flexAlignItems: true,
  flexAlignSelf: true,
  flexWrap: true,
  backgroundColor: true,
  backgroundColorScheme: true,
  bordered: true,
  borderWidth: true,
  borderColor: true,
  borderRadius: true,
  borderTopLeftRadius: true,
  borderTopRightRadius: true,
  borderBottomLeftRadius: true,
  borderBottomRightRadius: true,
  borderBottomColor: true,
  borderBottomWidth: true,
  float: true,
  zIndex: true,
  margin: true,
  marginTop: true,
  marginBottom: true,
  marginLeft: true,
  marginRight: true,
  marginX: true,
  marginY: true,
  padding: true,
  paddingTop: true,
  paddingBottom: true,
  paddingLeft: true,
  paddingRight: true,
  paddingX: true,
  paddingY: true,
}

const splitStyleProps = createStyleCache<ViewStyle>(new Set(Object.keys(stylePropNames)))
