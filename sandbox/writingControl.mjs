import { publishDraft, rejection } from './content/drafts.mjs'
import { join, leave, sendEvent } from './rest/editorSocket.mjs'

/** Simulates the moderator, and other editors of a writer's draft. */
export const writingActions = {
  limit: ['drafts=, submissions= : how many of each a writer may have', setLimits],
  verdict: [
    'value=approve|reject|schedule, remark=, slug= (the newest waiting submission without it)',
    judge,
  ],
  presence: [
    'event=hold|ask|release|take|lose|device|schedule|publish, slug= (the draft last opened without it) : what another editor does; event=down|up : the socket',
    simulatePresence,
  ],
  rooms: [
    'who sits in the rooms of the drafts',
    world => world.roomMembers.map(({ storyId, userName }) => ({ storyId, userName })),
  ],
}

function setLimits(world, { drafts, submissions }) {
  if (drafts !== undefined) world.limits.drafts = Number(drafts)
  if (submissions !== undefined) world.limits.submissions = Number(submissions)
  return world.limits
}

function judge(world, { value = 'approve', remark, slug }) {
  const submission = world.submissions.find(
    ({ status, draft }) => status === 'PENDING_REVIEW' && (!slug || draft.slug === slug),
  )
  if (!submission) return { error: 'no submission is waiting' }
  if (value === 'approve') return { slug: publishDraft(world, submission.draft).slug }
  if (value === 'reject') Object.assign(submission, rejection(['2', '40'], remark))
  else {
    Object.assign(submission, { status: 'APPROVED', verdict: 'APPROVED' })
    schedule(world, submission.draft)
  }
}

function schedule(world, draft) {
  const scheduledFor = world.clock.ahead({ days: 1 })
  draft.scheduledDraft = { schedule: { id: `jadwal-${draft.id}`, scheduledFor } }
}

function simulatePresence(world, { event, slug }) {
  if (event === 'down' || event === 'up') {
    world.isSocketDown = event === 'down'
    if (world.isSocketDown) for (const { client } of world.roomMembers) client?.terminate()
    return
  }
  const draft = world.drafts.find(entry =>
    slug ? entry.slug === slug : entry.id === world.roomMembers.at(-1)?.storyId,
  )
  if (!draft) return { error: 'no such draft is open' }
  const room = world.roomMembers.filter(({ storyId }) => storyId === draft.id)
  const sendToAll = (name, payload) => {
    for (const member of room) sendEvent(member, name, payload)
  }
  const other = { userId: '7001', userName: 'redaktur.pagi', storyId: draft.id }
  const own = { userId: draft.author.id }
  const events = {
    // The first member in a room owns it. In a room with an owner, joining also requests access.
    hold: () => join(world, other),
    ask: () => join(world, other),
    release: () =>
      leave(
        world,
        room.find(({ client }) => !client),
      ),
    take: () => sendToAll('incoming user claim room', { userType: 'ADMIN' }),
    lose: () => sendToAll('owner leave room', own),
    device: () => sendToAll('user open story from another platform', own),
    schedule() {
      schedule(world, draft)
      sendToAll('story has been set for scheduled')
    },
    publish() {
      publishDraft(world, draft)
      sendToAll('story has been published')
    },
  }
  if (!Object.hasOwn(events, event)) return { error: 'no such event' }
  events[event]()
}
