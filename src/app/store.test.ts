import type { AuthResult } from '@/api/sign-in/auth-slice'

import { PERSISTED_STATE_VERSION, type StoredRecord } from './migrations'

const entries = new Map<string, string>()

const save = (record: StoredRecord) =>
  entries.set(
    'root',
    JSON.stringify(
      Object.fromEntries(Object.entries(record).map(([key, slice]) => [key, JSON.stringify(slice)])),
    ),
  )

const saved = () =>
  Object.fromEntries(
    Object.entries(JSON.parse(entries.get('root') ?? '{}') as Record<string, string>).map(([key, slice]) => [
      key,
      JSON.parse(slice) as Record<string, unknown>,
    ]),
  )

/** The app's store as it starts on what is saved. */
const start = () => {
  jest.resetModules()
  jest.doMock('@/platform/storage', () => ({
    createSecureStorage: () => ({
      getItem: async (key: string) => entries.get(key) ?? null,
      setItem: async (key: string, value: string) => void entries.set(key, value),
      removeItem: async (key: string) => void entries.delete(key),
    }),
  }))
  return {
    ...(require('./store') as typeof import('./store')),
    ...(require('./reducers') as typeof import('./reducers')),
    ...(require('@/api/sign-in/auth-slice') as typeof import('@/api/sign-in/auth-slice')),
    ...(require('@/features/customer/customer-slice') as typeof import('@/features/customer/customer-slice')),
    ...(require('@/features/customer/account-slice') as typeof import('@/features/customer/account-slice')),
    ...(require('@/store/global-slice') as typeof import('@/store/global-slice')),
    ...(require('@/telemetry/telemetry') as typeof import('@/telemetry/telemetry')),
  }
}

const restored = async (app = start()) => {
  while (!app.persistor.getState().bootstrapped) await new Promise((resolve) => setTimeout(resolve))
  return app
}

const barcode = { content: 'iVBOR' }
const version = (number: number) => ({ _persist: { version: number, rehydrated: true } })

beforeEach(() => entries.clear())

test('a first start has the initial state and saves it whole', async () => {
  const { store, persistor } = await restored()
  expect(store.getState().account.selectedComponent).toBe('account')
  await persistor.flush()
  expect(Object.keys(saved()).sort()).toEqual([
    '_persist',
    'account',
    'customer',
    'onboardingTutorial',
    'vouchers',
  ])
})

test.each<[string, StoredRecord, object]>([
  [
    'without a version',
    {
      customer: { customerId: '7', vipBarcode: barcode, customerWalletPass: 'old' },
      account: { selectedComponent: 'myVip' },
    },
    {
      customer: { customerId: '7', barcode, vipBarcode: barcode, customerWalletPass: null, isMember: true },
      account: { selectedComponent: 'settings' },
      onboardingTutorial: { onboardingTutorialHasBeenShown: false },
    },
  ],
  [
    'without its slices',
    { vouchers: { discountsAPIResponse: { discounts: [1] } } },
    { vouchers: { discountsAPIResponse: { discounts: [1] } } },
  ],
  [
    'of version 3',
    {
      ...version(3),
      customer: { customerWalletPass: 'pass' },
      onboardingTutorial: { onboardingTutorialHasBeenShown: true },
    },
    {
      customer: { customerWalletPass: 'pass' },
      onboardingTutorial: { onboardingTutorialHasBeenShown: false },
    },
  ],
  [
    'of version 4, with a field from elsewhere',
    {
      ...version(4),
      customer: { customerId: 'guest', customerEmail: 'a@b.uk', other: 1 },
      onboardingTutorial: { onboardingTutorialHasBeenShown: true },
    },
    {
      customer: { customerEmail: 'a@b.uk', other: 1, isMember: false },
      onboardingTutorial: { onboardingTutorialHasBeenShown: true },
    },
  ],
  [
    'of a later version',
    { ...version(9), account: { selectedComponent: 'orders' } },
    { account: { selectedComponent: 'orders' } },
  ],
])('restores a record %s', async (_, record, expected) => {
  save(record)
  const { store } = await restored()
  expect(store.getState()).toMatchObject(expected)
})

