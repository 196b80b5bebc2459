type Phone = {
  prepare: (link?: string) => void
  endApp: () => void
  /** What the app has stored, by store and key. */
  disk: Map<string, Map<string, string>>
  /** Whether the launch screen still covers the app. */
  isLaunching: boolean
  /** Addresses that the app handed to the system. */
  opened: string[]
  /** The system's own dialog, as the app last had it shown. */
  alert?: { title: string; buttons: { text: string; onPress: () => void }[] }
  /** What the system was asked for: "location", "tracking", "review", to "scroll" a page, a "restart" of the app or to "leave" it. */
  asked: string[]
  openLink: (url: string) => void
  /** Leaves the app for another one, and comes back by the list of recent apps. */
  lookElsewhere: () => void
  /** Whether the system's settings let the app use the camera. */
  allowsCamera?: boolean
  /** The field that the keyboard is open for. */
  typingIn?: string | RegExp | undefined
  /** The gestures that the phone watches for. */
  gestures: Map<number, { enabled?: boolean; activeOffsetYStart?: number; activeOffsetYEnd?: number }>
  /** The page of the web that the app shows. */
  page: {
    address?: string
    /** What the app has put into the page's head. */
    head: object[]
    /** Follows a link in it. */
    follow: (url: string) => Promise<void>
    /** Follows one that asks for a window of its own. */
    openWindow: (url: string) => Promise<void>
    /** Takes the page's memory away, as phones do while another app is in front. */
    end: () => void
  }
  /** Addresses that can't be reached. */
  unreachable?: RegExp | undefined
  /** Addresses that never answer. Whoever gives up after half a minute or a minute then does so after two seconds. */
  silent?: RegExp | undefined
  /** The requests that were lost for either. */
  lost: string[]
  /** Addresses that the app asked for on servers of somebody else's. */
  strangers: string[]
  /** What the person does on the sign-in page: gives the address that the page leads back to. */
  browse: (url: string) => Promise<string>
  /** A request of the journey's own, in the same session as the app. */
  send: (url: string, request?: RequestInit) => Promise<Response>
}

/** What the system below the app does and remembers. */
export const { phone } = globalThis as unknown as { phone: Phone }
