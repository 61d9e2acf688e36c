import { recordCall, resultOr } from '../browserTest'
import type { Share, ShareResult } from './types'

export * from './types'

/** Only records the call, because tests can't reach the browser's own share sheet. */
export const share: Share = {
  async open(content) {
    recordCall('share', 'open', content)
    return resultOr<ShareResult>('share.open', { isShared: true })
  },
  async openIn(target, content) {
    recordCall('share', 'openIn', target, content)
    return resultOr<ShareResult>('share.openIn', { isShared: true })
  },
  async openInstagramStory(story) {
    recordCall('share', 'openInstagramStory', story)
    return resultOr<ShareResult>('share.openInstagramStory', { isShared: true })
  },
  isInstalled: async packageName => resultOr('share.isInstalled', packageName !== ''),
}
