import { Heading, Icon, LabelLink, Separator, View } from '@/uikit'

interface Props {
  /** The page that shows the whole section. */
  to: string
  onClick?: () => void
  title: string
  qaTag?: string
  /** The section is loading and leads nowhere yet. */
  placeholder?: boolean
}

/** The title of a compartment, which leads on to the page of its contents. */
export const SectionHeading = ({ to, onClick, title, qaTag, placeholder }: Props) => (
  <View paddingX={12}>
    <LabelLink to={to} onClick={onClick} disabled={placeholder}>
      <Heading
        variant="red"
        qaTag={qaTag}
        placeholder={placeholder}
        rightElement={
          <View flexDirection="row" flexAlignItems="center" flexJustifyContent="center">
            <Icon name="chevron-next" tintColor="primary" />
          </View>
        }
      >
        {title}
      </Heading>
    </LabelLink>
    <Separator />
  </View>
)
