import { settings } from '@/settings'
import { getPushPath, type PushData } from './getPushPath'

const both = { user_slug: 'ani', story_slug: 'cerita' }
const ownSite = `https://www.${settings.OWN_WEB_HOST}`

test.each<[PushData | null | undefined, string | undefined]>([
  [{ object_type: 'story', ...both }, 'ani/cerita'],
  [
    { object_type: 'story', ...both, action_id: '9' },
    'ani/cerita?notification_id=9&notification_type=push_notification_story',
  ],
  [
    { object_type: 'story', ...both, action_type: 'comment', action_id: '9' },
    'ani/response/cerita?highlighted_comment=9',
  ],
  [{ object_type: 'story', user_slug: 'ani' }, undefined],
  [
    { object_type: 'comment', ...both, id: 'a-b-c-77-e' },
    'ani/response/cerita?highlighted_comment=77',
  ],
  [{ object_type: 'comment', ...both, id: 'a-b-c' }, 'ani/response/cerita'],
  [{ object_type: 'pinnedComment', ...both, id: 5, story_type: 'VIDEO_STORY' }, 'ani/video/cerita'],
  [
    {
      object_type: 'comment',
      story_slug: 'kilat',
      story_type: 'QUICK_STORY',
      action_id: '9',
      id: 'a-b-c-77',
    },
    'quickpost/kilat?highlighted_comment=9',
  ],
  [{ object_type: 'quickStory', story_slug: 'kilat' }, 'quickpost/kilat'],
  [{ object_type: 'dailyDigest', object_id: '12' }, 'summary/12?action=push-notification'],
  [{ object_type: 'dailyDigest' }, undefined],
  [{ object_type: 'publisherUserInvitation' }, 'notifications?tab=activity'],
  [{ object_type: 'user', user_slug: 'ani' }, 'ani'],
  // `action_type` can open another page than `object_type`.
  [
    {
      object_type: 'dailyDigest',
      object_id: '1',
      action_type: 'runningNewsUpdate',
      collection_slug: 'banjir',
    },
    'breakingnews/banjir',
  ],
  [{ action_type: 'approveStoryPublicationSubmission', ...both }, 'ani/cerita'],
  [{ action_type: 'approveStoryPublicationSubmission', user_slug: 'ani' }, undefined],
  [{ action_type: 'rejectStoryPublicationSubmission', user_slug: 'ani' }, 'my-content/ani'],
  [{ action_type: 'scheduleStoryPublicationSubmission' }, 'my-content/scheduled'],
  // A `launch_url` of the platform's own site has priority. Other URLs are ignored.
  [
    { object_type: 'user', user_slug: 'ani', launch_url: `${ownSite}/topic/bola?a=1` },
    'topic/bola?a=1',
  ],
  [{ object_type: 'user', user_slug: 'ani', launch_url: 'https://lain.test/x' }, 'ani'],
  [{}, undefined],
  [undefined, undefined],
  [null, undefined],
])('%j opens %s', (data, path) => expect(getPushPath(data)).toBe(path))
