import { channel } from './channel'
import { collection } from './collection'
import { comment } from './comment'
import { common } from './common'
import { headerManagement } from './headerManagement'
import { login } from './login'
import { notification } from './notification'
import { notificationSetting } from './notificationSetting'
import { onboardingChannel } from './onboardingChannel'
import { premiumPublisherModal } from './premiumPublisherModal'
import { profile } from './profile'
import { publisher } from './publisher'
import { search } from './search'
import { story } from './story'
import { topic } from './topic'
import { validation } from './validation'

/**
 * The Indonesian texts by namespace and key, with one file for each namespace. Dots are part of the key. A text here
 * overrides the default text at the call, which is only used if the key is missing here. More than half of the texts
 * belong to no page of the app.
 */
export const resources = {
  channel,
  collection,
  comment,
  common,
  'header-management': headerManagement,
  login,
  notification,
  'notification-setting': notificationSetting,
  'onboarding-channel': onboardingChannel,
  'premium-publisher-modal': premiumPublisherModal,
  profile,
  publisher,
  search,
  story,
  topic,
  validation,
}

type Resources = typeof resources

/** All keys with a text here, in the form `common:update-now`. */
export type TextKey = {
  [Namespace in keyof Resources]: `${Namespace}:${keyof Resources[Namespace] & string}`
}[keyof Resources]
