import { otp } from './content/accounts.mjs'
import { escaped, sendHtml } from './http.mjs'

const app = `http://localhost:${process.env.APP_PORT ?? '8081'}`

/** Subjects of the mails with a link, by the path that the link opens. */
const subjects = {
  'create-password': 'Aktifkan akunmu',
  'reset-password': 'Ganti password',
  'verify-email': 'Verifikasi email',
}

const deliver = (world, message) => {
  world.mailbox.unshift({ at: new Date().toISOString(), ...message })
  return world.mailbox[0]
}

const deliverLink = (world, to, subject, path) =>
  deliver(world, { to, subject, path, link: app + path })

/** Sends the code by SMS to a phone number, or by mail to an email address. */
export const sendCode = (world, to, subject) => deliver(world, { to, subject, code: otp })

/** Mails a link whose token is valid for this page and this email address only. */
export function sendLink(world, page, email) {
  const token = `surel-${world.serial++}`
  world.mailTokens.set(token, { page, email, sentAt: Date.now() })
  deliverLink(world, email, subjects[page], `/${page}?${new URLSearchParams({ email, token })}`)
}

/**
 * Returns the entry of a token that was mailed for this page and email address. Undefined if the token was used, or if
 * `control/stale` has removed it.
 */
export function readLink(world, page, token, email) {
  const sent = world.mailTokens.get(token)
  const isForEmail = email === undefined || sent?.email === normalizeEmail(email)
  return sent?.page === page && isForEmail ? sent : undefined
}

export const linksTo = (world, page, email) =>
  [...world.mailTokens].filter(([, sent]) => sent.page === page && sent.email === email)

export function consumeLinks(world, page, email) {
  for (const [token] of linksTo(world, page, email)) world.mailTokens.delete(token)
}

export const normalizeEmail = email =>
  String(email ?? '')
    .trim()
    .toLowerCase()

/**
 * Mails an invitation to join a publisher. Its link opens the notifications, or the page to create a password if the
 * address has no account.
 */
export function invite(world, { email = 'sari@lorvanta.example', as = 'member' }) {
  const to = normalizeEmail(email)
  const user = world.users.find(each => each.email === to && !each.deletedAt)
  const publisher = world.publishers[6].name
  const token = `undangan-surel-${world.serial++}`
  const [kind, modal] = as === 'contributor' ? [as, as] : ['member', 'membership']
  world.mailTokens.set(token, { page: 'invitation', email: to })
  const query = new URLSearchParams({
    [`publisher-${kind}-invitation-token`]: token,
    'modal-type': `publisher-${modal}-invitation`,
    publisher,
    ...(user && { userID: user.id, email: to }),
  })
  const page = user ? 'notifications' : 'create-password'
  return deliverLink(world, to, `Undangan dari ${publisher}`, `/${page}?${query}`)
}

export const mailboxRoutes = [[/^\/control\/mailbox$/, serveMailbox]]

function serveMailbox({ response }, world) {
  const rows = world.mailbox.map(({ at, to, subject, code, link, path }) => {
    const content = code
      ? `<b>${code}</b>`
      : `<a href="${escaped(link)}">open in the browser</a> · <a href="lorvanta:/${escaped(path)}">on a phone</a>`
    return `<tr><td>${at.slice(11, 19)}<td>${escaped(to)}<td>${escaped(subject)}<td>${content}`
  })
  sendHtml(
    response,
    `<html><head><meta charset="utf-8"><title>Mailbox</title></head>
<body style="font:16px sans-serif;max-width:60em;margin:2em auto"><h1>Mailbox</h1>
<p>Every mail and SMS that was sent, newest first. <a href="">Look again</a> · <a href="/control">All controls</a></p>
<table cellpadding="6">${rows.join('') || '<tr><td>Nothing yet.'}</table>
<form action="/control/invite" target="answer" style="margin-top:2em">Send a publisher's invitation to
<input name="email" value="sari@lorvanta.example" size="30"> as
<select name="as"><option>member<option>contributor</select> <button>Send</button></form>
<iframe name="answer" hidden onload="this.contentWindow.location.pathname.endsWith('invite') && location.reload()"></iframe>
</body></html>`,
  )
}
