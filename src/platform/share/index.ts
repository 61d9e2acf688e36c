import { Linking, Platform } from 'react-native'
import SystemShare, { Social } from 'react-native-share'
import type { Share, ShareResult } from './types'

export * from './types'

export const share: Share = {
  async open(content) {
    const result = await SystemShare.open({ ...content, failOnCancel: false })
    return { isShared: !result.dismissedAction, target: result.message }
  },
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

async function single(options: SingleOptions): Promise<ShareResult> {
  const { success, message } = await SystemShare.shareSingle(options)
  return success ? { isShared: true, target: message } : { isShared: false }
}
