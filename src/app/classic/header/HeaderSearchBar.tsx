import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { paramsOf } from '@/navigation/routes'
import { CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import type { HeaderPieceProps } from './headerProps'
import { SearchBar } from './SearchBar'

interface Props extends Pick<HeaderPieceProps, 'navigation' | 'route'> {
  disabled?: boolean
  onFocus?: () => void
}

/** Keeps the field and the search pages' route in step: each may change the other. */
export function HeaderSearchBar({ navigation, route, disabled, onFocus }: Props) {
  const { trackEvent } = useTracking({ card: CardTypes.HEADER })
  const isFocused = useIsFocused()
  const { keyword, suggest, tab } = readParams(route.params)
  // A return to the page draws the field anew, above the suggestions that are still there.
  const [text, setText] = useState(keyword || suggest || '')
  const previous = useRef({ keyword, suggest })
  // The route follows the typing a moment later, and must not put back what stood there before.
  const offered = useRef(new Set<string>())

  const search = (searched: string) => {
    setText(searched)
    if (searched) navigation.navigate('SearchResult', { keyword: searched, tab })
  }
  const type = (typed: string) => {
    setText(typed)
    if (route.name !== 'Search') return
    offered.current.add(typed)
    navigation.setParams({ query: new URLSearchParams({ suggest: typed }).toString() })
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only what the route says counts here
  useEffect(() => {
    const before = previous.current
    previous.current = { keyword, suggest }
    if (keyword === before.keyword && suggest === before.suggest) return
    if (keyword && keyword !== before.keyword && suggest === undefined) search(keyword)
    else if (!keyword && !offered.current.has(suggest ?? '')) setText(suggest ?? '')
    if (suggest === text) offered.current.clear()
  }, [keyword, suggest])

  const focus = () => {
    onFocus?.()
    if (disabled) trackEvent({ name: EventTypes.CLICK_SEARCH_BAR, page: PageTypes.HOME })
  }
  const submit = (text: string) => {
    search(text)
    trackEvent({
      name: EventTypes.CLICK_SEARCH,
      page: PageTypes.SEARCH,
      context: { keyword: text },
    })
  }

  return (
    <SearchBar
      value={text}
      disabled={disabled}
      shouldAutoFocus={route.name === 'Search' && isFocused}
      onFocus={focus}
      onChangeText={type}
      onSubmit={submit}
    />
  )
}

function readParams(params: object = {}) {
  const { keyword, tab, query } = paramsOf({ params })
  const suggestions = new URLSearchParams(typeof query === 'string' ? query : '').getAll('suggest')
  return {
    keyword: typeof keyword === 'string' ? keyword : '',
    suggest: suggestions.length === 1 ? suggestions[0] : undefined,
    tab,
  }
}
