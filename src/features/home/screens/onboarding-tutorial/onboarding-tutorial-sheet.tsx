import { useRef } from 'react'
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, type HostInstance } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import {
  Button,
  Carousel,
  colours,
  columnWidths,
  TextButton,
  useSetFocus,
  View,
} from '@/components/design-system'

import { ModalContent } from './modal-content'
import { onboardingTutorialSheetId, useOnboardingTutorial } from './use-onboarding-tutorial'

const widestSheet = columnWidths.form

/** Shows a newcomer around. */
export function OnBoardingTutorialSheet() {
  const window = useWindowDimensions()
  const content = useRef<HostInstance>(null)
  useSetFocus(content)
  const { title, steps, stepIndex, isLastStep, carouselRef, navigateToStep, ...tutorial } =
    useOnboardingTutorial()
  return (
    <BottomSheet id={onboardingTutorialSheetId} snapPoint={95} header={{ title, fontWeight: 'bold' }}>
      <ScrollView>
        <View ref={content} testID="onboarding-tutorial">
          <Carousel
            ref={carouselRef}
            data={steps}
            width={Math.min(window.width, widestSheet)}
            style={{ minHeight: 490 }}
            enabled={false}
            onSnapToItem={(index) => navigateToStep(index)}
            renderItem={({ item: { heading, content: text, videoSource } }) => (
              <ModalContent heading={heading} content={text} videoSource={videoSource} />
            )}
          />
          <View row justifyContent="center">
            {steps.map(({ navigateToLabel }, index) => (
              <Pressable
                key={navigateToLabel}
                role="button"
                aria-label={navigateToLabel}
                aria-current={index === stepIndex ? 'step' : undefined}
                onPress={() => navigateToStep(index, true)}
                testID="navigation-to-step-button"
                style={styles.target}
              >
                <View style={[styles.dot, index === stepIndex && styles.current]} />
              </Pressable>
            ))}
          </View>
          <View paddingHorizontal="xxl" paddingVertical="md" gap="lg">
            <Button
              variant={isLastStep ? 'filled' : 'outlined'}
              label={tutorial.nextButtonLabel}
              onPress={tutorial.handleNextPress}
              testID="next-button"
              style={isLastStep && { marginBottom: 56 }}
            />
            {tutorial.skipButtonText ? (
              <TextButton
                label={tutorial.skipButtonText}
                onPress={tutorial.handleSkipPress}
                testID="skip-button"
                style={styles.skip}
              />
            ) : null}
          </View>
        </View>
      </ScrollView>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  /** The dots are small; what a finger hits isn't. */
  target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: colours.neutral.smoke.value },
  current: { backgroundColor: colours.brand.dark.value },
  skip: { minHeight: 40 },
})
