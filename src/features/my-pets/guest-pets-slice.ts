import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

import { logOut } from '@/api/sign-in/auth-slice'

type GuestPets = {
  /** Pets that a guest created for a health plan, to be matched with the customer's pets after sign-in. */
  temporaryPetIdArray: string[]
  temporaryGlobalPetId?: string
}

const initialState: GuestPets = { temporaryPetIdArray: [] }

/** Its fields stand in the store's `registration`. */
const guestPetsSlice = createSlice({
  name: 'guestPets',
  initialState,
  reducers: {
    setTemporaryGlobalPetId: (state, { payload }: PayloadAction<string | undefined>) => {
      state.temporaryGlobalPetId = payload
    },
    addToTemporaryPetIdArray: (state, { payload }: PayloadAction<string>) => {
      state.temporaryPetIdArray.push(payload)
    },
    removeFromTemporaryPetIdArray: (state, { payload }: PayloadAction<string>) => {
      state.temporaryPetIdArray = state.temporaryPetIdArray.filter((id) => id !== payload)
    },
  },
  extraReducers: (builder) => {
    // The next person at this phone has pets of their own.
    builder.addCase(logOut, (state) => {
      state.temporaryPetIdArray = []
      delete state.temporaryGlobalPetId
    })
  },
})

export const guestPetsReducer = guestPetsSlice.reducer
export const { setTemporaryGlobalPetId, addToTemporaryPetIdArray, removeFromTemporaryPetIdArray } =
  guestPetsSlice.actions
