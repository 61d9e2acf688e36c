import { useState } from 'react'
import { Reaction, ReactionGroup, ReactionPopUp, reactionsMap, Space, Text, View } from '@/uikit'

const kinds = Object.keys(reactionsMap)

export default function FirstReactions() {
  const [chosen, setChosen] = useState<string>()
  return (
    <Space direction="vertical" size={20}>
      <Space direction="horizontal" size="small">
        {kinds.map(kind => (
          <Reaction key={kind} name={kind} size={24} />
        ))}
      </Space>
      <ReactionGroup reactions={kinds.slice(0, 3)}>
        <View marginLeft={6}>
          <Text size="small">128 reaksi</Text>
        </View>
      </ReactionGroup>
      <ReactionGroup reactions={kinds.slice(0, 3)} reactionsPosition="top" size={24}>
        <Text size="small">Reaksi pembaca</Text>
      </ReactionGroup>
      <ReactionPopUp reactions={kinds.slice(0, 6)} onClick={setChosen} />
      <Text>{chosen ?? 'Belum memilih'}</Text>
    </Space>
  )
}
