import { ApolloProvider } from '@apollo/client/react'
import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Text } from 'react-native'
import { removeItem, setString } from '@/core/data/store'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { mockClient } from '@/testing/mockClient'
import { type TrackingPart, TrackingRoot } from '@/tracking/layer'
import { AgeRestrictionView } from '../AgeRestrictionView'
import { useStoryViewContext } from '../StoryViewContext'
import { StoryViewProvider } from '../StoryViewProvider'
import { useDetailStoryImageData } from '../useDetailStoryImageData'

const picture = { id: 'm1', externalURL: 'https://cdn.example/1.jpg' }
const document = JSON.stringify({
  document: {
    nodes: [
      {
        type: 'figure',
        nodes: [{ object: 'block', type: 'image', data: { image: picture, blur: true } }],
      },
    ],
  },
})
const story = {
  __typename: 'Story',
  id: 's1',
  slug: 'malam',
  title: 'Malam panjang',
  authorID: 'u9',
  contentPublish: { __typename: 'Document', id: 'd1', document },
}
const grownUp = { __typename: 'User', id: 'u1', birthDate: '1990-05-05T00:00:00Z' }

const mockStoryClient = (reader: object | null, facts: object = {}) =>
  mockClient({
    findCurrentUser: { FindCurrentUser: reader },
    findStoryBySlug: { FindStoryBySlug: { ...story, ...facts } },
  }).client

beforeEach(() => removeItem('I_AM_18+'))

function Page() {
  const { document, isRestricted, restrictionType, onConfirmRestriction } = useStoryViewContext()
  if (document) return <Text>isi tulisan</Text>
  if (!isRestricted) return null
  return (
    <AgeRestrictionView
      restrictionType={restrictionType}
      handleAllowConfirmation={onConfirmRestriction}
    />
  )
}

function renderAdultStory(reader: object | null) {
  const sent: TrackingPart[] = []
  render(
    <ApolloProvider client={mockStoryClient(reader)}>
      <NavigationContainer>
        <TrackingRoot send={event => sent.push(event)}>
          <StoryViewProvider
            story={{ ...story, isAgeRestrictedContent: true } as unknown as LoadedStory}
            refetchStory={() => {}}
          >
            <Page />
          </StoryViewProvider>
        </TrackingRoot>
      </NavigationContainer>
    </ApolloProvider>,
  )
  return sent
}

test('an adult reads a restricted story after confirming their age, and later ones at once', async () => {
  const sent = renderAdultStory(grownUp)
  fireEvent.press(await screen.findByText('Ya'))
  expect(await screen.findByText('isi tulisan')).toBeTruthy()
  const context = { card_name: '18+', information_type: 'di atas 18 tahun' }
  expect(sent).toMatchObject([
    { name: 'scroll_view_flag', context },
    { name: 'click_flag', context },
  ])
  screen.unmount()
  renderAdultStory(grownUp)
  expect(await screen.findByText('isi tulisan')).toBeTruthy()
})

test('the answer “no” is stored, and the story stays restricted', async () => {
  renderAdultStory(grownUp)
  fireEvent.press(await screen.findByText('Tidak'))
  expect(await screen.findByText('Kamu dilindungi dari konten berbahaya')).toBeTruthy()
  expect(screen.queryByText('Ya')).toBeNull()
})

test.each([
  ['a guest', null, 'Login Sekarang'],
  ['a child', { ...grownUp, birthDate: new Date().toISOString() }, 'Kembali ke beranda'],
  ['a reader of unknown age', { ...grownUp, birthDate: '' }, 'Atur tanggal lahir'],
])('the story stays restricted for %s in spite of a stored “yes”', async (_who, reader, button) => {
  setString('I_AM_18+', 'YES')
  renderAdultStory(reader)
  expect(await screen.findByText(button)).toBeTruthy()
  expect(screen.queryByText('isi tulisan')).toBeNull()
})

test('no question appears while the reader’s record is loading', async () => {
  renderAdultStory(null)
  expect(screen.queryByText('Ya')).toBeNull()
  expect(await screen.findByText('Login Sekarang')).toBeTruthy()
})

async function renderImageData(
  reader: object | null,
  facts: object,
  given: { images?: unknown; title?: unknown } = {},
) {
  const client = mockStoryClient(reader, facts)
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  )
  const { result } = renderHook(() => useDetailStoryImageData({ slug: 'malam', ...given }), {
    wrapper,
  })
  await waitFor(() => expect(result.current.storyID).toBe('s1'))
  await act(async () => {})
  return result.current
}

test.each<[string, object | null, object, number]>([
  ['open to all', null, {}, 1],
  ['for adults', null, { isAgeRestrictedContent: true }, 0],
  ['deleted', null, { deletionInfo: { deleterType: 'AUTHOR' } }, 0],
  ['by a blocked author', { ...grownUp, blockedUserIDs: ['u9'] }, {}, 0],
])(
  'a link to the pictures of a story that is %s shows no more than the story’s page',
  async (...row) => {
    const [, reader, facts, count] = row
    const { images, imageTitle } = await renderImageData(reader, facts)
    expect(images).toHaveLength(count)
    expect(imageTitle).toBe(count ? 'Malam panjang' : '')
  },
)

test('route parameters of a wrong type are ignored, and disturbing pictures are found', async () => {
  const broken = await renderImageData(null, {}, { images: 'x', title: 3 })
  expect(broken).toMatchObject({ images: [picture], imageTitle: 'Malam panjang' })
  expect([...broken.blurredImageIDs]).toEqual(['m1'])
  const given = await renderImageData(null, {}, { images: [], title: 'Galeri' })
  expect(given).toMatchObject({ images: [], imageTitle: 'Galeri' })
})
