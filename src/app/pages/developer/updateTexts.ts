import type { UpdateConfiguration, UpdatePackage } from '@/platform/overTheAir'

const MEGABYTE = 1048576

const packageKeys = [
  'appVersion',
  'deploymentKey',
  'description',
  'failedInstall',
  'isFirstRun',
  'isMandatory',
  'isPending',
  'label',
  'packageHash',
  'packageSize',
  'bundlePath',
  'downloadUrl',
] as const

const configurationKeys = [
  'buildVersion',
  'deploymentKey',
  'serverUrl',
  'clientUniqueId',
  'appVersion',
  'packageHash',
] as const

export function codepushPackageToText(update: Partial<UpdatePackage>) {
  const { packageSize } = update
  const size =
    typeof packageSize === 'number' ? `${(packageSize / MEGABYTE).toFixed(2)} MB` : undefined
  return toLines(packageKeys, { ...update, packageSize: size })
}

export const configurationToText = (configuration: UpdateConfiguration) =>
  toLines(configurationKeys, configuration)

const toLines = <Key extends string>(keys: readonly Key[], values: Partial<Record<Key, unknown>>) =>
  keys.map(key => `${key}: ${values[key] ?? '-'}`).join('\n')
