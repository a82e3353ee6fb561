import type { ProductListItem } from '@/actions/ServiceFacade';
import { NavigationService } from '@/services/NavigationService';

export const openProduct = (product: ProductListItem, reload: () => void) =>
  NavigationService.navigate('PRODUCT_NAVIGATOR', {
    screen: 'PRODUCT_DETAIL_SCREEN',
    params: { ...product, title: product.name, reload },
  });

export const copyProducts = (reload?: () => void) =>
  NavigationService.navigate('PRODUCT_NAVIGATOR', { screen: 'COPY_PRODUCTS_SCREEN', params: { reload } });
