import { BASE_URL } from '../../core/apiConstants';
import { navigation } from './departmentTree';

// Answers of the catalogue's services as they were once given, for trying things out. The app itself loads none of them.

const all = (name: string) => ({ title: `View all ${name}` });

/** A small filter by category. */
export const OverlayData = {
  filters: [
    {
      navigation: [
        {
          children: [
            {
              children: [
                ...['Women’s Luxury Fragrances', 'Women’s Fragrances', 'Men’s Fragrances', 'Men’s Luxury Fragrances'],
                'Fragrance Family',
              ]
                .map((title) => ({ title }))
                .concat(all('Fragrances')),
              title: 'Fragrances',
            },
            ...[{ title: 'Hair' }, { title: 'Makeup' }, { title: 'Skincare' }, all('Beauty')],
          ],
          title: 'Beauty',
        },
        ...['Electrical', 'Entertainment', 'Health & Pharmacy', 'Home', 'Luxury Beauty', 'Men', 'Mom & Baby'].map(
          (title) => ({ title }),
        ),
        all('products'),
      ],
      title: 'Category',
    },
  ],
};

export { DataCategory, DataCategoryNew } from './listings';

/** The shop's whole menu. */
export const DataNavigate: typeof navigation = JSON.parse(JSON.stringify(navigation).replaceAll('{origin}', BASE_URL));

export { DataNonOTC, DataOTC, DataPromotions, DataSize, DataSizeAndStyle, DataStyle } from './productDetails';
