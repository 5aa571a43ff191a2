let replies = new Map<string, string>();

/** Comment texts that a login interrupted by unmounting the screens, by the place of their reply bar. */
export const getInterruptedReplies = () => replies;

/** Replaces the map: the former account's screens may unmount later, and then write to the old one. */
export function dropInterruptedReplies(): void {
  replies = new Map();
}
