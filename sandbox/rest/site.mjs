/*
 * Answers page, PDF and download paths with content made on the spot. Each route pairs a pattern
 * with a handler, and the first match wins, so narrow patterns must stay above wide ones. An
 * agreement path also fits the general PDF pattern and would skip the session check if that came
 * first. In the same way `/luar/berkas` must come before the pattern for `/luar/`.
 */
import { escaped, send, sendHtml, sendJson } from '../http.mjs'
import { readerOf } from './sessions.mjs'

/** Pages of the platform's own web site that the app shows, and pages of an external site. */
export const siteRoutes = [
  [/^\/(page\/.+|install|plus|ketentuan-dan-kebijakan-privasi)$/, servePage],
  [/^\/(tnc\/)?pdf\/.+\/agreement\/[^/]+$/, serveAgreement],
  [/^\/(tnc\/)?pdf\/.+$|^\/download-jadwal-imsakiyah$/, serveDocument],
  [/^\/luar\/berkas$/, ({ response }) => send(response, 'berkas', 'application/octet-stream')],
  [/^\/(luar\/.*)?$/, serveOutside],
]

/**
 * Escapes the title but inserts `body` as it is, so callers escape whatever they take from the
 * request.
 */
const page = (title, body) =>
  `<html lang="id"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"><title>${escaped(title)}</title></head><body style="font:16px/1.6 'Open Sans',sans-serif;margin:0;color:#20242c;background:#fff"><header style="background:#0b7a75;color:#fff;padding:16px 20px"><b>${escaped(title)}</b></header><main style="padding:20px">${body}</main></body></html>`

/** Shows the query and the token, to check what the app has sent. */
function servePage({ response, path, query, headers }) {
  // The header is spread last, so it replaces a query parameter that is also named
  // `Authorization`.
  const rows = Object.entries({ ...query, Authorization: headers.authorization ?? 'tanpa token' })
  sendHtml(
    response,
    page(
      path.replace('/page/', ''),
      `<p>Halaman khusus ini dibuka dari aplikasi.</p><dl>${rows.map(([name, value]) => `<dt>${escaped(name)}</dt><dd>${escaped(value)}</dd>`).join('')}</dl><p><a href="/luar/beranda">Ke situs lain</a> · <a href="/lorvantanews">Profil redaksi</a></p>`,
    ),
  )
}

function serveOutside({ response, path, query }) {
  sendHtml(
    response,
    page(
      'Situs Mitra',
      `<p>Kamu berada di ${escaped(path)}.</p><pre>${escaped(JSON.stringify(query))}</pre><p><a href="/luar/dua">Halaman dua</a> · <a href="/luar/berkas">Unduh berkas</a> · <a href="mailto:halo@mitra.example">Kirim surel</a></p>`,
    ),
  )
}

/**
 * A missing, unknown or expired token gives no `reader`, and all three get the same 401.
 */
function serveAgreement(exchange, world) {
  if (readerOf(world, exchange.headers.authorization).reader) return serveDocument(exchange)
  sendJson(exchange.response, { message: 'Unauthenticated' }, 401)
}

/** The smallest valid PDF: one page with one line. */
function serveDocument({ response, path }) {
  // Parentheses delimit a PDF string and a backslash escapes in it, so they are removed: `a(1)`
  // becomes `a1`.
  const line = `BT /F1 18 Tf 60 740 Td (lorvanta ${path
    .split('/')
    .at(-1)
    .replace(/[()\\]/g, '')}) Tj ET`
  // The position decides the object number: the first part becomes object 1, the stream object 4.
  // References such as `4 0 R` break if the order changes.
  const parts = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>>>>>>>',
    `<</Length ${line.length}>>stream\n${line}\nendstream`,
  ]
  const body = parts.map((part, index) => `${index + 1} 0 obj${part}endobj`).join('\n')
  send(response, `%PDF-1.4\n${body}\ntrailer<</Root 1 0 R/Size 5>>\n%%EOF`, 'application/pdf')
}
