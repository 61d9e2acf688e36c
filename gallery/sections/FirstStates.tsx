/*
 * Shows one ArtworkStateView for each type in contentMap, so a new type appears by itself, after
 * one sample that is larger and has its own title and a button passed as a child.
 */
import { ArtworkStateView, Button, View } from '@/uikit'
import { contentMap } from '@/uikit/cards/artwork/contentMap'
import { Sample } from '../Sample'

export default function FirstStates() {
  return (
    <>
      <Sample name="ArtworkStateView: big, with a title and a button of its own">
        <ArtworkStateView type="server-down" size="big" title="Judul lain">
          <View marginTop={16}>
            <Button variant="primary">Coba Lagi</Button>
          </View>
        </ArtworkStateView>
      </Sample>
      {Object.keys(contentMap).map(type => (
        <Sample key={type} name={`ArtworkStateView: ${type}`}>
          <ArtworkStateView type={type} />
        </Sample>
      ))}
    </>
  )
}
