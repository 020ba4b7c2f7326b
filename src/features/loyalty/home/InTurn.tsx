import { Fragment, type ReactNode, useEffect, useState } from 'react';
import { afterFrame } from '../../../platform/afterFrame';
import { SectionPlace } from './FigurePlace';

type InTurnProps = {
  /** `isKnown`: what the section shows needn't be waited for. */
  sections: { name: string; isKnown: boolean; section: ReactNode }[];
};

/**
 * The sections come once the first picture stands: a tap on the tab shows the balance at once. One that is still on its
 * way holds the next ones back, since it would push them away under the finger.
 */
export function InTurn({ sections }: InTurnProps) {
  const [count, setCount] = useState(0);
  const isKnown = sections[count]?.isKnown;
  useEffect(() => {
    let isHere = true;
    if (isKnown) afterFrame().then(() => isHere && setCount(count + 1));
    return () => {
      isHere = false;
    };
  }, [count, isKnown]);
  return (
    <>
      {sections.slice(0, count).map(({ name, section }) => (
        <Fragment key={name}>{section}</Fragment>
      ))}
      {isKnown === false && <SectionPlace />}
    </>
  );
}
