/** The flags for the `configs` of `AudioStoryPlayerControls`. */
export const controlConfigMap = [
  'DISABLE PLAY',
  'SHOW SEEK FORWARD',
  'DISABLE SEEK FORWARD',
  'SHOW SEEK BACKWARD',
  'DISABLE SEEK BACKWARD',
  'SHOW PREV',
  'DISABLE PREV',
  'SHOW NEXT',
  'DISABLE NEXT',
  'PLACEHOLDER',
] as const

export type ControlFlag = (typeof controlConfigMap)[number]

export function controlFlagsIn(configs: ReadonlySet<string> | undefined): ControlFlag[] {
  return controlConfigMap.filter(flag => configs?.has(flag))
}
