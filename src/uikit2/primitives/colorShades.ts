export const COLOR_SHADE = ['gray', 'red', 'blue', 'cyan', 'green', 'orange', 'yellow'] as const
/** Not used by the app itself. */
export const COLOR_SHADE_LEVEL = [5, 10, 20, 30, 40, 50, 60, 70, 80, 90] as const

export type ColorShade = (typeof COLOR_SHADE)[number]

export function getColorShadeLevel<Shade extends string, Level extends number>(
  shade: Shade,
  level: Level,
): `${Shade}${Level}` {
  return `${shade}${level}`
}
