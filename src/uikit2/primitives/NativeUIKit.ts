import { Uikit } from '@/uikit/core/Uikit'
import assetManifest from '../assets/assetManifest.generated.json'

/** The second kit's `Uikit`, with assets of its own. */
export class NativeUIKit extends Uikit {
  static override readonly assetManifest: Readonly<Record<string, string>> = assetManifest
}
