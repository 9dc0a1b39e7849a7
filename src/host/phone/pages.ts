import {phone} from './phone';
import {element, openPage} from './screen';

/** The sign-in that the app has handed to the phone. */
export const TOKEN = 'phone-token';
export const keptToken = (): string => localStorage.getItem(TOKEN) ?? '';

/** The phone's own word to the school. */
export async function tellSchool<Answer>(path: string, body: object): Promise<Answer | undefined> {
  const headers = {'x-token': keptToken(), 'content-type': 'application/json'};
  const answer = await fetch(`${window.location.origin}${path}`, {method: 'POST', headers, body: JSON.stringify(body)});
  const {code, msg, result} = (await answer.json()) as {code: number; msg: string; result?: Answer};
  if (code !== 200) throw new Error(msg);
  return result;
}

function picture(path: string, size: number): SVGElement {
  const svg = document.createElementNS('http://www.w3.org/2000/svg', 'svg');
  svg.setAttribute('viewBox', '0 0 24 24');
  svg.setAttribute('width', String(size));
  svg.setAttribute('height', String(size));
  svg.innerHTML = `<path d="${path}" fill="currentColor"/>`;
  return svg;
}
const PLAY = 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20Zm-2 6 6.5 4L10 16Z';
const PHONE = 'M8 1h8a2 2 0 0 1 2 2v18a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2V3a2 2 0 0 1 2-2Zm0 4v13h8V5Zm3 14.5v1h2v-1Z';

/** A page of the web, under its own title where the phone can read it; the app hears when it closes. It knows the student by `token`. */
export async function openWeb(url: string, title = '', token = keptToken()) {
  document.cookie = `token=${token}; path=/`;
  const frame = element('iframe', '') as HTMLIFrameElement;
  frame.src = url;
  frame.title = title || '网页';
  frame.onload = () => {
    const name = frame.parentElement?.querySelector('h1');
    if (name && !title) name.textContent = frame.contentDocument?.title || 'Pelimor';
  };
  await openPage(title, frame);
  phone.emit('webViewGoBackEvent');
}

/** What only the school's phone app can show. */
export const openNote = (title: string, text: string) =>
  openPage(title, element('div', 'phone-note', picture(PHONE, 52), text));

/** Another app that takes the screen to send something; answers whether the person has sent it there. */
export async function openSending(title: string, text: string): Promise<boolean> {
  let isSent = false;
  const send = element('button', 'phone-send', '发送');
  send.onclick = () => {
    isSent = true;
    send.dispatchEvent(new Event('close', {bubbles: true}));
  };
  await openPage(title, element('div', 'phone-note', picture(PHONE, 52), text, send));
  return isSent;
}

/** Where the person can write; what was written stays until the page closes. */
function talk(greeting: Text | string): [HTMLElement, HTMLElement] {
  const lines = element('div', 'phone-talk', element('p', '', greeting));
  const input = element('input', '') as HTMLInputElement;
  input.placeholder = '说点什么';
  const form = element('form', 'phone-write', input, element('button', '', '发送'));
  form.onsubmit = (event) => {
    event.preventDefault();
    if (input.value.trim()) lines.append(element('p', 'own', input.value));
    input.value = '';
  };
  return [lines, form];
}

export const openTalk = (name: string, greeting: Text | string, ...above: HTMLElement[]) => openPage(name, ...above, ...talk(greeting));

/** A recorded lesson or a replay; a live room also has its talk. */
export const openLesson = (label: string, title = 'Pelimor 课堂', teacher = '', isLive = false, ...more: HTMLElement[]) =>
  openPage(
    label,
    element('div', 'phone-stage', picture(PLAY, 60), element('span', '', label)),
    element('div', 'phone-lesson', element('strong', '', title), element('p', '', teacher && `主讲 ${teacher}`)),
    ...more,
    ...(isLive ? talk('欢迎来到直播间，有问题可以随时提问。') : []),
  );
