import type { ProductListItem } from '@/actions/ServiceFacade';
import { NavigationService } from '@/services/NavigationService';

export const openProduct = (product: ProductListItem) =>
  NavigationService.navigate('PRODUCT_NAVIGATOR', {
    screen: 'PRODUCT_DETAIL_SCREEN',
    params: { ...product, title: product.name },
  });

export const copyProducts = () =>
  NavigationService.navigate('PRODUCT_NAVIGATOR', { screen: 'COPY_PRODUCTS_SCREEN' });
