import { useMemo } from 'react'
import type { Story } from '@/core/data/types'
import { useFindStoryBySlugQuery } from '@/core/records/FindStoryBySlugQuery'
import { parseDocument } from '@/document/engine/loadDocument'
import { DisturbingImageContextProvider } from '@/features/story/render/images/DisturbingImageContextProvider'
import { extractImagesFromValue } from '@/features/story/render/images/extractImagesFromValue'
import { useParseDetailStoryDocument } from '@/features/story/render/uikit2/useParseDetailStoryDocument'
import { FeatureFlag, FeatureFlagConstant, FeatureProvider } from '@/shell/flags'
import { Text, View } from '@/uikit2'
import { SandboxData } from '../SandboxData'

const slug = new URL(globalThis.location.href).searchParams.get('slug') ?? 'semua-jenis-isi'

const flags = new FeatureFlag('x', [
  [FeatureFlagConstant.REIMAGINE, 100],
  [FeatureFlagConstant.PROMOTION_BUTTON_BANNER, 100],
])

/** The text of a story in the sandbox. By default it is the one with every kind of block; `?slug=` chooses another. */
export default function StoryDocument() {
  return (
    <SandboxData>
      <FeatureProvider value={flags}>
        <DisturbingImageContextProvider>
          <LoadedDocument />
        </DisturbingImageContextProvider>
      </FeatureProvider>
    </SandboxData>
  )
}

function LoadedDocument() {
  const { data, error } = useFindStoryBySlugQuery({ variables: { slug } })
  if (error) return <Text>{error.message}</Text>
  return data?.FindStoryBySlug && <Blocks story={data.FindStoryBySlug} />
}

function Blocks({ story }: { story: Story }) {
  const text = story.contentPublish?.document
  const configs = useMemo(
    () => ({
      showAutoEmbed: true,
      showBreakingNewsBanner: true,
      showWABanner: true,
      storyId: story.id,
      embedOptions: { story },
      allImages: extractImagesFromValue(parseDocument(text)),
    }),
    [story, text],
  )
  const [blocks] = useParseDetailStoryDocument({ value: text, configs }) ?? [[]]
  return (
    <View style={{ marginHorizontal: -16, gap: 20 }}>
      {blocks.map(({ type, node }) => (
        <View key={node.key} paddingX={type === 'figure' ? 0 : 20}>
          {node}
        </View>
      ))}
    </View>
  )
}
