import type { AudioStoryPlayerProps } from './audioStoryTypes'
import { EditorsPickAudioStoryPlayer } from './EditorsPickAudioStoryPlayer'
import { MiniAudioStoryPlayer } from './MiniAudioStoryPlayer'
import { RegularAudioStoryPlayer } from './RegularAudioStoryPlayer'

interface Props extends AudioStoryPlayerProps {
  variant?: 'regular' | 'editors_pick' | 'mini'
}

/** The controls of a player. It plays nothing itself: the caller has to handle its events. */
export function AudioStoryPlayer({ variant, ...player }: Props) {
  if (variant === 'editors_pick') return <EditorsPickAudioStoryPlayer {...player} />
  if (variant === 'mini') return <MiniAudioStoryPlayer {...player} />
  return <RegularAudioStoryPlayer {...player} />
}
