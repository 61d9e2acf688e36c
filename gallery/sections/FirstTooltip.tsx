/*
 * Shows a tooltip in each position, with one piece of state deciding which bubble is visible.
 */
import { useState } from 'react'
import { Button, Space, Tooltip } from '@/uikit'
import { Sample } from '../Sample'

const hints = [
  { position: 'bottom', label: 'Bawah' },
  { position: 'top', label: 'Atas' },
  { position: 'side-by-side', label: 'Samping' },
] as const

/** Needs a `TooltipProvider`, which `GalleryProviders` contains. */
export default function FirstTooltip() {
  // Holds a position, not a flag for each tooltip, so at most one bubble is visible. Pressing
  // 'Atas' while 'bottom' is shown hides the one and shows the other. `onTooltipHide` clears it,
  // so the parent agrees with the bubble.
  const [shown, setShown] = useState<string>('bottom')
  return (
    <Sample name="Tooltip: press a button, then its bubble">
      <Space direction="vertical" size={96} paddingBottom={96}>
        {hints.map(({ position, label }) => (
          <Tooltip
            key={position}
            visible={shown === position}
            position={position}
            title="Susun kanal yang kamu suka"
            onTooltipHide={() => setShown('')}
          >
            <Button variant="primary" onClick={() => setShown(position)}>
              {label}
            </Button>
          </Tooltip>
        ))}
      </Space>
    </Sample>
  )
}
