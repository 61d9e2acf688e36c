/*
 * Shows one way of reaching the newsroom as a tinted card: a round icon, a title, an optional
 * explanation and the contact details themselves. The props have the shape of the entries in
 * contactTexts, and isDesktop only enlarges sizes and side padding.
 */
import { Icon } from '../../core/primitives/Icon'
import { Space } from '../../core/primitives/Space'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { colors } from '../../core/theme/colors'
import { withAlpha } from '../../core/utils/withAlpha'
import { MinistryReportParagraph } from './MinistryReportParagraph'
import type { IconReference } from './methodologyTexts'
import type { TextRun } from './textRuns'

interface Props {
  title: string
  subtitle?: TextRun[]
  content: TextRun[]
  icon: IconReference
  isDesktop?: boolean
}

/**
 * withAlpha can return null, which a style doesn't accept, hence the ?? undefined: the card then
 * simply gets no background colour from here.
 */
export function MinistryReportContactUsCard(props: Props) {
  const { title, subtitle, content, icon, isDesktop } = props
  const size = isDesktop ? 'extra-large' : 'regular'
  // Half of this serves as the radius, which makes the icon's background a circle: 60 gives 30,
  // and 40 gives 20.
  const edge = isDesktop ? 60 : 40
  return (
    <View
      width="100%"
      borderRadius={20}
      paddingY={32}
      paddingX={isDesktop ? 32 : 24}
      style={{ backgroundColor: withAlpha(colors.redLightest, 0.2) ?? undefined }}
    >
      <Space direction="vertical" size={16}>
        <View
          width={edge}
          height={edge}
          borderRadius={edge / 2}
          backgroundColor="redDark"
          flexAlignItems="center"
          flexJustifyContent="center"
        >
          <Icon
            name={icon.name}
            tintColor={icon.tintColor}
            size={isDesktop ? 'large' : 'm-small'}
          />
        </View>
        <Text size={isDesktop ? 'display-small' : 'large'} fontWeight="bold" color="black">
          {title}
        </Text>
        {subtitle && <MinistryReportParagraph content={subtitle} size={size} color="black" />}
        <MinistryReportParagraph content={content} size={size} color="redDark" />
      </Space>
    </View>
  )
}
