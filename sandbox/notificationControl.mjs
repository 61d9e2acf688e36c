import { invitationsAmong } from './content/notifications.mjs'

export const notificationActions = {
  notify: [
    'email=, kind= : a new notification for a ready reader; kinds are action types, such as FOLLOW, LIKE or INVITE_PUBLISHER_OWNER',
    notify,
  ],
  withdraw: [
    "email=, level=WRITER|OWNER|READER : a publisher withdraws its invitation; the reader's row stays",
    withdraw,
  ],
}

function notificationsOf(world, email = 'sari@lorvanta.example') {
  const account = world.accounts.find(entry => entry.email === email)
  return world.notifications.get(account?.user.id) ?? []
}

function notify(world, { email, kind = 'RUNNING_NEWS_UPDATE' }) {
  const notifications = notificationsOf(world, email)
  const model = notifications.find(({ actionType }) => actionType === kind)
  if (!model) return { done: false, kinds: [...new Set(notifications.map(one => one.actionType))] }
  const id = `baru-${world.serial++}`
  const added = { ...model, id: `notif-${id}`, createdAt: new Date().toISOString(), isSeen: false }
  if (invitationsAmong([model]).length > 0) {
    added.object = { ...model.object, id: `undangan-${id}`, statusJoin: 'PENDING' }
    world.invitations.push(added.object)
  }
  notifications.unshift(added)
}

function withdraw(world, { email, level = 'WRITER' }) {
  const gone = invitationsAmong(notificationsOf(world, email)).filter(one => one.level === level)
  world.invitations = world.invitations.filter(invitation => !gone.includes(invitation))
}
