import { Linking, Platform } from 'react-native'
import SystemShare, { Social } from 'react-native-share'
import type { Share, ShareResult } from './types'

export * from './types'

export const share: Share = {
  open: content =>
    ignoreSecondTap(async () => {
      const result = await SystemShare.open({ ...content, failOnCancel: false })
      return { isShared: !result.dismissedAction, target: result.message }
    }),
  openIn: (target, content) => single({ ...content, social: target as Social.Whatsapp }),
  openInstagramStory: ({ facebookAppId, ...story }) =>
    single({ ...story, appId: facebookAppId, social: Social.InstagramStories }),
  async isInstalled(packageName) {
    if (Platform.OS !== 'android') return Linking.canOpenURL(`${packageName}://`)
    const { isInstalled } = await SystemShare.isPackageInstalled(packageName)
    return isInstalled
  },
}

type SingleOptions = Parameters<typeof SystemShare.shareSingle>[0]

const single = (options: SingleOptions) =>
  ignoreSecondTap(async () => {
    const { success, message } = await SystemShare.shareSingle(options)
    return success ? { isShared: true, target: message } : { isShared: false }
  })

let isOpening = false

/**
 * A slow phone shows the share sheet or the other app long after the tap, so readers tap again. Android would open it
 * twice.
 */
async function ignoreSecondTap(open: () => Promise<ShareResult>): Promise<ShareResult> {
  if (isOpening) return { isShared: false }
  isOpening = true
  setTimeout(() => {
    isOpening = false
  }, 1000)
  return open()
}
