import type { CmsComponentRecord } from '../../content/contentPage';

/** What a block of a partner's page shows: a text, benefits, a button, or a text with a button. */
export function partsOf({ code = '', linkName }: CmsComponentRecord) {
  const isText = code.includes('title');
  const isButton = code.includes('button') || !!linkName;
  return { isText, isButton, isBenefits: !isText && !isButton };
}
