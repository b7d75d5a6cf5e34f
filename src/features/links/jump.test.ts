import { Shop } from '@sandbox/shop/shop';
import { resolveLink } from '@sandbox/shop/webLinks';
import { phone } from '@test/sdk/phone';
import { ContactType } from '@/config/constants';
import { callContact } from './contact';
import { jump, jumpAppScreen } from './jump';
import { plpPageConverter } from './plpPageConverter';

const SITE = 'https://www.torvakstore.com';
const LIST = 'ProductListScreen2';

const shop = new Shop(SITE);
const navigation = { push: jest.fn(), navigate: jest.fn() };

beforeEach(() => {
  jest.clearAllMocks();
  phone.reset();
});

test.each([
  ['/event/festival-elektronik', LIST, { type: 'EVENT', eventKey: 'festival-elektronik' }],
  ['/event/flash-sale', LIST, { type: 'Flash Sale', eventKey: 'flash-sale' }],
  ['/best-buy', LIST, { type: 'Best Buy' }],
  ['/brands/dapurra', LIST, { brandSearch: true, brandName: 'Dapurra', brands: 'brand-dapurra' }],
  ['/tag/serba-hemat', LIST, { tagId: 'serba-hemat', tagName: 'Serba Hemat' }],
  [
    '/search?key=kipas&min=5000rb&ready=false',
    LIST,
    { searchValue: 'kipas', priceMin: 5000, ready: 'false' },
  ],
  ['/videos/7', 'VideoShoppingScreen', { id: '7' }],
  ['/help', 'WebViewScreen', { url: `${SITE}/help` }],
  ['/hut-torvak', 'EventListScreen', { url: `${SITE}/hut-torvak` }],
])('the link %s opens %s', (path, route, params) => {
  expect(jump(navigation, resolveLink(shop, SITE + path))).toBe(true);
  expect(navigation.push.mock.calls).toMatchObject([[route, params]]);
});

test('a target that is missing, unknown or without its id or address opens nothing', () => {
  const blank = { url: '', value: null };
  const targets = [
    null,
    resolveLink(shop, `${SITE}/careers`),
    { type: 'item', ...blank },
    { type: 'webview', ...blank },
  ];
  expect(targets.map((target) => jump(navigation, target))).toEqual([false, false, false, false]);
  expect(navigation.push).not.toHaveBeenCalled();
});

test('other sites and contacts are handed to the system', () => {
  jump(navigation, resolveLink(shop, 'https://example.org/a'));
  callContact(ContactType.WHATSAPP, '(0811) 555 01');
  callContact(ContactType.TELPHON, '(021) 555 01');
  expect(phone.records.openedLinks).toEqual([
    'https://example.org/a',
    'https://wa.me/6281155501',
    'tel:02155501',
  ]);
});

test.each([
  [{ category_id: 1, hash_category_id: 'a', category: 'b' }, { categoryID: 'b' }],
  [
    { brand_id: 7, hash_brand_id: 'a', brand: 'b', tag_id: 1, tag_url: 'c' },
    { IDBrand: 7, brand: 'a', brands: 'a', brandSearch: true },
  ],
  [{ path: 'banner', sort: 'no-such-sort' }, {}],
])('the list target %j', (value, expected) => {
  const { categorySearch: _, ...params } = plpPageConverter({ type: 'product_list', url: '', value });
  expect(params).toEqual({ type: 'DEFAULT', ...expected });
});

test('GraphQL content opens from its target or from the record that carries it', () => {
  jumpAppScreen(navigation, { type: 'PRODUCT_DETAIL', value: { skuCode: 'A1' } });
  jumpAppScreen(navigation, { appScreen: { type: 'PRODUCT_LIST', title: 'Hemat', value: { tag: 'hemat' } } });
  jumpAppScreen(navigation, { appScreen: { type: 'WEBVIEW' }, link: SITE });

  expect(navigation.push.mock.calls).toMatchObject([
    ['ProductDetailScreen', { idSku: 'A1', eventId: '' }],
    [LIST, { tagId: 'hemat', tagName: 'Hemat', categoryName: 'Hemat' }],
  ]);
  expect(navigation.navigate.mock.calls).toEqual([['WebViewScreen', { url: SITE }]]);
});
