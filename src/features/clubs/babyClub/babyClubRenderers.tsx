/*
 * Maps the codes of the club's content blocks to the components that draw them, and exports that
 * map under FetchBabyBenefits, the name by which BabyClubHomePage asks for its content. The shop
 * block passes on its title and subcomponents instead of itself.
 */
import { PharmacyHome } from '../../catalogue/blocks/PharmacyHome';
import { byCode } from '../../content/contentRenderers';
import { BenefitsBox } from '../BenefitsBox';
import { BabyClinicService } from './BabyClinicService';
import { BabyClubHomeHeader } from './BabyClubHomeHeader';

const babyClubSubmitUrl = byCode({
  'perkline-babyclub-header': (component) => <BabyClubHomeHeader data={component} />,
  'perkline-babyclub-joined-benefits': (component) => <BenefitsBox data={component} />,
  'perkline-babyclub-joined-clinic': (component) => <BabyClinicService data={component} />,
  'perkline-babyclub-shop': ({ title, subComponents }) => (
    <PharmacyHome title={title} data={subComponents} type="baby-club" />
  ),
});

export const renderers = { FetchBabyBenefits: babyClubSubmitUrl };
