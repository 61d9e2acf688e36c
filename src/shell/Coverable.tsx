import { createContext, type ReactNode, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

interface Props {
  /** Whose it is: for somebody else it starts anew. */
  owner?: string
  /** Shown in place of the children while there is one. */
  instead: ReactNode
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Whether something else is shown in place of the page, such as a login. */
export const CoveredContext = createContext(false)

/** Shows something else in place of its children for a while. What was typed into them stays. */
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
