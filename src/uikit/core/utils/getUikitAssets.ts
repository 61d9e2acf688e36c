import { DefaultNativeUIKit } from '../UikitContext'

/** Addresses of the kit's pictures under another base. */
export function getUikitAssets(base: string) {
  return (name: string, folder: string, extension?: string): string =>
    base + DefaultNativeUIKit.getUrl(`assets/${folder}/${name}.${extension || 'svg'}`)
}
