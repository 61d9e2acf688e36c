import { createContext, type ReactNode, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

interface Props {
  /** The id of the user to whom the children belong. For another user they are remounted. */
  owner?: string
  /** Rendered in place of the children. If it is null, they are visible. */
  instead: ReactNode
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Whether something else is shown in place of the page, such as a login. */
export const CoveredContext = createContext(false)

/**
 * Hides its children while it shows something else, such as a login. They mount when they are first visible, and then
 * stay mounted, so typed text isn't lost.
 */
export const Coverable = ({ owner, instead, ...content }: Props) => (
  <>
    {instead}
    <Content key={owner} isCovered={instead !== null} {...content} />
  </>
)

function Content({ isCovered, style, children }: Omit<Props, 'instead'> & { isCovered: boolean }) {
  const [hasOpened, setHasOpened] = useState(!isCovered)
  if (!isCovered && !hasOpened) setHasOpened(true)
  return (
    hasOpened && (
      <CoveredContext value={isCovered}>
        <View style={[style, isCovered && { display: 'none' }]}>{children}</View>
      </CoveredContext>
    )
  )
}
