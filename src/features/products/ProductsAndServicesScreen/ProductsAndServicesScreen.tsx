import { useRouteParams } from '@/core/navigation/routeParams';
import { ProductDetail } from './ProductDetail';

export default function ProductsAndServicesScreen() {
  const { serviceNumber, activeTab, link } = useRouteParams('ProductsAndServicesScreen');
  return (
    <ProductDetail
      serviceNumber={serviceNumber ?? link?.serviceNumber}
      activeTab={activeTab ?? link?.activeTab}
    />
  );
}
