/*
 * Maps two kinds of link target, the translated deep link and the one that GraphQL content
 * carries, to a route name with its parameters and pushes that on the navigator. Each kind has its
 * own lookup, which gives undefined for a target it cannot place, and then nothing opens. Two
 * types bypass the lookups: an outbound address leaves the app, and a GraphQL web view takes its
 * address from the record around the target.
 */
import { ProductType } from '@/config/ProductType';
import { AppScreenType, type AppScreenValue } from '@/graphql/generated/schema';
import type { Destination } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { links } from '@/platform/links';
import { isWebAddress } from '@/platform/webAddress';
import { type DeeplinkData, fieldOf } from './DeeplinkData';
import { plpPageConverter } from './plpPageConverter';

type Navigation = Pick<AppNavigation, 'navigate' | 'push'>;

/**
 * A type that cannot do without an id or an address gives undefined when that is missing, so
 * `jump` answers false instead of opening an empty screen.
 */
function screenOfTarget(target: DeeplinkData): Destination | undefined {
  const field = (name: string) => fieldOf(target, name);
  const id = field('id');

  switch (target.type) {
    case 'home':
      return ['BERANDA'];
    case 'item':
    case 'product_detail': {
      const params = {
        idItem: id,
        branch_group_id: field('branch_group_id') ?? '',
        eventId: field('eventId') ?? '',
      };
      // An empty id counts as missing, whereas the other two fields fall back to an empty string.
      return id ? ['ProductDetailScreen', params] : undefined;
    }
    case 'event_detail':
      return ['ProductListScreen2', { type: ProductType.EVENT, eventKey: field('key') }];
    case 'flash_sale':
      return ['ProductListScreen2', { type: ProductType.FLASH_SALE, eventKey: field('key') }];
    case 'product_list':
      return ['ProductListScreen2', plpPageConverter(target)];
    case 'best_buy':
      return ['ProductListScreen2', { type: ProductType.BEST_BUY }];
    case 'related':
      return id ? ['ProductListScreen2', { type: ProductType.RELATED, relatedId: id }] : undefined;
    case 'video_shopping':
      return ['VideoShoppingScreen', { id }];
    case 'webview':
      return target.url ? ['WebViewScreen', { url: target.url }] : undefined;
    case 'event':
      return target.url ? ['EventListScreen', { url: target.url }] : undefined;
    default:
      return undefined;
  }
}

/** Opens a translated link. @returns whether there was anything to open */
export function jump(navigation: Navigation, target: DeeplinkData | null | undefined): boolean {
  // Handled ahead of the lookup, which has no case for this type and would give undefined.
  if (target?.type === 'outbound') {
    const isWeb = isWebAddress(target.url);
    // Not awaited, so true means that the address was handed over, not that it has opened.
    if (isWeb) void links.open(target.url);
    return isWeb;
  }
  const screen = target && screenOfTarget(target);
  if (screen) navigation.push(...screen);
  return Boolean(screen);
}

/** The target that GraphQL content carries. */
interface AppScreen {
  type: AppScreenType | null;
  title?: string | null;
  value?: Partial<AppScreenValue> | null;
}

/** A banner, category or product with its target, and the web address of the same content. */
interface AppScreenCarrier {
  appScreen: AppScreen | null | undefined;
  link?: string | null;
}

function screenOfContent({ type, title, value }: AppScreen): Destination | undefined {
  const path = value?.path ?? '';

  switch (type) {
    case AppScreenType.ProductDetail:
      return ['ProductDetailScreen', { idSku: value?.skuCode ?? '', eventId: value?.eventId ?? '' }];
    case AppScreenType.ProductList:
      // With the title "Kipas" and the tag "t1", both `categoryName` and `tagName` become "Kipas".
      // With the tag alone, `tagName` is empty and the category keys are left out.
      return [
        'ProductListScreen2',
        {
          type: ProductType.DEFAULT,
          plpCategoryPath: path,
          brand: value?.brand ?? '',
          tagId: value?.tag ?? '',
          ...(title && { categorySearch: true, categoryName: title }),
          ...(value?.tag && { tagName: title ?? '' }),
        },
      ];
    case AppScreenType.ComingSoon:
      return ['ProductListScreen2', { type: ProductType.COMING_SOON }];
    case AppScreenType.JustArrived:
      return ['ProductListScreen2', { type: ProductType.JUST_ARRIVED }];
    case AppScreenType.WhatsNew:
      return ['ProductListScreen2', { type: ProductType.WHATS_NEW }];
    case AppScreenType.RegularEvent:
      return ['ProductListScreen2', { type: ProductType.EVENT, eventKey: path }];
    case AppScreenType.SpecialEvent:
      return ['ProductListScreen2', { type: ProductType.FLASH_SALE, eventKey: path }];
    // Web views would end here too, but `jumpAppScreen` deals with them before it asks.
    default:
      return undefined;
  }
}

/** Opens GraphQL content, given as its target or as the record that carries it. */
export function jumpAppScreen(
  navigation: Navigation,
  source: AppScreen | AppScreenCarrier | null | undefined,
): void {
  // Has to come first, since `in` throws on null and undefined.
  if (!source) return;
  // The key decides, not its value: a record whose `appScreen` is null still counts as a record,
  // and opens nothing.
  const { appScreen, link } = 'appScreen' in source ? source : { appScreen: source, link: undefined };
  if (appScreen?.type === AppScreenType.Webview) {
    navigation.navigate('WebViewScreen', { url: link });
    return;
  }
  const screen = appScreen && screenOfContent(appScreen);
  if (screen) navigation.push(...screen);
}
