/*
 * Turns the blocks of a content page into a titled strip of logo tiles. A tile opens the partner's
 * category page with the block's own link, while the section's link hands the whole page on to the
 * landing page. Blocks of type PARAGRAPH get no tile, and a block without a logo address shows a
 * stock picture.
 */
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { isConnected } from '../../platform/network';
import { useAppNavigation } from '../../shell/routes';
import { widthPx } from '../../shell/sizing';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { Picture } from '../../shell/widgets/Picture';
import { Strip } from '../../shell/widgets/Strip';
import { pictureAddress } from '../content/contentLinks';
import type { CmsPage } from '../content/contentPage';
import { LogoTile } from './LogoTile';
import { Section } from './Section';

type ClubPartnersCardProps = {
  /** The page of all partners. */
  data: Partial<CmsPage>;
  title: string;
  /** On a white panel there is no line above, but one around each tile. */
  isOnWhite?: boolean;
};

/** Where else the card earns points: a strip of logos, each leading to its partner's page. */
export function ClubPartnersCard({ data, title, isOnWhite }: ClubPartnersCardProps) {
  const navigation = useAppNavigation();
  const { components = [] } = data;
  // No blocks, no heading either. The hook above has to stay above this return, as React needs the
  // same hooks in each render.
  if (components.length === 0) return null;

  const viewAll = async () => {
    // Without a connection the press does nothing. The landing page gets the very data that this
    // strip was drawn from.
    if (await isConnected()) navigation.navigate(pageConstants.PartnersLandingPage, { data });
  };
  // The category page sits in a nested navigator, so the outer route comes first and the inner one
  // goes in `screen`, with its own params.
  const open = (linkUrl?: string) =>
    navigation.navigate(pageConstants.PerklineNavigator, {
      screen: pageConstants.PartnerCategoryPage,
      params: { linkUrl },
    });

  return (
    <Section isFirst={isOnWhite} title={title} linkName={appConstants.ViewAll} onLink={viewAll}>
      <Strip gap={widthPx(8)}>
        {components
          .filter(({ type }) => type !== 'PARAGRAPH')
          .map((partner, place) => (
            <LogoTile
              key={partner.code ?? place}
              name={partner.title}
              onPress={() => open(partner.linkUrl)}
              isOnWhite={isOnWhite}
            >
              {partner.logo?.url ? (
                <HalwenImageUri source={pictureAddress(partner.logo)} width={widthPx(128)} height={widthPx(128)} />
              ) : (
                <Picture source={imageConstants.No_Image} width={widthPx(128)} height={widthPx(128)} />
              )}
            </LogoTile>
          ))}
      </Strip>
    </Section>
  );
}
