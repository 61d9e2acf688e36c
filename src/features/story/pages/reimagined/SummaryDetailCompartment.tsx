import type { Summary } from '@/core/data/types'
import { useGetSummary } from '@/features/home/reimagined/sections/useGetSummary'
import { SummaryDetailCompartment as Compartment, View } from '@/uikit2'

interface Props {
  title: string
  brief?: Summary | null
  /** Shows the button for listening, which doesn't play anything yet. */
  audio?: unknown
}

/** An automatic summary in a box. */
export function SummaryDetailCompartment({ title, brief, audio }: Props) {
  const summary = useGetSummary({ brief, options: { isSGE: false } })
  return (
    <View margin={20} padding={20} backgroundColorScheme="secondary">
      <Compartment title={title} configs={audio ? withAudio : undefined} {...summary} />
    </View>
  )
}

const withAudio = new Set(['HAS AUDIO'] as const)
