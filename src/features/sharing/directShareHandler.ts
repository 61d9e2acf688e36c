import { clipboard } from '@/platform/clipboard'
import { device } from '@/platform/device'
import { dialogs } from '@/platform/dialogs'
import { links } from '@/platform/links'
import { type ShareTarget, share } from '@/platform/share'
import { isAppInstalled } from '@/shell/sharedUtils/isAppInstalled'
import type { ShareData } from './shareData'

export type ShareMedium = ShareTarget | 'copy-to-clipboard'

const stores = {
  instagram: ['com.instagram.android', 'instagram/id389801252'],
  facebook: ['com.facebook.katana', 'facebook/id284882215'],
  line: ['jp.naver.line.android', 'line/id443904275'],
  twitter: ['com.twitter.android', 'twitter/id333903271'],
  whatsapp: ['com.whatsapp', 'whatsapp-messenger/id310633997'],
}

/** Copies the link, or shares `data` to an app. If the app isn't installed, its store page opens. */
export async function directShareHandler(data: ShareData, medium: ShareMedium) {
  if (medium === 'copy-to-clipboard') return clipboard.setText(getContentLink(data.url, medium))
  if (medium === 'whatsapp') return shareToWhatsapp(data)
  if (medium in stores) {
    const app = medium as keyof typeof stores
    if (!(await isAppInstalled(app))) return openStore(app)
  }
  const link = getContentLink(data.url, medium)
  switch (medium) {
    case 'instagram':
      // Nothing to open yet: the caller first renders the picture that is shared.
      break
    case 'facebook':
      await share.openIn(medium, { url: link })
      break
    case 'line': {
      const text = data.includeURLShare ? `${data.message} ${link}` : data.message
      await links.openURL(`https://line.me/R/msg/text/${encodeURIComponent(text)}`)
      break
    }
    case 'twitter':
      await links.openURL(
        `https://twitter.com/intent/tweet?text=${encodeURIComponent(data.message)}`,
      )
      break
    default:
      await share.openIn(medium, toContent(data))
  }
}

/**
 * `onShared` is called only for the regular app. The business app is opened by a link, and doesn't report whether the
 * reader has shared.
 */
export async function shareToWhatsapp(data: ShareData, onShared?: () => void) {
  const hasRegular = await isAppInstalled('whatsapp')
  const hasBusiness = await isAppInstalled('whatsapp-business')
  const link = data.includeURLShare && { url: getContentLink(data.url, 'whatsapp') }
  const shareViaRegular = () =>
    share.openIn('whatsapp', { ...toContent(data), ...link }).then(onShared)
  const shareViaBusiness = () =>
    links.openURL(`whatsapp-smb://send?text=${encodeURIComponent(data.message)}`)

  if (!hasRegular && !hasBusiness) return openStore('whatsapp')
  if (device.systemName === 'ios' || !hasBusiness) return void (await shareViaRegular())
  if (!hasRegular) return void (await shareViaBusiness())
  // An action also rejects when the reader cancels in the chosen app, so its errors aren't shown.
  const ignoringErrors = (action: () => Promise<unknown>) => () => void action().catch(() => {})
  dialogs.alert(
    'Share Ke Whatsapp',
    data.title,
    [
      { text: 'Via Whatsapp', onPress: ignoringErrors(shareViaRegular) },
      { text: 'Via Whatsapp Business', onPress: ignoringErrors(shareViaBusiness) },
    ],
    { cancelable: true },
  )
}

const toContent = ({ title, message }: ShareData) => ({ title, message, subject: title })

/** Adds the medium to the link, unless the link already has one. */
export function getContentLink(url: string, medium: string) {
  const [page, query] = url.split('?')
  if (!query) return `${page}?utm_medium=${medium}`
  return query.includes('utm_medium') ? url : `${page}?${query}&utm_medium=${medium}`
}

function openStore(app: keyof typeof stores) {
  const [androidPackage, iosPath] = stores[app]
  links.openURL(
    device.systemName === 'ios'
      ? `https://apps.apple.com/id/app/${iosPath}`
      : `https://play.google.com/store/apps/details?id=${androidPackage}`,
  )
}
