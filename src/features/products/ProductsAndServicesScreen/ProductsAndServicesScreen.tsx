/*
 * Shows the detail of one product. The service number comes from the route itself, else from the
 * link, else from the account's own services; the tab comes from the route or the link and may
 * stay undefined.
 */
import { useRouteParams } from '@/core/navigation/routeParams';
import { selectAccountServices } from '@/core/session/accountServices';
import { useAppSelector } from '@/core/store/hooks';
import { ProductDetail } from './ProductDetail';

export default function ProductsAndServicesScreen() {
  const { serviceNumber, activeTab, link } = useRouteParams('ProductsAndServicesScreen');
  // A link need not name a product.
  const usual = useAppSelector(selectAccountServices).productNumber;
  return (
    <ProductDetail
      serviceNumber={serviceNumber ?? link?.serviceNumber ?? usual}
      activeTab={activeTab ?? link?.activeTab}
    />
  );
}
