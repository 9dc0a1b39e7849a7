import {listenToBackKey} from '../backKey.web';
import {phone} from './phone';
import {css} from './style';

/** One element of the phone's own pages. A text child is never read as HTML. */
export function element(tag: string, look: string, ...children: (Node | string)[]): HTMLElement {
  const made = document.createElement(tag);
  made.className = look;
  made.append(...children);
  return made;
}

/** The phone's screen takes its style with the first thing that it draws. */
function draw(drawn: HTMLElement) {
  if (!document.getElementById('phone-style')) {
    const style = element('style', '', css);
    style.id = 'phone-style';
    document.head.append(style);
  }
  document.body.append(drawn);
}

/** At the bottom it stays above the bars of a screen, however many lines it has. */
const toastPlaces: Record<string, Partial<CSSStyleDeclaration>> = {top: {top: '15%'}, center: {top: '46%'}, bottom: {bottom: '80px'}};

/** The phone's own toast: the newest replaces the last. */
export function drawToast(text: string, position = 'bottom') {
  document.querySelector('.phone-toast')?.remove();
  // Some texts are broken for one width of screen, in the middle of a word.
  const toast = element('div', 'phone-toast', text.replaceAll('\n', ''));
  Object.assign(toast.style, toastPlaces[position] ?? toastPlaces.bottom);
  toast.setAttribute('role', 'status');
  draw(toast);
  setTimeout(() => toast.remove(), 2500);
}

/** Asks the person at the phone; answers whether the second button was pressed. */
export function drawAlert(title: string, message: string, yes = '确定', no = '取消'): Promise<boolean> {
  return new Promise((resolve) => {
    const button = (label: string, answer: boolean) => {
      const made = element('button', '', label);
      made.onclick = () => {
        shade.remove();
        resolve(answer);
      };
      return made;
    };
    const box = element('div', 'phone-alert', element('h2', '', title), element('p', '', message), element('div', '', button(no, false), button(yes, true)));
    box.setAttribute('role', 'alertdialog');
    box.setAttribute('aria-label', title);
    const shade = element('div', 'phone-shade', box);
    draw(shade);
  });
}

/** A page of the host above the app. Its promise resolves when the person has left it, or "close" comes from its content. */
export function openPage(title: string, ...content: HTMLElement[]): Promise<void> {
  return new Promise((resolve) => {
    const close = element('button', '');
    close.innerHTML = '<svg width="10" height="18" fill="none" stroke="currentColor" stroke-width="2"><path d="M9 1 1 9l8 8"/></svg>';
    close.setAttribute('aria-label', '关闭');
    const bar = element('header', '', close, element('h1', '', title));
    bar.style.paddingTop = phone.platform === 'ios' ? '44px' : '24px';
    const page = element('section', 'phone-page', bar, ...content);
    page.setAttribute('aria-label', title);

    const leave = () => {
      forgetBackKey();
      page.remove();
      resolve();
      return true;
    };
    const forgetBackKey = listenToBackKey(leave);
    close.onclick = leave;
    page.addEventListener('close', leave);
    draw(page);
  });
}
