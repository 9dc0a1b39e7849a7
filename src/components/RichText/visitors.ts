import {defaultHTMLElementModels, isDomText, type DomVisitorCallbacks, type Element} from '@native-html/render';

/** Word processors write the ink into every text; at night it would be black on black. */
const blackInk = /(^|;)\s*color\s*:\s*(black|windowtext|#(000|111|222|333){1,2}|rgba?\((\s*[0-5]?\d\s*,?){3}[^)]*\))\s*(?=;|$)/gi;

const plain = '0123456789+-=()';
const small: Record<string, string> = {sup: '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻⁼⁽⁾', sub: '₀₁₂₃₄₅₆₇₈₉₊₋₌₍₎'};

/** Phones set no part of a line higher or lower: 10 to the power of 2 would read 102. Figures have signs of their own. */
function raiseFigures(element: Element) {
  const signs = small[element.name];
  const text = element.children[0];
  if (!signs || !text || !isDomText(text) || ![...text.data].every((sign) => plain.includes(sign))) return;
  text.data = text.data.replace(/./g, (sign) => signs[plain.indexOf(sign)] ?? '');
  element.name = 'span';
}

/** Makes what editors and word processors leave behind into what the app can draw; unknown tags would vanish with their text. */
export const visitors: DomVisitorCallbacks = {
  onElement(element) {
    const {name, attribs} = element;
    const own = [
      attribs.style?.replace(blackInk, ''),
      name === 'font' && attribs.color && `color:${attribs.color}`,
      name === 'center' && 'text-align:center',
      /^h\d$/.test(name) && 'font-weight:bold',
    ];
    attribs.style = own.filter(Boolean).join(';');
    raiseFigures(element);
    if (/^(h\d|center)$/.test(name)) element.name = 'p';
    else if (!(name in defaultHTMLElementModels)) element.name = 'span';
  },
};
