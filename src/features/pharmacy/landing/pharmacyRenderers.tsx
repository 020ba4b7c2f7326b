import { byCode } from '../../content/contentRenderers';
import { ArticleList } from './ArticleList';
import { ToolsAndServicesGrid } from './ToolsAndServicesGrid';
import { WellnessList } from './WellnessList';

export const renderers = {
  PharmacyLandingUrl: byCode({
    'pharmacylandp1-tools&services': ({ subComponents }) => <ToolsAndServicesGrid data={subComponents} />,
    'pharmacylandp1-wellness': ({ subComponents }) => <WellnessList data={subComponents} />,
    'pharmacylandp1-article': ({ subComponents }) => <ArticleList data={subComponents} />,
  }),
};
