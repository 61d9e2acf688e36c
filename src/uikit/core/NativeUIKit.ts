import assetManifest from './assetManifest.generated.json'
import { Uikit } from './Uikit'

/** The `Uikit` with the assets of `uikit`. The one of `uikit2` has others. */
export class NativeUIKit extends Uikit {
  static override readonly assetManifest: Readonly<Record<string, string>> = assetManifest
}
