import { PromptCard } from './prompt-card'

const words = { headerText: 'New puppy?', descriptionText: 'Join the puppy club for six free gifts.' }
const join = { label: 'Join', size: 'small', fullWidth: false } as const

export default [
  {
    name: 'gradient',
    element: <PromptCard {...words} bgColor={['#E3F5E1', '#FFF6C9']} primaryButtonOptions={join} />,
  },
  {
    name: 'two buttons',
    element: (
      <PromptCard
        {...words}
        bgColor="#002828"
        textColor="#FFFFFF"
        primaryButtonOptions={join}
        secondaryButtonOptions={{ ...join, label: 'Later', variant: 'outlined', theme: 'white' }}
      />
    ),
  },
]
