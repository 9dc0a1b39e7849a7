const KEY = 'phone-theme';

/** The phone's theme: 1 follows the system, 2 dark, 3 light. It outlasts a reload, as on a phone. */
export const theme = {
  get type(): string {
    return localStorage.getItem(KEY) ?? '1';
  },
  set type(type: string) {
    localStorage.setItem(KEY, type);
    theme.apply();
  },
  get isDark(): boolean {
    const follows = window.matchMedia('(prefers-color-scheme: dark)').matches;
    return theme.type === '1' ? follows : theme.type === '2';
  },
  /** The host's own pages, and an empty page before the app has drawn itself, take their colours from this. */
  apply() {
    document.documentElement.style.colorScheme = {2: 'dark', 3: 'light'}[theme.type] ?? 'light dark';
  },
};
