import { Picker } from '@react-native-picker/picker'
import { Platform, Pressable, StyleSheet } from 'react-native'

import { View } from '../view/view'
import { usePickerSelect } from './hooks/use-picker-select'
import { chosenLabel, itemColour, itemKey } from './parts/items'
import { PickerTextInput } from './parts/picker-text-input'
import { WheelPanel } from './parts/wheel-panel'
import type { PickerSelectProps } from './types'

const ios = Platform.OS === 'ios'

/** A field that opens the platform's list picker. */
export function PickerSelect({
  testID = 'picker-select',
  touchableWrapperProps,
  style = {},
  Icon,
  isDarkTheme,
  ...settings
}: PickerSelectProps) {
  const { placeholder, value, disabled = false, onOpen } = settings
  const { allItems, selectedItem, showPicker, togglePicker, handleValueChange, pickerRef } =
    usePickerSelect(settings)

  const field = (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityValue={{ text: chosenLabel(allItems, value) ?? placeholder }}
      onPress={togglePicker}
      {...touchableWrapperProps}
    >
      <PickerTextInput
        value={chosenLabel(allItems, value)}
        placeholder={placeholder}
        disabled={disabled}
        Icon={Icon}
        style={{
          input: ios ? style.inputIOS : style.inputAndroid,
          container: ios ? style.inputIOSContainer : style.inputAndroidContainer,
          iconContainer: style.iconContainer,
        }}
      />
    </Pressable>
  )
  const list = (
    <Picker
      ref={pickerRef}
      testID={ios ? 'ios_picker' : 'android_picker_headless'}
      style={ios ? undefined : styles.headless}
      enabled={!disabled}
      selectedValue={selectedItem?.value}
      onValueChange={handleValueChange}
      onFocus={onOpen}
    >
      {allItems.map((item) => (
        <Picker.Item
          key={itemKey(item)}
          label={item.label}
          value={item.value}
          color={itemColour(item)}
          testID={item.testID}
        />
      ))}
    </Picker>
  )

  return (
    <View style={[styles.container, style.viewContainer]}>
      {field}
      {ios ? (
        <WheelPanel visible={showPicker} dark={isDarkTheme} onTopPress={togglePicker} onDone={togglePicker}>
          {list}
        </WheelPanel>
      ) : (
        list
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  container: { alignSelf: 'stretch' },
  // Lies over the whole field, so that a press opens the platform's list at once.
  headless: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    color: 'transparent',
    backgroundColor: 'transparent',
    opacity: 0,
  },
})
