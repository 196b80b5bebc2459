import { Alert, AnimatedView, animationStyles } from '@/components/design-system'

/** Tells what went wrong where the customer has just pressed. */
export const ErrorAlert = ({ label }: { label: string | false | undefined }) =>
  label ? (
    <AnimatedView {...animationStyles.fromLeft}>
      <Alert theme="error" iconName="WarningFill" label={label} />
    </AnimatedView>
  ) : null
