import {useEffect, useState, type ComponentType, type ReactNode} from 'react';

import {harmless} from '../utils/harmless';

/**
 * Part of a page that is there from the start, but whose code need not be: `meanwhile` stands in its place until that
 * has loaded. Where it could not be loaded, the next one to show tries again; `lazy` would fail for good.
 */
export function late<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;
  return function Late({meanwhile, ...props}: Props & {meanwhile?: ReactNode}) {
    const [Part, setPart] = useState(() => loaded);
    useEffect(() => {
      if (Part) return;
      const keep = (found: ComponentType<Props>) => {
        loaded = found;
        setPart(() => found);
      };
      load().then(keep, harmless);
    }, [Part]);
    return Part ? <Part {...(props as unknown as Props)} /> : meanwhile;
  };
}
