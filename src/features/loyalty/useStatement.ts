import type { LoyaltyDetails } from '../../core/customerProfile';
import { useReading } from '../../shell/useReading';
import { loadStatement } from './perklineDetails';
import { type Figures, figuresOf } from './statement';

export type Member = {
  statement?: LoyaltyDetails;
  /** Zeros for whoever has no statement; missing while nobody knows. */
  figures?: Figures;
  /** Why there is no statement; "waiting" while the first reading goes on. */
  absence?: 'waiting' | 'guest' | 'none' | 'failed';
  retry: () => void;
};

/** The member's statement for a screen, read again at each visit. */
export function useStatement(): Member {
  const { value, isReading, retry } = useReading('Perkline statement', async () => {
    const answer = await loadStatement();
    return answer === 'failed' ? undefined : answer;
  });
  if (!value) return { absence: isReading ? 'waiting' : 'failed', retry };
  if (typeof value === 'string') return { figures: figuresOf(), absence: value, retry };
  return { statement: value, figures: figuresOf(value), retry };
}
