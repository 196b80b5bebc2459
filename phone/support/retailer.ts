import type { AnswerPlan } from '../../sandbox/core/answers.mts'
import { phone } from './phone'

const control = async (method: string, path: string, data?: object) => {
  const answer = await phone.send(`${process.env.EXPO_PUBLIC_SERVER}/sandbox/${path}`, {
    method,
    ...(data && { body: JSON.stringify(data), headers: [['content-type', 'application/json']] }),
  })
  if (!answer.ok) throw new Error(`${method} /sandbox/${path}: ${answer.status} ${await answer.text()}`)
  return answer
}

/** The retailer as this journey meets it; sandbox/README.md explains each control. */
export const retailer = {
  /** Changes the next answer of a path: `retailer.answer({ path: '/api/v1/basket/*', status: 500 })`. */
  answer: (plan: AnswerPlan) => control('POST', 'answers', plan),
  answerAsUsual: () => control('DELETE', 'answers'),
  change: (name: string, patch: object) => control('PATCH', `state/${name}`, patch),
  expireTokens: () => control('POST', 'tokens/expire'),
  state: async <T>(name: string) => (await (await control('GET', `state/${name}`)).json()) as T,
  /** What the app has asked for so far, as "METHOD /path"; with a text, only what has it. */
  requests: async (containing = '') => {
    const received = (await (await control('GET', 'requests')).json()) as { method: string; path: string }[]
    return received.map(({ method, path }) => `${method} ${path}`).filter((line) => line.includes(containing))
  },
}
