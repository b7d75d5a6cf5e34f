import { ProductListProvider } from './context/ProductListProvider';
import { ProductListScreen2 } from './screen/ProductListScreen2';

export function ProductListScreenWithContext() {
  return (
    <ProductListProvider>
      <ProductListScreen2 />
    </ProductListProvider>
  );
}
