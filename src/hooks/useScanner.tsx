import {useRef} from 'react';

import AuthorityHoc, {type AuthorityHandle} from '../components/Authority/AuthorityHoc';
import {navigate} from '../navigation';

const CAMERA = 1;

/** Opens the scanner once the camera may be used. `gate` stands beside what calls `scan`. */
export function useScanner() {
  const gate = useRef<AuthorityHandle>(null);
  return {
    scan: () => void gate.current?.authority(),
    gate: <AuthorityHoc ref={gate} type={CAMERA} handleArgee={() => navigate('ScanScreen')} />,
  };
}
