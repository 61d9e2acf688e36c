import { Button } from '../../controls/buttons/Button'
import { Space } from '../../core/primitives/Space'
import { TouchShield } from '../../core/primitives/TouchShield'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import type { AudioStoryMedia } from './audioStoryTypes'

export type AudioStoryCardFooterEvent =
  { type: 'play' | 'pause' } | { type: 'click_share'; shareTo: 'whatsapp' | 'instagram' | 'more' }

export interface AudioStoryCardFooterProps {
  media?: AudioStoryMedia
  isPlaying?: boolean
  /**
   * "HIDE ALL SHARE", "HIDE SHARE WHATSAPP", "HIDE SHARE INSTAGRAM" and "HIDE SHARE MORE" hide share buttons, "DISABLE
   * PLAY" disables the play button, and "PLACEHOLDER" shows a skeleton.
   */
  configs?: ReadonlySet<string>
  onClick?: (event: AudioStoryCardFooterEvent) => void
}

const shares = [
  {
    shareTo: 'whatsapp',
    flag: 'HIDE SHARE WHATSAPP',
    icon: 'sosmed-whatsapp',
    qaTag: 'audio-story-share-whatsapp-button',
  },
  {
    shareTo: 'instagram',
    flag: 'HIDE SHARE INSTAGRAM',
    icon: 'sosmed-instagram',
    qaTag: 'audio-story-share-ig-button',
  },
  {
    shareTo: 'more',
    flag: 'HIDE SHARE MORE',
    icon: 'send',
    qaTag: 'audio-story-share-more-button',
  },
] as const

export function AudioStoryCardFooter(props: AudioStoryCardFooterProps) {
  const { isPlaying = false, configs, onClick } = props
  const { common, scheme } = useTheme()
  if (configs?.has('PLACEHOLDER')) {
    return <View height={16} width="100%" backgroundColor={common.component.placeholder} />
  }

  const shown = configs?.has('HIDE ALL SHARE')
    ? []
    : shares.filter(({ flag }) => !configs?.has(flag))
  const action = isPlaying ? 'pause' : 'play'
  return (
    <View flexDirection="row" flexAlignItems="center" flexJustifyContent="space-between">
      <TouchShield>
        <Button
          size="small"
          variant={isPlaying ? 'line' : 'primary'}
          icon={`${action}-circle`}
          qaTag={`audio-story-${action}-button`}
          disabled={configs?.has('DISABLE PLAY')}
          onClick={() => onClick?.({ type: action })}
        >
          {isPlaying ? 'Pause' : 'Play'}
        </Button>
      </TouchShield>
      <Space direction="horizontal" size={16} flexAlignItems="center">
        {shown.map(({ shareTo, icon, qaTag }) => (
          <Button
            key={shareTo}
            variant="text"
            noPadding
            icon={icon}
            iconColor={scheme.primary}
            qaTag={qaTag}
            onClick={() => onClick?.({ type: 'click_share', shareTo })}
          />
        ))}
      </Space>
    </View>
  )
}
