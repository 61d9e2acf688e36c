import { type ReactNode, useState } from 'react'
import { ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { plainHook } from '@/core/data/queryHooks'
import type { FindAllProvinces } from '@/core/data/types'
import { ServerDown } from '@/shell/ServerDown'
import { CardNames, CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { FormInput, Heading, Icon, ListItem, ModalSlider, TagItem, Text, View } from '@/uikit'
import FindAllProvincesQuery from '../../operations/FindAllProvincesQuery'
import FindAllProvincesWithMostStoriesQuery from '../../operations/FindAllProvincesWithMostStoriesQuery'
import type { Province } from './sections'

interface Props {
  isPickerShown: boolean
  /** Returns the handler for a tap on a province. A search result has no `cardName`. */
  onChoose: (province: Province, cardName?: string) => () => void
  onClose: () => void
}

export function ProvincePicker({ isPickerShown, onChoose, onClose }: Props) {
  const [search, setSearch] = useState('')
  const { bottom } = useSafeAreaInsets()
  return (
    <ModalSlider
      isVisible={isPickerShown}
      height="75%"
      avoidKeyboard
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
    >
      <View padding={8}>
        <FormInput
          placeholder="Cari Provinsi"
          returnKeyType="search"
          addOnRight={<Icon name="search" size="small" tintColor="secondary" />}
          inputProps={{ value: search, onChange: setSearch }}
        />
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: 8, paddingBottom: 20 + bottom }}
      >
        <Provinces search={search.trim().toLowerCase()} onChoose={onChoose} />
      </ScrollView>
    </ModalSlider>
  )
}

const useAllProvinces = plainHook(FindAllProvincesQuery)
const usePopularProvinces = plainHook(FindAllProvincesWithMostStoriesQuery)

function Provinces({ search, onChoose }: Pick<Props, 'onChoose'> & { search: string }) {
  const allProvinces = useAllProvinces({ notifyOnNetworkStatusChange: true })
  const popularProvinces = usePopularProvinces()
  if (allProvinces.loading || popularProvinces.loading) return <LoadingProvinces />
  // Only `allProvinces` is required, because it includes the popular provinces.
  if (!allProvinces.data) {
    return (
      <ServerDown
        onRetry={() => Promise.all([allProvinces.refetch(), popularProvinces.refetch()])}
      />
    )
  }

  const all = toProvinces(allProvinces.data.FindAllProvinces)
  const popular = search ? [] : toProvinces(popularProvinces.data?.FindAllProvincesWithMostStories)
  const rows = all.filter(
    ({ name, displayName }) =>
      displayName.toLowerCase().includes(search) && !popular.some(other => other.name === name),
  )
  return (
    <ProvincePickerWrapper>
      {popular.length > 0 && (
        <>
          <Heading variant="red">Populer</Heading>
          <View flexDirection="row" marginBottom={12} style={{ flexWrap: 'wrap', gap: 8 }}>
            {popular.map(province => (
              <TagItem
                key={province.name}
                variant="secondary"
                title={` ${province.displayName} `}
                onClick={onChoose(province, CardNames.POPULER)}
              />
            ))}
          </View>
        </>
      )}
      {!search && <Heading variant="red">Semua Provinsi</Heading>}
      {rows.map(province => (
        <ListItem
          key={province.name}
          noPadding
          data={{ title: province.displayName }}
          onPress={onChoose(province, search ? undefined : CardNames.SEMUA_PROVINSI)}
        />
      ))}
      {search !== '' && rows.length === 0 && (
        <View paddingY={20}>
          <Text colorScheme="secondary" textAlign="center">
            Provinsi tidak ditemukan
          </Text>
        </View>
      )}
    </ProvincePickerWrapper>
  )
}

const toProvinces = (records?: FindAllProvinces['FindAllProvinces']): Province[] =>
  (records ?? []).flatMap(({ name, display_name }) =>
    name ? [{ name, displayName: display_name || name }] : [],
  )

/** Each time the sheet opens, this sends `POPUP_SHOWN` when the provinces have loaded. */
function ProvincePickerWrapper({ children }: { children: ReactNode }) {
  const part = { name: EventTypes.POPUP_SHOWN, page: PageTypes.KABAR_DAERAH, card: CardTypes.POPUP }
  useTracking(part, { dispatchOnMount: true })
  return children
}

const LoadingProvinces = () => (
  <>
    <Heading variant="red" placeholder>
      Semua Provinsi
    </Heading>
    {[1, 2, 3, 4, 5].map(row => (
      <ListItem key={row} noPadding placeholder data={{ title: 'Name Provinsi' }} />
    ))}
  </>
)
