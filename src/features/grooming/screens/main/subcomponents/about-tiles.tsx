import { colours, Image, MessageTile, View } from '@/components/design-system'
import { Band } from '@/components/info-page/info-page'
import { useGrooming } from '@/features/grooming/components/use-grooming'

/** The ways to what the salons say of themselves. */
export function AboutTiles() {
  const { t, aboutSections, logoImage } = useGrooming()
  return (
    <Band gap={16}>
      {aboutSections.map(({ title, subHeading, imageUri, onPress, theme, showLogo }) => (
        <View key={title}>
          <MessageTile
            title={title}
            subTitle={subHeading}
            buttonText={t('Grooming.AboutLinks.buttonText')}
            onPress={onPress}
            variant="large image"
            theme={theme}
            imageUrl={imageUri ?? undefined}
            hideClose
            isFullWidth
          />
          {showLogo ? (
            <View
              absolute
              center
              top={0}
              right={0}
              bottom={0}
              width="40%"
              bgColor={colours.brand.dark.value}
              pointerEvents="none"
              style={{
                borderTopLeftRadius: 200,
                borderBottomLeftRadius: 200,
                borderTopRightRadius: 8,
                borderBottomRightRadius: 8,
              }}
            >
              <Image source={{ uri: logoImage }} contentFit="contain" style={{ width: 96, height: 64 }} />
            </View>
          ) : null}
        </View>
      ))}
    </Band>
  )
}
