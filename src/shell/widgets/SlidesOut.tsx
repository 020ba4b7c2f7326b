import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';

/** How long what was closed takes to get out of sight. */
export const leavingTime = 200;

export const LeavingContext = createContext(false);

/** True in what has been closed and only has to get out of sight: it takes no touch, key or Back any more. */
export const useIsLeaving = () => useContext(LeavingContext);

/** Lets what its parent no longer draws go the way it came: `<SlidesOut>{isOpen && <PickerSheet />}</SlidesOut>`. */
export function SlidesOut({ children }: { children: ReactNode }) {
  const isInLeaving = useIsLeaving();
  const isOpen = !!children;
  const [last, setLast] = useState({ children, isOpen, opening: 0 });

  if (isOpen ? children !== last.children || !last.isOpen : last.isOpen) {
    setLast({
      children: isOpen ? children : last.children,
      isOpen,
      opening: last.opening + (isOpen && !last.isOpen ? 1 : 0), // opened again, it begins anew
    });
  }

  useEffect(() => {
    if (isOpen) return;
    const timer = setTimeout(() => setLast((before) => ({ ...before, children: null })), leavingTime);
    return () => clearTimeout(timer);
  }, [isOpen]);

  return (
    <LeavingContext.Provider key={last.opening} value={isInLeaving || !isOpen}>
      {last.children}
    </LeavingContext.Provider>
  );
}
