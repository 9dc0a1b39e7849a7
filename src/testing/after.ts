import '@testing-library/jest-dom';
import {configure} from '@testing-library/react';

import {phone} from '../host/phone';

// With an empty cache the first lazy screen takes longer than the usual second.
configure({asyncUtilTimeout: 10000});

beforeEach(() => {
  phone.reset();
  localStorage.clear();
});
