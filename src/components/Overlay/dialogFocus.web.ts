export const dialogFocus = {
  /** Remembers what had the focus before a dialog opens; the result gives it back, unless somebody else has it by then. */
  leavePage() {
    const before = document.activeElement as HTMLElement | null;
    return () => void setTimeout(() => document.activeElement === document.body && before?.focus({preventScroll: true}));
  },
  enter(dialog: unknown) {
    const element = dialog as HTMLElement;
    if (!element.contains(document.activeElement)) element.focus({preventScroll: true});
  },
};
