import { settings } from '@/settings'
import type { AudioPlayerItem } from './audioPlayerItem'

/** The options of the share hooks for an audio story. */
export const getAudioShare = ({ id, title, imageURL }: AudioPlayerItem) =>
  ({
    type: 'AUDIO_STORY',
    title: `${title} | Audio Story lorvanta`,
    slug: id,
    shareSlug: `audio-story/${id}`,
    image: imageURL,
    message: `Dengarkan selengkapnya di lorvanta! ${settings.APP_INSTALL_LINK}`,
    urlShareSpace: 'space',
  }) as const
