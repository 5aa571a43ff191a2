// A browser needs none of Android's permissions. It simulates the same flow, so that it can be tested.

const granted = new Set<string>();

export const hasPermission = async (permission: string) => granted.has(permission);

export async function askPermission(permission: string): Promise<'granted' | 'denied'> {
  granted.add(permission);
  return 'granted';
}

export const explainPermission = async (title: string, message: string) =>
  window.confirm(`${title}\n${message}`);
