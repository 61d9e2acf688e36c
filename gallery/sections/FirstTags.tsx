/*
 * Shows the kit's tags in their variants and states, once in the default layout and once centred.
 */
import { TagItem, Tags } from '@/uikit'
import { Sample } from '../Sample'

/**
 * The `custom` tag brings its own two colours, unlike the named variants. The empty `onClose` is
 * there to show the close icon: pressing it removes nothing, since the list is fixed.
 */
export default function FirstTags() {
  return (
    <>
      <Sample name="Tags and TagItem: variants, with a close icon, while loading">
        <Tags>
          <TagItem title="Politik" variant="primary" />
          <TagItem title="Olahraga" variant="secondary" />
          <TagItem title="Kuliner Nusantara" />
          <TagItem title="Trending" variant="custom" backgroundColor="purple" textColor="white" />
          <TagItem title="Tertutup" variant="secondary" onClose={() => {}} />
          <TagItem placeholder />
        </Tags>
      </Sample>
      <Sample name="Tags: centred">
        <Tags contentPosition="center">
          <TagItem title="Tengah" />
          <TagItem title="Mati" disabled />
        </Tags>
      </Sample>
    </>
  )
}
