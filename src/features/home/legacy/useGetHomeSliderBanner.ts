import { RestServices } from '@/core/rest/RestServices';
import { createViewModel } from '@/core/view-model/createViewModel';
import type { ViewModelListener } from '@/core/view-model/ViewModel';
import { withAbsoluteImage } from '@/state/links';

export interface SliderBanner {
  image: string;
  title?: string;
  link?: string | null;
}

export function useGetHomeSliderBanner(listener: Pick<ViewModelListener<unknown>, 'onError'>) {
  return createViewModel({
    service: () => RestServices.products.home.sliderBanner<SliderBanner[] | undefined>(),
    transform: (slides) => slides?.map(withAbsoluteImage),
    listener,
  });
}
