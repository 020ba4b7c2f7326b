import { mediaAddress } from '../medias/medias';
import { brandCodes, slugOf } from '../../src/data/samples/brands';

export type Picture = { url: string };

export type PageComponent = {
  code?: string;
  title?: string;
  description?: string;
  linkName?: string;
  linkUrl?: string;
  media?: Picture;
  logo?: Picture;
  type?: string;
  partnerType?: string;
  additionalInfo?: string;
  additionalInfo2?: string;
  isPersonalised?: boolean;
  target?: string;
  sectionName?: string;
  visible?: boolean;
  subComponents?: PageComponent[];
};

export type Page = {
  code: string;
  name: string;
  description?: string;
  filters?: string[];
  components: PageComponent[];
};

/** Fills in what editors leave to the system: places, visibility and the codes of a component's entries. */
const numbered = (components: PageComponent[], codeOf: (place: number) => string): PageComponent[] =>
  components.map((component, i) => {
    const code = component.code ?? codeOf(i + 1);
    const { subComponents } = component;
    return {
      sectionName: `${i + 1}`,
      visible: true,
      ...component,
      code,
      ...(subComponents && { subComponents: numbered(subComponents, (place) => `${code}-sc${place}`) }),
    };
  });

/** A page for a screen that shows each of its components, whatever their codes. */
export const plainPage = (code: string, name: string, components: PageComponent[], more: Partial<Page> = {}): Page => ({
  code,
  name,
  ...more,
  components: numbered(components, (place) => `${code.replaceAll('/', '-')}-${place}`),
});

/**
 * A page whose screen knows the codes of its components. It also holds what real pages hold besides: a block that the
 * editors have taken down, and one that only newer apps know.
 */
export const page = (code: string, name: string, components: PageComponent[]): Page => {
  const prefix = code.replaceAll('/', '-');
  return plainPage(code, name, [
    ...components,
    { ...components[0], title: 'Until last Sunday', visible: false },
    { code: `${prefix}-video`, title: 'Watch and shop', description: 'Make-up in five minutes' },
  ]);
};

type Words = Omit<Parameters<typeof mediaAddress<'banner'>>[1], 'width' | 'height'>;

export const banner = (width: number, height: number, words: Words): Picture => ({
  url: mediaAddress('banner', { ...words, width, height }),
});
export const tile = (name: string, kind?: 'story' | 'service' | 'icon'): Picture => ({
  url: mediaAddress('tile', { name, kind }),
});
export const logo = (name: string): Picture => ({ url: mediaAddress('logo', { name }) });
export const badge = (name: string): Picture => ({ url: mediaAddress('logo', { name, badge: true }) });

/** The site's address of a category's products. */
export const categoryLink = (name: string, code: string) => `/${slugOf(name)}/c/${code}`;
export const brandLink = (name: string) => categoryLink(name, brandCodes[name]);

/** Tiles of makers that lead to their products. */
export const brandTiles = (names: string[]): PageComponent[] =>
  names.map((name) => ({ title: name, media: logo(name), linkUrl: brandLink(name) }));

/** `picture` names what its tile shows, where the category's own name says too little. */
export type Category = [name: string, code: string, picture?: string];

export const categoryTiles = (categories: Category[]): PageComponent[] =>
  categories.map(([name, code, picture = name]) => ({
    title: name,
    media: tile(picture),
    linkUrl: categoryLink(name, code),
  }));
