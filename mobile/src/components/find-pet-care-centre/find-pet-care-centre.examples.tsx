import { FindPetCareCentre } from './find-pet-care-centre'

export default [
  {
    name: 'invitation',
    element: (
      <FindPetCareCentre
        heading="Find your nearest pet care centre"
        subtext="Vets, grooming and everything else under one roof"
        buttonLabel="Find a centre"
      />
    ),
  },
]
