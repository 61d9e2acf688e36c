/*
 * Shows single reactions, grouped reactions and the pop-up for choosing one. The names all come
 * from reactionsMap, so the samples follow the kit's set and its order.
 */
import { useState } from 'react'
import { Reaction, ReactionGroup, ReactionPopUp, reactionsMap, Space, Text, View } from '@/uikit'
import { Sample } from '../Sample'

/**
 * The groups take the first three names and the pop-up the first six; slice gives fewer, without
 * failing, if the map is shorter.
 */
const kinds = Object.keys(reactionsMap)

export default function FirstReactions() {
  // The setter is passed straight to onClick, so the pop-up's first argument is what appears below
  // it.
  const [chosen, setChosen] = useState('Belum memilih')
  return (
    <>
      <Sample name="Reaction: every kind of reactionsMap">
        <Space direction="horizontal" size="small">
          {kinds.map(kind => (
            <Reaction key={kind} name={kind} size={24} />
          ))}
        </Space>
      </Sample>
      <Sample name="ReactionGroup: beside and above its label">
        <ReactionGroup reactions={kinds.slice(0, 3)}>
          <View marginLeft={6}>
            <Text size="small">128 reaksi</Text>
          </View>
        </ReactionGroup>
        <ReactionGroup reactions={kinds.slice(0, 3)} reactionsPosition="top" size={24}>
          <Text size="small">Reaksi pembaca</Text>
        </ReactionGroup>
      </Sample>
      <Sample name="ReactionPopUp: press one">
        <View flexDirection="row">
          <ReactionPopUp reactions={kinds.slice(0, 6)} onClick={setChosen} />
        </View>
        <Text>{chosen}</Text>
      </Sample>
    </>
  )
}
