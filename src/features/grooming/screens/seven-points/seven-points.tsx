import { useRef, useState } from 'react'
import { Pressable, ScrollView, type ScrollViewInstance } from 'react-native'

import { Button, colours, spacing, Text } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'
import { useGrooming } from '@/features/grooming/components/use-grooming'
import { WidePicture } from '@/features/grooming/components/wide-picture'

const points = ['Skin', 'Eyes', 'Ears', 'Teeth', 'Nose', 'Feet', 'Hygiene'] as const

/** Where the row of numbers scrolls to when a point is reached, so that the following ones can be seen. */
const offsets = new Map([
  [0, 0],
  [4, 200],
])

const green = colours.brand.base.value
const white = colours.neutral.white.value

/** The points, one at a time. */
export function SevenPoints() {
  const { t } = useGrooming()
  const counterRef = useRef<ScrollViewInstance>(null)
  const [current, setCurrent] = useState(0)
  const text = `Grooming.SevenPoints.Points.${points[current] ?? points[0]}`

  const show = (index: number) => {
    const x = offsets.get(index)
    if (x !== undefined) counterRef.current?.scrollTo({ x, animated: true })
    setCurrent(index)
  }

  return (
    <Band>
      <WidePicture file={`grooming-7points-point${current + 1}.png`} />
      <Heading variant="heading_3">{t('Grooming.SevenPoints.Points.title')}</Heading>
      <ScrollView
        ref={counterRef}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ gap: spacing.lg }}
      >
        {points.map((point, index) => {
          const isCurrent = index === current
          return (
            <Pressable
              key={point}
              role="button"
              aria-pressed={isCurrent}
              accessibilityLabel={`${index + 1}. ${t(`Grooming.SevenPoints.Points.${point}.title`)}`}
              onPress={() => show(index)}
              style={{
                width: 64,
                height: 64,
                borderRadius: 32,
                borderWidth: 2,
                borderColor: green,
                backgroundColor: isCurrent ? green : undefined,
                alignItems: 'center',
                justifyContent: 'center',
              }}
            >
              <Text type="brand" color={isCurrent ? white : green} style={{ fontSize: 30, lineHeight: 44 }}>
                {index + 1}
              </Text>
            </Pressable>
          )
        })}
      </ScrollView>
      <Heading>{t(`${text}.title`)}</Heading>
      <Text>{t(`${text}.content`)}</Text>
      <Button
        label={t('Grooming.SevenPoints.Points.buttonText')}
        variant="outlined"
        iconName="ArrowRightFill"
        iconOnRight
        fullWidth={false}
        style={{ alignSelf: 'flex-start' }}
        onPress={() => show((current + 1) % points.length)}
      />
    </Band>
  )
}
