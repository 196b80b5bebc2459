import type { FastifyRequest } from 'fastify'

import type { CustomerMessage } from '../../src/api/contract/communications.ts'
import { cdnOf } from '../content/cdn.mts'
import { notFound } from '../core/refusal.mts'
import { defineRouter } from '../core/router.mts'
import { defineState } from '../core/session.mts'
import { requireCustomer } from '../customers/customers.mts'

const welcome: CustomerMessage = {
  customerMessageId: 'welcome',
  messageType: 'Welcome',
  title: 'Welcome to the family',
  body: 'Your account is ready.',
  callToAction: '',
  callToActionDestination: '',
  theme: 'Primary',
  sortOrderIndex: 0,
}

const messages = defineState('messages', (): Record<string, CustomerMessage[]> => ({
  '5f0c7a52-3f43-4d0e-9c0a-1d5b8f6e2a01': [
    {
      customerMessageId: 'order-on-its-way',
      messageType: 'Orders',
      title: 'Your order is on its way',
      body: 'Moss’s puppy food should be with you tomorrow.',
      image: { url: 'images/dog-green.png' },
      callToAction: 'See orders',
      callToActionDestination: 'myaccount/orders',
      theme: 'Primary',
      sortOrderIndex: 1,
    },
    {
      customerMessageId: 'moss-weight',
      messageType: 'Profile',
      title: 'Puppies grow fast',
      body: 'Is Moss’s weight still right? Keep the profile up to date.',
      image: { url: 'images/health-plan/dog-scratching-illustration.png' },
      callToAction: 'See your pets',
      callToActionDestination: 'myaccount/pet-profiles',
      theme: 'Subscription',
      sortOrderIndex: 2,
    },
    {
      customerMessageId: 'club-news',
      messageType: 'Select',
      title: 'News from the club',
      body: 'There’s a new message for members.',
      image: { url: 'images/club-news.png' },
      callToAction: 'Read it',
      callToActionDestination: 'tovenwickclub/messaging',
      theme: 'Tertiary',
      sortOrderIndex: 3,
    },
  ],
  '5f0c7a52-3f43-4d0e-9c0a-1d5b8f6e2a02': [
    {
      customerMessageId: 'join-club',
      messageType: 'Join',
      title: 'Pickle could be earning treats',
      body: 'Choose a store and a charity to get started.',
      image: { url: 'images/join-the-club.png' },
      callToAction: 'Choose now',
      callToActionDestination: 'myaccount/settings/preferred-pet-care-centre/edit',
      theme: 'Secondary',
      sortOrderIndex: 1,
    },
  ],
}))

export default defineRouter((app) => {
  /** Who has no messages yet is new here. */
  const messagesOf = (request: FastifyRequest) =>
    (messages(request)[requireCustomer(request).globalCustomerId] ??= [{ ...welcome }])

  const remove = (request: FastifyRequest, id: string) => {
    const list = messagesOf(request)
    const index = list.findIndex(({ customerMessageId }) => customerMessageId === id)
    if (index < 0) throw notFound('The message')
    list.splice(index, 1)
  }

  app.get('/api/v1/communications/messages', (request) => ({
    messages: messagesOf(request).map(({ image, ...message }) => ({
      ...message,
      ...(image && { image: { url: new URL(image.url, cdnOf(request)).href } }),
    })),
  }))
  app.patch<{ Params: { id: string } }>('/api/v1/communications/messages/:id/dismiss', (request, reply) => {
    remove(request, request.params.id)
    return reply.code(204).send()
  })
  app.delete<{ Params: { id: string } }>('/api/v1/communications/messages/:id', (request, reply) => {
    remove(request, request.params.id)
    return reply.code(204).send()
  })
})
