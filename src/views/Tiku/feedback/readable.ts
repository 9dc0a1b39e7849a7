/** A question's text as a field shows it: older ones carry their signs as "%u5B58" or "%20". */
export const readable = (text = ''): string =>
  text
    .replace(/%u([\da-f]{4})|%([\da-f]{2})/gi, (_, wide?: string, narrow?: string) => String.fromCharCode(parseInt(wide ?? narrow ?? '', 16)))
    .replace('&emsp;', '  ');
