import type { AudioStoryCardProps } from './audioStoryTypes'
import { BigAudioStoryCard } from './BigAudioStoryCard'
import { RegularAudioStoryCard } from './RegularAudioStoryCard'

interface Props extends AudioStoryCardProps {
  variant?: 'big' | 'regular'
}

export function AudioStoryCard({ variant, ...card }: Props) {
  if (variant === 'big') return <BigAudioStoryCard {...card} />
  return <RegularAudioStoryCard {...card} />
}
