import type { Ref } from 'react';

export interface PageViewHandle {
  /** URL of the current or loading page, as reported by the view. */
  getAddress(): string;
  canGoBack(): boolean;
  goBack(): void;
  /** Runs a script in the page that shows. */
  runScript(script: string): void;
}

export interface PageViewProps {
  ref?: Ref<PageViewHandle>;
  address: string;
  userAgent: string;
  /** Runs in every page before its own content. */
  script: string;
  /** Without a title where the view can't know it. */
  onProgress: (progress: { title?: string; percent: number }) => void;
  /** A text that the page at the given address posted to the app. */
  onMessage: (text: string, pageAddress: string) => void;
  /** The page leads to a link of the app; the page itself stays. */
  onAppLink: (link: string) => void;
  /** The page could not be loaded. */
  onFail: () => void;
}

export const APP_SCHEME = 'vor://';
