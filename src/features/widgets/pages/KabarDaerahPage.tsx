import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView } from 'react-native'
import { appState } from '@/platform/appState'
import { BannerSpacer } from '@/shell/alerts/first'
import { CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { PageViewTracking } from '@/tracking/PageViewTracking'
import { Separator, TagItem, View } from '@/uikit'
import { usePermission } from '../regional/PermissionProvider'
import { KabarDaerahAround, KabarDaerahProvince } from './regional/feeds'
import { KabarDaerahEnableLocation } from './regional/KabarDaerahEnableLocation'
import { ProvincePicker } from './regional/ProvincePicker'
import { AROUND, type Province, readProvince, storeProvince } from './regional/sections'

const page = PageTypes.KABAR_DAERAH

/** The stories near the reader, or those of a province. */
export default function KabarDaerahPage() {
  const { trackEvent, Track } = useTracking({ page })
  const [section, setSection] = useState(AROUND)
  const [province, setProvince] = useState(readProvince)
  const [isPickerShown, setIsPickerShown] = useState(false)

  const renderTab = (name: string, title: string) => (
    <TagItem
      title={` ${title} `}
      variant={name === section ? 'primary' : 'secondary'}
      onClick={() => {
        trackEvent({ name: EventTypes.CLICK_PROVINSI, context: { tab: name } })
        setSection(name)
      }}
    />
  )
  const openPicker = () => {
    trackEvent({ name: EventTypes.CLICK_PROVINSI_LAIN, context: { tab: section } })
    setIsPickerShown(true)
  }
  const createSelectHandler = (newProvince: Province, cardName?: string) => () => {
    const context = { province_name: newProvince.name, card_name: cardName }
    trackEvent({ name: EventTypes.CLICK_PROVINSI, card: CardTypes.POPUP, context })
    setProvince(newProvince)
    storeProvince(newProvince)
    setSection(newProvince.name)
    setIsPickerShown(false)
  }

  const isAround = section === AROUND
  return (
    <Track>
      <BannerSpacer />
      <View>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={tabsStyle}
        >
          {renderTab(AROUND, 'Sekitarmu')}
          {province && renderTab(province.name, province.displayName)}
          <TagItem title=" Daerah Lain " variant="secondary" onClick={openPicker} />
        </ScrollView>
      </View>
      <Separator />
      {/* Changing from one province to another doesn't send a new page view. */}
      <PageViewTracking key={String(isAround)} page={page} context={{ tab: section }} />
      <View flex={1}>
        {isAround ? (
          <NearbyStories />
        ) : (
          <KabarDaerahProvince key={section} currentSection={section} />
        )}
      </View>
      <ProvincePicker
        isPickerShown={isPickerShown}
        onChoose={createSelectHandler}
        onClose={() => setIsPickerShown(false)}
      />
    </Track>
  )
}

const tabsStyle = { paddingHorizontal: 20, paddingVertical: 12, gap: 8 }

function NearbyStories() {
  const { locationStatus, locationDetail, gettingLocation, ...permission } = usePermission()
  // While the permission is blocked, `requestLocation` opens the phone's settings. The reader may have granted the
  // permission there.
  const recheckPermission = useEffectEvent(permission.checkLocationStatus)
  useEffect(() => {
    if (locationStatus !== 'blocked') return
    return appState.onChange(state => state === 'active' && recheckPermission())
  }, [locationStatus])

  if (locationStatus === 'granted' && locationDetail.latitude && locationDetail.longitude) {
    return <KabarDaerahAround filter={locationDetail} />
  }
  // If the permission has been granted, but there is no position, the button tries to get it again.
  const isDenied = locationStatus === 'denied' || locationStatus === 'blocked'
  return (
    <KabarDaerahEnableLocation
      gettingLocation={gettingLocation}
      handleRequestPermission={
        isDenied ? permission.requestLocation : permission.checkLocationStatus
      }
    />
  )
}
