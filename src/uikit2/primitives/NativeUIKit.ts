import { Uikit } from '@/uikit/core/Uikit'
import assetManifest from '../assets/assetManifest.generated.json'

/** The `Uikit` with the assets of `uikit2`. */
export class NativeUIKit extends Uikit {
  static override readonly assetManifest: Readonly<Record<string, string>> = assetManifest
}
