import {expect, test as base, type Page} from '@playwright/test';

import {openSchool, type OpenSchool} from '../school/open.ts';

interface Start {
  /** "android" unless the journey needs an iPhone. */
  platform?: 'android' | 'ios';
  /** The uid of a student who signed in earlier. */
  student?: string;
  /** The deep link that starts the app. */
  link?: string;
  /** The phone offers the sign-in by one key. */
  hasOneKey?: boolean;
  /** The very first run, with the guide. */
  isFirstRun?: boolean;
  /** Links open even what only the app itself may open. */
  opensEveryScreen?: boolean;
  /** Another phone: the page of a browser context of its own. */
  phone?: Page;
}

interface Fixtures {
  /** Change its `state` before the app opens, or while it runs. */
  school: OpenSchool;
  /** Opens the app on the stand-in phone. */
  openApp: (start?: Start) => Promise<Page>;
}

/** The deep link that opens a screen with its params. */
export const pageLink = (screen: string, params: object = {}): string =>
  `pelimor://h5/openPage?params=${encodeURI(JSON.stringify({action: screen, ...params}))}`;

/** A journey has a school of its own. It fails when the app breaks anywhere on the way, or asks what the school cannot answer. */
export const test = base.extend<Fixtures>({
  context: async ({context}, use) => {
    const errors: (string | undefined)[] = [];
    context.on('weberror', (event) => errors.push(event.error().stack));
    await use(context);
    expect(errors, 'errors in the page').toEqual([]);
  },
  // eslint-disable-next-line no-empty-pattern -- the runner asks for the pattern
  school: async ({}, use) => {
    const school = await openSchool();
    await use(school);
    await school.close();
    expect(school.unknown, 'requests that the school has no answer for').toEqual([]);
  },
  openApp: async ({page: ownPhone, school}, use) => {
    await use(async ({phone: page = ownPhone, platform = 'android', student, link, hasOneKey = false, isFirstRun = false, opensEveryScreen = false} = {}) => {
      const stored: Record<string, string> = isFirstRun ? {} : {isLoadWelcome: '1', Agreement: '1'};
      if (opensEveryScreen) stored['phone-opens-all'] = '1';
      if (student) {
        stored['X-TOKEN'] = `token-${student}`;
        school.state.tokens[`token-${student}`] = student;
      }
      await page.addInitScript((values) => {
        // A frame that goes at once has no storage any more.
        if (window !== top || sessionStorage.getItem('prepared')) return;
        sessionStorage.setItem('prepared', '1');
        Object.entries(values).forEach(([key, value]) => localStorage.setItem(key, value));
      }, stored);
      const query = new URLSearchParams({platform, ...(link && {link}), ...(hasOneKey && {onekey: '1'})});
      await page.goto(`${school.address}/?${query.toString()}`);
      return page;
    });
  },
});

export {expect};
