import assetManifest from './assetManifest.generated.json'
import { Uikit } from './Uikit'

/** The `Uikit` with this kit's assets. `uikit2` has a subclass of its own. */
export class NativeUIKit extends Uikit {
  static override readonly assetManifest: Readonly<Record<string, string>> = assetManifest
}
