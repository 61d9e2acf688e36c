import type { SimpleUser } from '@/core/data/types'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import type { Contributor } from './StoryContributors'

/** The writer first, then the reporters and the editors. A person with two roles is listed twice. */
export function getContributors(
  { author, reporters, editors }: Pick<LoadedStory, 'author' | 'reporters' | 'editors'>,
  readerID: string | undefined,
): Contributor[] {
  const toContributor = (role: Contributor['role']) => (person: SimpleUser) => ({
    id: person.id,
    name: person.name,
    username: person.username,
    profilePicture: person.profilePictureMedia?.externalURL || 'placeholder.jpg',
    role,
    isSelf: person.id === readerID,
    isVerified: Boolean(person.isVerified),
  })
  return [
    ...(author ? [author] : []).map(toContributor('Writer')),
    ...(reporters ?? []).map(toContributor('Reporter')),
    ...(editors ?? []).map(toContributor('Editor')),
  ]
}
