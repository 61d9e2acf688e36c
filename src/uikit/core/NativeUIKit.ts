import assetManifest from './assetManifest.generated.json'
import { Uikit } from './Uikit'

/** The first kit's `Uikit`, with assets of its own. */
export class NativeUIKit extends Uikit {
  static override readonly assetManifest: Readonly<Record<string, string>> = assetManifest
}
