import { LoadingDot, ProgressBar, Space, TagItem, Tags } from '@/uikit'

export default function FirstTags() {
  return (
    <Space direction="vertical" size={12}>
      <Tags>
        <TagItem title="Politik" variant="primary" />
        <TagItem title="Olahraga" variant="secondary" />
        <TagItem title="Kuliner Nusantara" />
        <TagItem title="Trending" variant="custom" backgroundColor="purple" textColor="white" />
        <TagItem title="Tertutup" variant="secondary" onClose={() => {}} />
        <TagItem placeholder />
      </Tags>
      <Tags contentPosition="center">
        <TagItem title="Tengah" />
        <TagItem title="Mati" disabled />
      </Tags>
      <LoadingDot />
      <LoadingDot type="INDICATOR" color="cyan" />
      <ProgressBar />
      <ProgressBar progress={37.5} />
      <ProgressBar progress={100} barColor="green" />
    </Space>
  )
}
