import {phone} from './phone';

const toastPlaces: Record<string, string> = {top: 'top:15%', center: 'top:46%', bottom: 'bottom:12%'};

function element(tag: string, style: string, text = ''): HTMLElement {
  const made = document.createElement(tag);
  made.style.cssText = style;
  made.textContent = text;
  return made;
}

/** The phone's own toast: the newest replaces the last. */
export function drawToast(text: string, position = 'bottom', background = '#000c', colour = '#fff') {
  document.getElementById('phone-toast')?.remove();
  const toast = element(
    'div',
    `position:fixed;left:50%;transform:translateX(-50%);${toastPlaces[position] ?? toastPlaces.bottom};z-index:1000;
     max-width:80%;padding:10px 16px;border-radius:20px;font:14px sans-serif;background:${background};color:${colour}`,
    text,
  );
  toast.id = 'phone-toast';
  toast.setAttribute('role', 'status');
  document.body.append(toast);
  setTimeout(() => toast.remove(), 2500);
}

/** A page of the host above the app, with a title and a way back; its closing is reported. */
export function openPage(title: string, content: {url?: string; text?: string}, onClose?: () => void) {
  const page = element('section', 'position:fixed;inset:0;z-index:900;display:flex;flex-direction:column;background:#fff');
  page.setAttribute('aria-label', title);
  const bar = element('header', 'display:flex;align-items:center;height:48px;padding:0 12px;border-bottom:1px solid #eee');
  const close = element('button', 'border:0;background:none;font:16px sans-serif;padding:8px', '关闭');
  close.onclick = () => {
    page.remove();
    onClose?.();
    phone.emit('webViewGoBackEvent');
  };
  bar.append(close, element('strong', 'flex:1;text-align:center;font:600 16px sans-serif;padding-right:48px', title));
  page.append(bar);
  if (content.url) {
    const frame = element('iframe', 'flex:1;border:0') as HTMLIFrameElement;
    frame.src = content.url;
    frame.title = title;
    page.append(frame);
  } else {
    page.append(element('p', 'margin:auto;padding:24px;font:15px/1.6 sans-serif;color:#333', content.text));
  }
  document.body.append(page);
}
