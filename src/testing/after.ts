import '@testing-library/jest-dom';
import {configure} from '@testing-library/react';

import {phone} from '../host/phone';

// With an empty cache the first lazy screen takes long, on a busy machine very long.
configure({asyncUtilTimeout: 20000});

beforeEach(() => {
  phone.reset();
  localStorage.clear();
  // The phone shows the last test's toast for a while.
  document.querySelector('.phone-toast')?.remove();
});
