/** Any record that a former version of the app may have stored: no slice can be relied on. */
export type StoredRecord = Record<string, Record<string, unknown> | null | undefined>

export const PERSISTED_STATE_VERSION = 5

const withCustomer = (record: StoredRecord, change: Record<string, unknown>): StoredRecord => ({
  ...record,
  customer: { ...record.customer, ...change },
})

const copyOf = (value: unknown) => ({ ...(value as object | null | undefined) })

/** Each step takes the whole record of the version before it. */
export const migrations = {
  0: function migrateVersionZero(record: StoredRecord) {
    return withCustomer(record, { barcode: copyOf(record.customer?.vipBarcode) })
  },
  1: function migrateVersionOne(record: StoredRecord) {
    return withCustomer(record, { vipBarcode: copyOf(record.customer?.barcode) })
  },
  2: function migrateVersionTwo(record: StoredRecord) {
    if (record.account?.selectedComponent !== 'myVip') return record
    return { ...record, account: { ...record.account, selectedComponent: 'settings' } }
  },
  3: function migrateVersionThree(record: StoredRecord) {
    return withCustomer(record, { customerWalletPass: null })
  },
  4: function migrateVersionFour(record: StoredRecord) {
    return { ...record, onboardingTutorial: { onboardingTutorialHasBeenShown: false } }
  },
  5: function migrateVersionFive(record: StoredRecord) {
    const { customerId, customerEmail, vipBarcode } = record.customer ?? {}
    const hasCard = Boolean((vipBarcode as { content?: string } | null | undefined)?.content)
    // In doubt a member: the check at the start finds out, and a member's basket is not to be replaced by a guest's.
    return withCustomer(record, { isMember: Boolean(customerId) && (hasCard || !customerEmail) })
  },
}
