/*
 * Reads a partner's content page through useReading and gives its blocks, a message and a retry.
 * Apart from that, an effect loads the deals once after mounting. Both report through the same
 * message state, so a later failure replaces an earlier one.
 */
import { useEffect, useState } from 'react';
import { errorConstants } from '../../../core/errorConstants';
import { apiConstants } from '../../../core/apiConstants';
import { withoutNulls, withTexts } from '../../../core/onlyShown';
import { recordsIn } from '../../../core/records';
import type { ServiceAnswer } from '../../../core/serviceAnswer';
import { getService } from '../../../core/services';
import { TrackError } from '../../../platform/trackError';
import { useReading } from '../../../shell/useReading';
import type { CmsComponentRecord } from '../../content/contentPage';
import { loadDeals } from '../../loyalty/promotions';

type PartnerAnswer = {
  /** The page's path. */
  code?: string;
  components?: CmsComponentRecord[];
  errors?: { message?: string }[];
};

const messageOf = (answer: ServiceAnswer<PartnerAnswer>) =>
  answer.fetch_status === 'Fail'
    ? answer.fetch_message
    : recordsIn(answer.errors)[0]?.message || errorConstants.DataAccessing;

/** The blocks of a partner's page. The member's deals are made ready along the way. */
export function usePartner(linkUrl: string) {
  const [message, setMessage] = useState('');

  const { value, isReading, retry } = useReading(linkUrl, async () => {
    const answer: ServiceAnswer<PartnerAnswer> = withTexts(
      withoutNulls(await getService.serviceCall<PartnerAnswer>(apiConstants.ApiBase + linkUrl, {}, true)),
    );
    const isPage = answer.fetch_status !== 'Fail' && Array.isArray(answer.components);
    // '/cms/page/perkline/partner/umoya-gym' splits into '' and 'perkline/partner/umoya-gym', and
    // the answer's code must equal the second part. A mismatch sets a message, yet the blocks are
    // still returned.
    if (!isPage || answer.code !== linkUrl.split('/cms/page/')[1]) setMessage(messageOf(answer));
    return isPage ? recordsIn(answer.components) : undefined;
  });

  useEffect(() => {
    loadDeals()
      .then((deals) => deals?.fetch_status === 'Fail' && setMessage(deals.fetch_message))
      .catch(TrackError);
  }, []);

  const hideMessage = () => setMessage('');
  // A good reading doesn't clear the message, so the old one has to go before asking again.
  const tryAgain = () => {
    hideMessage();
    retry();
  };
  return { blocks: value, isReading, retry: tryAgain, message, hideMessage };
}
