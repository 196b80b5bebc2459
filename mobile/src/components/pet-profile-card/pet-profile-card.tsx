import { useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { Avatar } from '../avatar/avatar'
import { Expandable } from '../expandable/expandable'
import { ExpandableContent } from '../expandable/expandable-content'
import { ExpandableHeader } from '../expandable/expandable-header'
import { Icon } from '../icon/icon'
import { RadioButton } from '../radio-button/radio-button'
import { Text } from '../text/text'
import { View } from '../view/view'
import { Cat, Dog } from './parts/pet-drawing'

export type PetProfileCardProps = {
  name: string
  /** Chooses the drawing that stands in for a photo. */
  petType: 'Cat' | 'Dog'
  imageUri?: string | undefined
  /** "Active", or anything else for no plan. */
  planStatus?: string | undefined
  allowExpansion?: boolean | undefined
  initialExpanded?: boolean | undefined
  /** Lets the pet be chosen. */
  radioButtonProps?: { petId: string; selected: boolean; onRadioPress: (petId: string) => void } | undefined
  /** Shown while the card is expanded. */
  children?: ReactNode
  testID?: string
}

export function PetProfileCard({
  name,
  petType,
  imageUri,
  planStatus,
  allowExpansion = true,
  initialExpanded = false,
  radioButtonProps: radio,
  children,
  testID = 'pet-profile-card-container',
}: PetProfileCardProps) {
  const [expanded, setExpanded] = useState(initialExpanded)
  const Drawing = petType === 'Cat' ? Cat : Dog
  const summary = (
    <View row centerV style={styles.summary}>
      <Avatar size={48} imageURI={imageUri} backgroundColor={colours.flavours.beige.value}>
        <Drawing width={32} height={32} pointerEvents="none" />
      </Avatar>
      <View flexS>
        <Text variant="subheading" bold>
          {name}
        </Text>
        <PlanLine active={planStatus === 'Active'} />
      </View>
    </View>
  )
  return (
    <Expandable
      expanded={expanded}
      borderRadius={8}
      borderWidth={1}
      borderColor={radio?.selected ? colours.brand.base.value : colours.neutral.smoke.value}
      testID={testID}
    >
      <View row centerV paddingHorizontal={16} paddingVertical={12}>
        {radio ? (
          <View marginRight={16}>
            <RadioButton
              hideLabel
              value={radio.petId}
              accessibilityLabel={name}
              selected={radio.selected}
              onChange={radio.onRadioPress}
            />
          </View>
        ) : null}
        <View flex>
          {allowExpansion ? (
            <ExpandableHeader onPress={() => setExpanded(!expanded)}>
              <View row wrap centerV justifyContent="space-between" columnGap="md" rowGap="sm">
                {/* With large text the control beside it moves to a line of its own. */}
                <View flexG flexS flexBasis={140}>
                  {summary}
                </View>
                <View row centerV gap="md" style={{ marginLeft: 'auto' }}>
                  <Text>{expanded ? 'Hide' : 'Show'}</Text>
                  <Icon name={expanded ? 'ChevronUpOutline' : 'ChevronDownOutline'} width={16} height={16} />
                </View>
              </View>
            </ExpandableHeader>
          ) : (
            summary
          )}
        </View>
      </View>
      <ExpandableContent>{children}</ExpandableContent>
    </Expandable>
  )
}

const PlanLine = ({ active }: { active: boolean }) => (
  <View row centerV gap="sm">
    <View
      width={7}
      height={7}
      borderRadius={3.5}
      bgColor={active ? colours.brand.base.value : colours.error.base.value}
    />
    <Text>{active ? 'Active plan' : 'No plan'}</Text>
  </View>
)

const styles = StyleSheet.create({ summary: { gap: spacing.xl, flexShrink: 1 } })
