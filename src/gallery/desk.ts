/** In a wide window a second phone stands beside the first: one by day, one by night. */
export function showBothThemes() {
  const day = document.querySelector('iframe')!;
  const night = day.cloneNode() as HTMLIFrameElement;
  night.src = `${day.src}&night`;
  day.style.marginRight = '56px';
  day.after(night);
}
