import { DefaultNativeUIKit } from '../UikitContext'

/** Returns a function for the URLs of the kit's pictures on another host. */
export function getUikitAssets(base: string) {
  return (name: string, folder: string, extension?: string): string =>
    base + DefaultNativeUIKit.getUrl(`assets/${folder}/${name}.${extension || 'svg'}`)
}
