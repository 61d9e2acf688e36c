/*
 * Presents one feature of the rating as a centred column: an icon inside two concentric circles, a
 * title and a serif paragraph. Both circles get their props from one helper, so they differ only
 * in their edge.
 */
import { Icon } from '../../core/primitives/Icon'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { colors } from '../../core/theme/colors'
import { withAlpha } from '../../core/utils/withAlpha'
import { MinistryReportParagraph } from './MinistryReportParagraph'
import type { IconReference } from './methodologyTexts'
import type { TextRun } from './textRuns'

interface Props {
  title: string
  content: TextRun[]
  icon: IconReference
  isDesktop?: boolean
}

export function MinistryReportKeyFeatureCard({ title, content, icon, isDesktop }: Props) {
  return (
    <View width="100%" flexAlignItems="center">
      <View {...getCircleProps(44)}>
        <View {...getCircleProps(28)}>
          <Icon name={icon.name} size="small" tintColor={icon.tintColor} />
        </View>
      </View>
      <View marginTop={12} marginBottom={8}>
        <Text size={isDesktop ? 'extra-large' : 'small'} fontWeight="bold" textAlign="center">
          {title}
        </Text>
      </View>
      <MinistryReportParagraph
        content={content}
        size={isDesktop ? 'regular' : 'small'}
        color="gray70"
        family="serif"
        textAlign="center"
      />
    </View>
  )
}

/**
 * Both circles use the same translucent red, so the inner one looks stronger where they overlap: 1
 * - 0.8 × 0.8 = 0.36 of the colour instead of 0.2. The "as const" keeps 'center' a literal type,
 * which the alignment props need.
 */
const getCircleProps = (edge: number) =>
  ({
    width: edge,
    height: edge,
    borderRadius: edge / 2,
    flexAlignItems: 'center',
    flexJustifyContent: 'center',
    style: { backgroundColor: withAlpha(colors.redLightest, 0.2) ?? undefined },
  }) as const
