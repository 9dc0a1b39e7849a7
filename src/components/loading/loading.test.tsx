import {render, screen} from '@testing-library/react';

import {appModel} from '../../models/app';
import {buildStore} from '../../models/storeBuilder';
import {useSchool} from '../../testing/school';
import Loading from './index';

test.each([
  ['the whole screen, and lets it show through', {isVisible: true}, {top: '0px', paddingBottom: '0px'}, false],
  ['what lies below the top bar', {isVisible: true, height: 100, offset: 60}, {top: '100px', paddingBottom: '60px'}, true],
])('the overlay covers %s', (_, props, place, isOpaque) => {
  useSchool();
  const Page = buildStore({models: [appModel]}).start(<Loading {...props} />);
  render(<Page />);
  const layer = screen.getByRole('progressbar');
  expect(layer).toHaveStyle(place);
  expect(getComputedStyle(layer).backgroundColor === 'rgb(255, 255, 255)').toBe(isOpaque);
});
