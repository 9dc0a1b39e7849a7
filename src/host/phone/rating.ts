import {element} from './screen';

/** The stars for the teacher of a live; the school hears of them at once. */
export function rating(mediaId: number | string | undefined): HTMLElement {
  const box = element('div', 'phone-rating', '给老师打分');
  box.append(
    ...[1, 2, 3, 4, 5].map((star) => {
      const button = element('button', '', '★');
      button.setAttribute('aria-label', `${star}星`);
      button.onclick = () => {
        const headers = {'x-token': localStorage.getItem('phone-token') ?? '', 'content-type': 'application/json'};
        const thanks = () => box.replaceChildren('感谢您的评价');
        fetch(`${window.location.origin}/live/client/evaluate`, {method: 'POST', headers, body: JSON.stringify({mediaId, star})}).then(thanks, () => undefined);
      };
      return button;
    }),
  );
  return box;
}
