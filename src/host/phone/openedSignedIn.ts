import {theme} from './theme';

/**
 * While you write, a page can open signed in and by night: `?student=1001&theme=dark`. No build does this, for an
 * address from elsewhere must not choose who is signed in.
 */
if (__DEV__ && typeof window !== 'undefined') {
  const query = new URLSearchParams(window.location.search);
  const student = query.get('student');
  if (student) {
    const stored = {isLoadWelcome: '1', Agreement: '1', 'X-TOKEN': `token-${student}`, uid: student, 'phone-opens-all': '1'};
    Object.entries(stored).forEach(([key, value]) => localStorage.setItem(key, value));
    theme.type = query.get('theme') === 'dark' ? '2' : '3';
  }
}
