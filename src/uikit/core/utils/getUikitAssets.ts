import { DefaultNativeUIKit } from '../UikitContext'

/** Returns a function that builds the URL of one of the kit's pictures on the host `base`. */
export function getUikitAssets(base: string) {
  return (name: string, folder: string, extension?: string): string =>
    base + DefaultNativeUIKit.getUrl(`assets/${folder}/${name}.${extension || 'svg'}`)
}
