import { ArtworkStateView, Button, Space } from '@/uikit'
import { contentMap } from '@/uikit/cards/artwork/contentMap'

export default function FirstStates() {
  return (
    <Space direction="vertical" size="large">
      <ArtworkStateView type="server-down" size="big" title="Judul lain">
        <Button variant="primary">Coba Lagi</Button>
      </ArtworkStateView>
      {Object.keys(contentMap).map(type => (
        <ArtworkStateView key={type} type={type} />
      ))}
    </Space>
  )
}
