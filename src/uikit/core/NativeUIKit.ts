import assetManifest from './assetManifest.generated.json'
import { Uikit } from './Uikit'

/** The first kit generation's object. */
export class NativeUIKit extends Uikit {
  static override readonly assetManifest: Readonly<Record<string, string>> = assetManifest
}
