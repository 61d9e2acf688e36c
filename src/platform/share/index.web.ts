import { answerOr, record } from '../browserTest'
import type { Share, ShareResult } from './types'

export * from './types'

/** A browser's own share sheet lies outside the page, where no test reaches it. */
export const share: Share = {
  async open(content) {
    record('share', 'open', content)
    return answerOr<ShareResult>('share.open', { isShared: true })
  },
  async openIn(target, content) {
    record('share', 'openIn', target, content)
    return answerOr<ShareResult>('share.openIn', { isShared: true })
  },
  async openInstagramStory(story) {
    record('share', 'openInstagramStory', story)
    return answerOr<ShareResult>('share.openInstagramStory', { isShared: true })
  },
  isInstalled: async packageName => answerOr('share.isInstalled', packageName !== ''),
}
