import { Text } from '../text/text'
import { Alert } from './alert'
import { AlertWithButton } from './alert-with-button'

export default [
  {
    name: 'success',
    element: <Alert theme="success" iconName="TickCircleFill" label="Your address is saved." />,
  },
  {
    name: 'error',
    element: <Alert theme="error" iconName="WarningFill" label="We couldn't take this payment." />,
  },
  {
    name: 'warning',
    element: <Alert theme="warning" iconName="InfoOutline" label="Order by 8pm for delivery tomorrow." />,
  },
  {
    name: 'subscription',
    element: <Alert theme="subscription" iconName="TidewellFill" label="Your next delivery is on Friday." />,
  },
  {
    name: 'health plan, formatted text',
    element: (
      <Alert theme="healthPlan" iconName="HealthPlanOutline">
        <Text variant="caption" style={{ marginLeft: 16 }}>
          Flea and worm treatment{' '}
          <Text variant="caption" bold>
            included
          </Text>
        </Text>
      </Alert>
    ),
  },
  {
    name: 'with a button',
    element: (
      <AlertWithButton
        theme="error"
        iconName="WarningFill"
        label="Two items in your basket are out of stock, so you can't check out yet."
        buttonLabel="Show me"
      />
    ),
  },
]
