import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { paramsOf } from '@/navigation/routes'
import { CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import type { HeaderPartProps } from './headerProps'
import { SearchBar } from './SearchBar'

interface Props extends Pick<HeaderPartProps, 'navigation' | 'route'> {
  disabled?: boolean
  onFocus?: () => void
}

/** Synchronizes the text field and the parameters of the search pages' route, in both directions. */
export function HeaderSearchBar({ navigation, route, disabled, onFocus }: Props) {
  const { trackEvent } = useTracking({ card: CardTypes.HEADER })
  const isFocused = useIsFocused()
  const { keyword, suggest, tab } = readParams(route.params)
  // The field remounts when the reader returns to the page. It needs its text again, because the suggestions for that
  // text are still visible.
  const [text, setText] = useState(keyword || suggest || '')
  const previous = useRef({ keyword, suggest })
  // The texts that `type` has written to the route. A race: the reader types "a" and then "b", and only then `suggest`
  // changes to "a". Without this the field would change back from "ab" to "a".
  const typedTexts = useRef(new Set<string>())

  const search = (searched: string) => {
    setText(searched)
    if (searched) navigation.navigate('SearchResult', { keyword: searched, tab })
  }
  const type = (typed: string) => {
    setText(typed)
    if (route.name !== 'Search') return
    typedTexts.current.add(typed)
    navigation.setParams({ query: new URLSearchParams({ suggest: typed }).toString() })
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only changes of the route count
  useEffect(() => {
    const before = previous.current
    previous.current = { keyword, suggest }
    if (keyword === before.keyword && suggest === before.suggest) return
    if (keyword && keyword !== before.keyword && suggest === undefined) search(keyword)
    else if (!keyword && !typedTexts.current.has(suggest ?? '')) setText(suggest ?? '')
    if (suggest === text) typedTexts.current.clear()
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
