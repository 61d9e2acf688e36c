import { useState } from 'react'
import { Button, Space, Tooltip, TooltipProvider } from '@/uikit'

const hints = [
  { position: 'bottom', label: 'Bawah' },
  { position: 'top', label: 'Atas' },
  { position: 'side-by-side', label: 'Samping' },
] as const

export default function FirstTooltip() {
  const [shown, setShown] = useState<string>('bottom')
  return (
    <TooltipProvider>
      <Space direction="vertical" size={96} paddingY={96}>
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
    </TooltipProvider>
  )
}
