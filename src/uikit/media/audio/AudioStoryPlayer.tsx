import type { AudioStoryPlayerProps } from './audioStoryTypes'
import { EditorsPickAudioStoryPlayer } from './EditorsPickAudioStoryPlayer'
import { MiniAudioStoryPlayer } from './MiniAudioStoryPlayer'
import { RegularAudioStoryPlayer } from './RegularAudioStoryPlayer'

interface Props extends AudioStoryPlayerProps {
  variant?: 'regular' | 'editors_pick' | 'mini'
}

/** The face of a player. It plays nothing: every tap becomes an event, and the caller acts on it. */
export function AudioStoryPlayer({ variant, ...player }: Props) {
  if (variant === 'editors_pick') return <EditorsPickAudioStoryPlayer {...player} />
  if (variant === 'mini') return <MiniAudioStoryPlayer {...player} />
  return <RegularAudioStoryPlayer {...player} />
}