test('a damaged record is as good as none', async () => {
  entries.set('root', '{"customer":')
  const { store } = await restored()
  expect(store.getState().customer.customerId).toBeNull()
})

test('a slice that changed before the restore keeps its value', async () => {
  save({ ...version(4), customer: { customerId: 'old' }, account: { selectedComponent: 'orders' } })
  const app = start()
  app.store.dispatch(app.setCustomerId('new'))
  await restored(app)
  expect(app.store.getState()).toMatchObject({
    customer: { customerId: 'new' },
    account: { selectedComponent: 'orders' },
  })
})

test('an app that ended while a plan was saved is not saving it now', async () => {
  save({ ...version(4), account: { isPlanUpdateLoading: true, showPlanUpdateApiError: true } })
  const { store } = await restored()
  expect(store.getState().account).toMatchObject({
    isPlanUpdateLoading: false,
    showPlanUpdateApiError: false,
  })
})

test('two tabs keep what the other has saved', async () => {
  const first = await restored()
  await first.persistor.flush()
  const second = await restored()
  first.store.dispatch(first.setSelectedComponent('orders'))
  await first.persistor.flush()
  second.store.dispatch(second.setCustomerEmail('a@b.uk'))
  await second.persistor.flush()
  expect(saved()).toMatchObject({
    account: { selectedComponent: 'orders' },
    customer: { customerEmail: 'a@b.uk' },
  })
})

test('a tab saves no more once one of a later release has, until its customer signs out', async () => {
  const { store, persistor, ...app } = await restored()
  store.dispatch(app.setCustomerEmail('a@b.uk'))
  await persistor.flush()
  const later = { ...saved(), ...version(PERSISTED_STATE_VERSION + 1), account: { section: 'orders' } }
  save(later)
  store.dispatch(app.setSelectedComponent('details'))
  await persistor.flush()
  expect(saved()).toEqual(later)
  store.dispatch(app.logOut())
  await persistor.flush()
  expect(saved()).toMatchObject({
    ...version(PERSISTED_STATE_VERSION),
    account: { selectedComponent: 'account' },
    customer: { customerEmail: null },
  })
})

test('going to the background forgets the pet added last, and saves at once', async () => {
  const app = await restored()
  app.store.dispatch(app.setCustomerRecentlyAddedPetId('pet'))
  await app.persistor.flush()
  app.store.dispatch(app.setAppBackgrounded())
  await new Promise((resolve) => setTimeout(resolve))
  expect(saved().customer?.customerRecentlyAddedPet).toBeNull()
})

test('nothing of a customer outlives the sign-out', async () => {
  save({
    ...version(4),
    customer: { customerId: '7', customerEmail: 'a@b.uk', vipBarcode: barcode },
    account: {
      selectedComponent: 'orders',
      managePlanUpdatedItems: [{ productId: '1' }],
      isPlanUpdateLoading: true,
    },
    vouchers: { discountsAPIResponse: { discounts: [{ id: 1 }] } },
  })
  const app = await restored()
  app.store.dispatch(app.setAuthResult({ accessToken: 'token' } as AuthResult))
  const leave = jest.spyOn(app.appInsights, 'clearAuthenticatedUserContext')
  app.store.dispatch(app.logOut())
  expect(leave).toHaveBeenCalled()
  const clean = app.reducers(undefined, { type: 'start' })
  const { account, auth, customer, vouchers, api } = app.store.getState()
  expect({ account, auth, customer, vouchers, api }).toEqual({
    account: clean.account,
    auth: { ...clean.auth, departures: 1, timesForgotten: 1 },
    customer: clean.customer,
    vouchers: clean.vouchers,
    api: { ...clean.api, config: api.config },
  })
  await app.persistor.flush()
  expect(entries.get('root')).not.toMatch(/a@b|iVBOR/)
})
