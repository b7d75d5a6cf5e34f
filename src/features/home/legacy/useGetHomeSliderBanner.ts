/*
 * Provides the request for the slider banners, with each row of the answer read through `slide`;
 * the caller supplies only what happens on an error.
 */
import { RestServices } from '@/core/rest/RestServices';
import { needed, type Read, record, text } from '@/core/rest/readers';
import { createViewModel } from '@/core/view-model/createViewModel';
import type { ViewModelListener } from '@/core/view-model/ViewModel';
import { webPicture } from '@/state/links';
import { rows } from '@/state/restBody';

const slide = record({ image: needed(webPicture), title: text, link: text });
/**
 * Derived from the reader, so a field added there appears here too.
 */
export type SliderBanner = Read<typeof slide>;

export function useGetHomeSliderBanner(listener: Pick<ViewModelListener<unknown>, 'onError'>) {
  return createViewModel({
    service: () => RestServices.products.home.sliderBanner(),
    transform: rows(slide),
    listener,
  });
}
