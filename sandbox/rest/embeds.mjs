import { cdn } from '../content/media.mjs'
import { sendHtml, sendJson } from '../http.mjs'

export const embedRoutes = [
  [/^\/embed\/iframely$/, serveEmbed],
  [/^\/embed\/iframe$/, serveFrame],
]

const providers = [
  [/youtu/, 'Video', 'panggung', 'Rekaman lengkap pertandingan dan wawancara', '16 / 9'],
  [/instagram/, 'Instagram', 'pantai', 'Pagi yang tidak terburu-buru. #lorvanta', '1 / 1'],
  [
    /twitter|x\.com/,
    'Twitter',
    '',
    'Jalur selatan sudah bisa dilewati. Hati-hati di tikungan ketiga, masih licin.',
    '',
  ],
  [
    /facebook/,
    'Facebook',
    'pasar',
    'Terima kasih untuk semua yang datang ke pasar subuh hari ini!',
    '4 / 3',
  ],
  [/tiktok/, 'TikTok', 'makanan', 'Resep satu menit', '9 / 16'],
]

const escaped = text => String(text).replace(/[&<>"']/g, sign => `&#${sign.charCodeAt(0)};`)

function describe(url) {
  const [, site, scene, title, ratio] = providers.find(([pattern]) => pattern.test(url)) ?? [
    0,
    url.split('/')[2] ?? url,
    'kota',
    'Halaman luar',
    '',
  ]
  const image = scene && `${cdn}/image/upload/w_640/v1/${scene}-semat-${url.length}.jpg`
  return { site, title, ratio, image }
}

/** An address that contains "gagal" can't be embedded. One with "kosong" has no HTML. */
function serveEmbed({ response, query }) {
  const { url = '' } = query
  if (!url || url.includes('gagal')) {
    return sendJson(response, { error: { code: 404, message: 'Page not found' } }, 404)
  }
  const { site, title, image } = describe(url)
  sendJson(response, {
    url,
    html: url.includes('kosong') ? '' : post(url),
    meta: { canonical: url, title, description: `Dibagikan dari ${site}`, site },
    links: {
      thumbnail: image ? [{ href: image }] : [],
      icon: [
        { href: `${cdn}/image/upload/w_64,ar_1:1/v1/lambang-${encodeURIComponent(site)}.jpg` },
      ],
    },
  })
}

/** Serves the post as a separate page for an iframe. The page reports its height to its parent window. */
function serveFrame({ response, query }) {
  const report = `const sendHeight=()=>parent.postMessage(JSON.stringify({method:'resize',height:document.body.scrollHeight}),'*');addEventListener('load',sendHeight);setTimeout(sendHeight,300)`
  sendHtml(
    response,
    `<html><head><meta charset="utf-8"><meta name="viewport" content="width=device-width"></head><body style="margin:0">${post(query.url ?? '')}<script>${report}</script></body></html>`,
  )
}

function post(url) {
  const { site, title, image, ratio } = describe(url)
  const picture = image
    ? `<img src="${escaped(image)}" style="width:100%;display:block;object-fit:cover;aspect-ratio:${ratio || '16 / 9'}" alt="">`
    : ''
  return `<div style="font:15px/1.5 'Open Sans',sans-serif;border:1px solid #d9dee5;border-radius:12px;overflow:hidden;background:#fff;color:#20242c">${picture}<div style="padding:14px 16px"><b>${escaped(site)}</b><br>${escaped(title)}<br><a href="${escaped(url)}" style="color:#0b7a75">Buka aslinya</a></div></div>`
}
