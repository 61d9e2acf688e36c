import { Uikit } from '@/uikit/core/Uikit'
import assetManifest from '../assets/assetManifest.generated.json'

/** The second kit generation's object. */
export class NativeUIKit extends Uikit {
  static override readonly assetManifest: Readonly<Record<string, string>> = assetManifest
}
