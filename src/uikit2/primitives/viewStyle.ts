import type { ViewStyle } from 'react-native'
import type { Theme } from './buildTheme'
import { type ColorName, resolveColor } from './colors'
import { isHexColor } from './isHexColor'
import { isSpace, type Space } from './spaces'
import { addSpacing, type SpacingProps, spacingPropNames } from './spacingStyle'
import { type Depth, depthMap, type Opacity, opacityMap } from './viewTables'

type BackgroundScheme = 'primary' | 'secondary' | 'highlighted' | 'placeholder'

/** Props whose values are copied into the style, and the name of the style field for each of them. */
const styleNames = {
  width: 'width',
  height: 'height',
  minWidth: 'minWidth',
  maxWidth: 'maxWidth',
  minHeight: 'minHeight',
  maxHeight: 'maxHeight',
  flex: 'flex',
  flexGrow: 'flexGrow',
  flexShrink: 'flexShrink',
  flexBasis: 'flexBasis',
  flexDirection: 'flexDirection',
  flexWrap: 'flexWrap',
  flexAlignItems: 'alignItems',
  flexJustifyContent: 'justifyContent',
  flexAlignSelf: 'alignSelf',
  overflow: 'overflow',
  zIndex: 'zIndex',
  borderWidth: 'borderWidth',
  borderRadius: 'borderRadius',
  borderTopLeftRadius: 'borderTopLeftRadius',
  borderTopRightRadius: 'borderTopRightRadius',
  borderBottomLeftRadius: 'borderBottomLeftRadius',
  borderBottomRightRadius: 'borderBottomRightRadius',
  borderBottomWidth: 'borderBottomWidth',
  position: 'position',
  top: 'top',
  right: 'right',
  bottom: 'bottom',
  left: 'left',
  display: 'display',
  pointerEvents: 'pointerEvents',
} as const satisfies Record<string, keyof ViewStyle>

type StyleNames = typeof styleNames

export type ViewStyleProps = SpacingProps & {
  [Name in keyof StyleNames]?: ViewStyle[StyleNames[Name]]
} & {
  flexGap?: Space
  float?: 'right' | 'left' | 'clear'
  opacity?: Opacity
  backgroundColor?: ColorName
  backgroundColorScheme?: BackgroundScheme
  backgroundHexColor?: string
  bordered?: boolean
  borderColor?: ColorName
  borderBottomColor?: ColorName
  depth?: Depth | 0
}

/** The names of all `ViewStyleProps`. */
export const viewStyleNames: ReadonlySet<string> = new Set([
  ...Object.keys(styleNames),
  ...spacingPropNames,
  'flexGap',
  'float',
  'opacity',
  'backgroundColor',
  'backgroundColorScheme',
  'backgroundHexColor',
  'bordered',
  'borderColor',
  'borderBottomColor',
  'depth',
])

export function viewStyle(props: ViewStyleProps, theme: Theme): ViewStyle {
  const style: Record<string, unknown> = {}
  for (const [name, styleName] of Object.entries(styleNames)) {
    const value = props[name as keyof StyleNames]
    if (value !== undefined) style[styleName] = value
  }
  addSpacing(style, props)
  addColors(style, props, theme)
  addShape(style, props)
  return style
}

function addShape(style: ViewStyle, props: ViewStyleProps) {
  if (isSpace(props.flexGap)) style.gap = props.flexGap
  if (props.float === 'right') style.alignSelf ??= 'flex-end'
  if (props.opacity !== undefined && props.opacity in opacityMap) {
    style.opacity = opacityMap[props.opacity]
  }
  if (props.depth) style.boxShadow = depthMap[props.depth]
  if (props.bordered) {
    style.borderWidth ??= 1
    style.borderRadius ??= 6
  }
  if (style.borderRadius !== undefined) style.overflow ??= 'hidden'
}

function addColors(style: ViewStyle, props: ViewStyleProps, theme: Theme) {
  const background = isHexColor(props.backgroundHexColor)
    ? props.backgroundHexColor
    : resolveColor(props.backgroundColor ?? schemeBackground(props.backgroundColorScheme, theme))
  if (background) style.backgroundColor = background

  if (props.bordered || props.borderColor || props.borderWidth) {
    const border = resolveColor(props.borderColor ?? theme.common.component.outline)
    if (border) style.borderColor = border
  }
  const bottom = resolveColor(props.borderBottomColor)
  if (bottom) style.borderBottomColor = bottom
}

function schemeBackground(scheme: BackgroundScheme | undefined, theme: Theme) {
  switch (scheme) {
    case 'primary':
      return theme.scheme.backgroundPrimary
    case 'secondary':
      return theme.scheme.backgroundSecondary
    case 'highlighted':
      return theme.scheme.backgroundHighlighted
    case 'placeholder':
      return theme.scheme.placeholder
  }
}
