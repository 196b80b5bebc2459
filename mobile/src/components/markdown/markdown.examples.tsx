import { Markdown } from './markdown'

const content = `# Brushing your dog
Brush **every day**, *gently*, and [ask us](/support) when in doubt.
## What you need
- A soft brush
- Treats
> A calm dog is a happy dog.

| Coat | Brush |
|---|---|
| Long | Pin |

\`\`\`
Sit. Stay.
\`\`\``

export default [{ name: 'all elements', element: <Markdown content={content} /> }]
