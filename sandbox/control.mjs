import { slugOf } from './content/base62.mjs'
import { picture } from './content/media.mjs'
import { newStory } from './content/stories.mjs'
import { addFault, endFaults } from './faults.mjs'
import { sendHtml, sendJson } from './http.mjs'
import { invite } from './mailbox.mjs'
import { notificationActions } from './notificationControl.mjs'
import { openSession } from './rest/sessions.mjs'
import { deleteWorld } from './worlds.mjs'
import { writingActions } from './writingControl.mjs'

/**
 * Commands to the sandbox itself, for tests and for trying things out, by GET with a query or POST with JSON. Each has
 * its description for the control page, and the function that carries it out.
 */
const actions = {
  reset: ['start over: everything as at the first request', world => deleteWorld(world)],
  fail: [
    'operation= or path=, with=500|503|html|short|drop|lost|late|error (code=, message=, token_status=), delay=ms|heal, times=n',
    (world, fault) => addFault(world, fault),
  ],
  heal: ['end all faults', endFaults],
  session: ['email= : tokens of a ready reader, without the login page', openReady],
  mails: [
    'every mail and SMS sent, newest first, as data; to= narrows them',
    (world, { to }) => world.mailbox.filter(message => !to || message.to === to),
  ],
  invite: ["email=, as=member|contributor : a publisher's invitation by mail", invite],
  stale: ['every link mailed so far has gone stale', world => world.mailTokens.clear()],
  expire: [
    'every access token made so far counts as expired',
    world => endSessions(world, 'expiredUntil'),
  ],
  forget: ['every session made so far is unknown', world => endSessions(world, 'forgottenUntil')],
  flag: ['name=, value=true|false|0..100, stage= (all stages without it)', setFlag],
  uncertain: [
    'value=true|false : the content API has the fields that schema.graphql marks as uncertain',
    (world, { value = true }) => void Object.assign(world, { hasUncertainFields: read(value) }),
  ],
  status: ['maintenance=, showBlockBanner=, deviceId=', setStatus],
  publish: [
    'title=, leadText=, collection= (its slug) : a new story on top of every feed',
    publish,
  ],
  pin: ['category=RUNNING_NEWS|LORVANTAPLUS, slug= (none unpins; several with commas)', pin],
  widget: [
    'name=live|polling|quick-count|ramadhan (all without it), value=true|false : the widgets of the classic home',
    switchWidgets,
  ],
  ramadhan: [
    "over=true|false : the campaign of the prayer times' sponsor has ended",
    (world, { over = true }) => void Object.assign(world, { isRamadhanOver: read(over) }),
  ],
  digest: ['a new daily digest', addDigest],
  ...notificationActions,
  ...writingActions,
  events: [
    'tracking events received; type= narrows them',
    (world, { type }) => world.events.filter(event => !type || event.event_type === type),
  ],
  links: ['push-id linker records received', world => world.links],
  requests: ['requests received; operation= or path= narrows them', listRequests],
}

export const controlRoutes = [[/^\/control(\/\w+)?$/, serveControl]]

function serveControl(exchange, world) {
  const action = actions[exchange.path.split('/')[2]]
  if (!action) return sendHtml(exchange.response, help())
  const { 'x-sandbox': _name, ...query } = exchange.query
  const result = action[1](world, { ...query, ...exchange.json() })
  sendJson(exchange.response, result === undefined || result === true ? { done: true } : result)
}

const help = () => {
  const rows = Object.entries(actions).map(
    ([name, [text]]) => `<dt><a href="/control/${name}">${name}</a></dt><dd>${text}</dd>`,
  )
  return `<html><body style="font:16px sans-serif;max-width:50em;margin:2em auto"><h1>Sandbox</h1><p>Mails and SMS arrive in the <a href="/control/mailbox">mailbox</a>.</p><dl>${rows.join('')}</dl></body></html>`
}

function openReady(world, { email = 'sari@lorvanta.example' }) {
  const account = world.accounts.find(entry => entry.email === email)
  return account
    ? { ...openSession(world, account.user.id), user_id: account.user.id }
    : { error: 'no such reader' }
}

function endSessions(world, mark) {
  world[mark] = Date.now()
}

const read = text =>
  text === 'true' || text === true
    ? true
    : text === 'false' || text === false
      ? false
      : Number(text)

function setFlag(world, { name, value, stage }) {
  const setting = read(value)
  const before = world.flags[name]
  const stages = ['development', 'staging', 'preview', 'production']
  world.flags[name] = stage
    ? {
        ...(typeof before === 'object'
          ? before
          : Object.fromEntries(stages.map(each => [each, before ?? false]))),
        [stage]: setting,
      }
    : setting
  return world.flags
}

function setStatus(world, { maintenance, showBlockBanner, deviceId }) {
  if (maintenance !== undefined) world.appStatus.maintenance = read(maintenance)
  if (showBlockBanner !== undefined) world.appStatus.showBlockBanner = read(showBlockBanner)
  if (deviceId) world.appStatus.deviceId = deviceId
  return world.appStatus
}

function publish(
  world,
  { title = 'Kabar Terbaru dari Ruang Redaksi', leadText = 'Baru saja terbit.', collection },
) {
  const id = String(27_900_000_001 + world.serial++ * 613)
  // Chosen now: after five more stories, `stories[5]` is this story itself.
  const example = world.stories[5]
  const story = newStory(world.clock, {
    id,
    slug: slugOf(title, id),
    title,
    leadText,
    leadMedia: [picture(`kota-baru-${id}`)],
    author: world.users[0],
    publisher: world.publishers[0],
    channel: world.channels[0],
    topics: world.topics.slice(0, 1),
    collection: world.collections.find(({ slug }) => slug === collection),
    readTimeInMinutes: 1,
    likeCount: 0,
    publishedAt: new Date().toISOString(),
    body: () => example.contentPublish.document,
  })
  world.publish(story)
  return { id, slug: story.slug }
}

function pin(world, { category, slug }) {
  for (const collection of world.collections) {
    if (collection.category !== category) continue
    collection.isPinned = String(slug).split(',').includes(collection.slug)
    if (collection.isPinned) collection.updatedAt = new Date().toISOString()
  }
}

function switchWidgets(world, { name, value = true }) {
  const isOn = read(value)
  const schedule = id => {
    const { channelWidgetDetail } = world.widgets.find(each => each.channelWidgetDetail.id === id)
    channelWidgetDetail.scheduleType = isOn ? 'ACTIVE_IMMEDIATELY' : 'DEACTIVATE_IMMEDIATELY'
  }
  const switches = {
    live: () => schedule('tempat-video-beranda'),
    polling: () => schedule('tempat-polling-beranda'),
    'quick-count': () => setFlag(world, { name: 'quick-count-widget', value }),
    ramadhan: () => setFlag(world, { name: 'ramadhan-time-signal', value }),
  }
  if (name && !Object.hasOwn(switches, name)) return { error: 'no such widget' }
  for (const each of name ? [name] : Object.keys(switches)) switches[each]()
}

function addDigest(world) {
  const digest = {
    ...world.digests[0],
    id: `ringkasan-harian-${world.serial++}`,
    createdAt: new Date().toISOString(),
  }
  world.digests.unshift(digest)
  return { id: digest.id }
}

function listRequests(world, { operation, path }) {
  return world.requests.filter(
    request =>
      (!operation || request.operations.includes(operation)) &&
      (!path || request.path.startsWith(path)),
  )
}
