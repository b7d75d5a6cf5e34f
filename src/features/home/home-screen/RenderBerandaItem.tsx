/*
 * Turns one entry of the home list into its section. The entry's name picks the component, and its
 * data, where it has any, goes there along with the handler from actions that fits its presses.
 * Entries whose optional data is missing are drawn as placeholders or passed on as they are. The
 * memo at the end decides which rows are drawn again.
 */
import { memo } from 'react';
import { Images } from '@/theme/Images';
import { Announcement2 } from '../sections/Announcement2';
import { EmailVerification2 } from '../sections/EmailVerification2';
import { HomeLimitedDealsView } from '../sections/HomeLimitedDealsView';
import { HomeMainBannerView } from '../sections/HomeMainBannerView';
import { HomeSectionPlaceHolderView } from '../sections/HomeSectionPlaceHolderView';
import { HomeSmallBannerPlaceholderView, HomeSmallBannerView } from '../sections/HomeSmallBannerView';
import { HomeVideoShoppingView } from '../sections/HomeVideoShoppingView';
import { LongBannerView } from '../sections/LongBannerView';
import { MostSearchedView } from '../sections/MostSearchedView';
import { ParadePlace } from '../sections/ParadePlace';
import { PopularCategoriesView } from '../sections/PopularCategoriesView';
import { RecomendedForYouItemView } from '../sections/RecomendedForYouItemView';
import { SectionTitle } from '../sections/SectionTitle';
import { SECTION_GAP, sectionStyles } from '../sections/sectionStyles';
import { TorvakValueView } from '../sections/TorvakValueView';
import type { HomeActions } from '../useHomeActions';
import type { HomeEntry } from './homeEntries';

interface Props {
  entry: HomeEntry;
  actions: HomeActions;
  isShowEmailVerification: boolean;
}

/**
 * Name and data are taken apart together in the parameter, so TypeScript narrows data by the name
 * in each case below.
 */
function BerandaItem({ entry: { name, data }, actions, isShowEmailVerification }: Props) {
  const { onPressWithAppScreen, onPressWithLink } = actions;

  // There is no default: an entry name added without a case here would draw nothing.
  switch (name) {
    case 'EmailVerification':
      return (
        <EmailVerification2
          visible={isShowEmailVerification}
          onPress={actions.onPressVerification}
          onPressResend={actions.onPressResendEmail}
        />
      );
    case 'ComponentBanner':
      return <HomeMainBannerView data={data} onPress={onPressWithAppScreen} />;
    case 'SmallBanner':
      return data ? (
        <HomeSmallBannerView data={data} onPress={onPressWithLink} />
      ) : (
        <HomeSmallBannerPlaceholderView />
      );
    case 'Announcement':
      return <Announcement2 data={data} onPressLink={onPressWithLink} />;
    case 'TorvakValue':
      return <TorvakValueView data={data} onPress={onPressWithAppScreen} />;
    case 'Parade':
      // The place is there with or without data, so the arrival of a sale fills it instead of
      // mounting a new wrapper.
      return (
        <ParadePlace>
          {data && (
            <HomeLimitedDealsView
              data={data}
              onPress={actions.onProductPress}
              onLinkPress={onPressWithLink}
            />
          )}
        </ParadePlace>
      );
    case 'Banner':
      // The entry is listed as soon as a long banner exists, even one without a mobile image; such
      // a row stays empty.
      return data.mobileImage ? (
        <LongBannerView
          source={data.mobileImage}
          height={110}
          marginTop={SECTION_GAP}
          onPress={() => onPressWithLink(data)}
        />
      ) : null;
    case 'PopularCategories':
      return <PopularCategoriesView data={data} onPress={onPressWithAppScreen} />;
    case 'VideoViral':
      return data ? (
        <HomeVideoShoppingView data={data} onPress={actions.onVideoPress} />
      ) : (
        <HomeSectionPlaceHolderView more />
      );
    case 'MostSearched':
      return <MostSearchedView data={data} onPress={onPressWithLink} />;
    case 'JustArrived':
      return <HomeSectionPlaceHolderView subTitle more />;
    case 'RecomendedForYou-Header':
      return (
        <SectionTitle
          icon={Images.recomendedForYou}
          title="Rekomendasi Untukmu"
          style={sectionStyles.itemContainer}
        />
      );
    // Holds two products, or one at the end of an odd count.
    case 'RecomendedForYou-Item':
      return <RecomendedForYouItemView data={data} onPresItem={actions.onJustArrivedPress} />;
  }
}

// Every answer makes the list's entries anew, but leaves the other sections' data as it is.
const isSameRow = (before: Props, now: Props) =>
  before.entry.name === now.entry.name &&
  before.entry.data === now.entry.data &&
  before.actions === now.actions &&
  before.isShowEmailVerification === now.isShowEmailVerification;

/**
 * Data is compared by reference, so a section shows a change only if its data is replaced, not
 * altered in place. A prop added to Props must join the comparison as well, or its changes go
 * unseen.
 */
export const RenderBerandaItem = memo(BerandaItem, isSameRow);
