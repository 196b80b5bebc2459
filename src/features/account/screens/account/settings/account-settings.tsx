/*
 * Draws the settings as a column of cards, with texts from the translations and press handlers
 * from useAccountSettings. The component holds no state and takes no decisions of its own: whether
 * the password card appears is settled in the hook as well. Deleting the account looks like the
 * other cards apart from its icon and label, but its handler asks for confirmation first.
 */
import { SettingsCard, View } from '@/components/design-system'

import { useAccountSettings } from './use-account-settings'

/** The settings, each with the way to change it. */
export function AccountSettings() {
  // The handlers stay together in `settings`. Its showManagePassword flag governs the first card
  // alone; the other four are drawn regardless.
  const { t, ...settings } = useAccountSettings()
  return (
    <View gap="lg" testID="settings-screen">
      {settings.showManagePassword ? (
        <SettingsCard
          title={t('Settings.managePassword')}
          description={t('Settings.keepYourAccountSecure')}
          accessbilityLabel={t('Settings.A11y.managePassword')}
          onEditPress={settings.managePassword}
        />
      ) : null}
      <SettingsCard
        title={t('Settings.contactPreferencesHeader')}
        description={t('Settings.manageContactPreferencesDescription')}
        accessbilityLabel={t('Settings.A11y.manageContactPreferences')}
        onEditPress={settings.openContactPreferences}
      />
      <SettingsCard
        title={t('Settings.updateTovenwickVipClubCardHeader')}
        description={t('Settings.updateTovenwickVipClubCardDescription')}
        accessbilityLabel={t('Settings.updateTovenwickVipClubCardHeader')}
        onEditPress={settings.editClubCard}
      />
      <SettingsCard
        title={t('Settings.manageVipCharity')}
        description={t('Settings.manageVipCharityDescription')}
        accessbilityLabel={t('Settings.manageVipCharity')}
        onEditPress={settings.editCharity}
      />
      <SettingsCard
        title={t('Settings.deleteAccount')}
        description={t('Settings.deleteAccountDescription')}
        accessbilityLabel={t('Settings.deleteAccount')}
        iconName="DeleteOutline"
        iconLabel="Delete"
        onEditPress={settings.deleteAccount}
      />
    </View>
  )
}
