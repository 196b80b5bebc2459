import { TextWithTooltips } from './text-with-tooltips'

const terms = { name: 'terms', title: 'full terms', value: 'The terms', onTooltipPress: () => undefined }

export default [
  {
    name: 'with and without info icons',
    element: (
      <>
        <TextWithTooltips
          text="Save 10% on your first order. Read the {terms} before you join today."
          tooltips={[terms]}
        />
        <TextWithTooltips
          variant="caption"
          text="Save 10% on your first order. Read the {terms} before you join today."
          tooltips={[terms]}
          imageUrl="icon"
        />
      </>
    ),
  },
]
