import { BRANCH_ONLINE, GroupID } from '@/config/constants';
import { settings } from '@/config/settings';
import { typed } from './Fixture';
import { PLACES, type Place } from './places';

const TELEPHONE = '(021) 5550 0110';

const emptyContact = {
  id: '',
  email: '',
  map: '',
  mapEmbed: '',
  off: [],
  thumb: null,
  address: { addressLocality: '', addressRegion: '', postalCode: '', streetAddress: [] },
  contacts: [{ id: '0', off: [], details: [], operationHour: [] }],
  holiday: [],
  operationHour: [],
  payment: { id: null, off: [], operationHour: [] },
  social: [],
  telephone: [],
};

const DAYS = {
  weekdays: { eng: 'Mo-Fr', id: 'Senin - Jumat' },
  workdays: { eng: 'Mo-Sa', id: 'Senin - Sabtu' },
  saturday: { eng: 'Sa', id: 'Sabtu' },
  sunday: { eng: 'Su', id: 'Minggu' },
};

const hours = (id: string, day: keyof typeof DAYS, open: string, close: string) => ({
  id,
  day: DAYS[day],
  open,
  close,
});
const entry = (id: string, name: string, value: string) => ({ id, name, value });

const completeContact = {
  contacts: [
    {
      id: '0',
      off: ['Hari Besar'],
      details: [entry('0', 'Telp', TELEPHONE), entry('1', 'WhatsApp', '0811 5550 0110')],
      operationHour: [
        { day: DAYS.weekdays, close: '20:00' },
        { day: DAYS.saturday, close: '17:00' },
        { day: DAYS.sunday, close: '18:00' },
      ],
    },
  ],
  holiday: [entry('0', 'Senin - Minggu', '12:00 - 20:00')],
  operationHour: [hours('0', 'workdays', '09:00', '20:00'), hours('1', 'sunday', '12:00', '20:00')],
  payment: {
    id: '0',
    off: ['Minggu', 'Hari Besar'],
    operationHour: [hours('0', 'weekdays', '09:00', '19:00'), hours('1', 'saturday', '09:00', '16:00')],
  },
  social: [
    ...['fb', 'twitter', 'gplus'].map((id) => entry(id, id, `https://${id}.example/torvak`)),
    entry('zopim', 'Live Chat', 'https://chat.example/widget?key=madeUpWidgetKey00000000000000000'),
  ],
  telephone: [entry('0', 'Telp', TELEPHONE)],
};

const onlineDeliveries = [{ logo: `${settings.pictureUrl}/media/logos/Ambil%20Sendiri.png` }];

const online = typed('LegacyBranch', {
  id: BRANCH_ONLINE,
  branch: typed('Branch', {
    id: PLACES.online.branchId,
    groupId: GroupID.ONLINE,
    city: 'Online / COD',
    isShop: false,
    latitude: null,
    longitude: null,
    telephone: '-',
    operationHour: '-',
    contact: emptyContact,
    shoppingMethod: { cod: true, online: true, pickUpStore: false },
    onlineDeliveries,
  }),
});

function shop(
  id: number,
  { branchId, name }: Place,
  groupId: string,
  [latitude, longitude]: [number, number],
  moreContact?: typeof completeContact,
) {
  const slug = name.toLowerCase().replace(' ', '-');
  return typed('LegacyBranch', {
    id,
    branch: typed('Branch', {
      id: branchId,
      groupId,
      city: name,
      isShop: true,
      latitude,
      longitude,
      telephone: TELEPHONE,
      operationHour: 'Sen-Jum (09:00-19:00), Sab (09:00-17:00), Min (09:00-16:00) Hari besar libur',
      contact: {
        ...emptyContact,
        id: branchId,
        email: `${slug}@${settings.shop.domain}`,
        map: `https://maps.example/${slug}`,
        mapEmbed: `https://maps.example/embed/${slug}`,
        off: ['Hari Besar'],
        thumb: `/media/stores/${slug}.png`,
        address: {
          addressLocality: name,
          addressRegion: 'Indonesia',
          postalCode: '10110',
          streetAddress: [`Jl. Niaga Raya No. ${id}`],
        },
        ...moreContact,
      },
      shoppingMethod: { cod: false, online: false, pickUpStore: true },
      onlineDeliveries,
    }),
  });
}

const branches = {
  online,
  jakarta: shop(1, PLACES.jakarta, GroupID.JABODETABEK, [-6.17, 106.79], completeContact),
  semarang: shop(3, PLACES.semarang, GroupID.SEMARANG, [-6.98, 110.41]),
  surabayaTimur: shop(5, PLACES.surabayaTimur, GroupID.SURABAYA, [-7.28, 112.78]),
  surabayaBarat: shop(8, PLACES.surabayaBarat, GroupID.SURABAYA, [-7.28, 112.68]),
  bandung: shop(6, PLACES.bandung, GroupID.BANDUNG, [-6.91, 107.61]),
  tangerang: shop(7, PLACES.tangerang, GroupID.JABODETABEK, [-6.18, 106.63]),
  medan: shop(9, PLACES.medan, GroupID.MEDAN, [3.59, 98.67]),
  yogyakarta: shop(10, PLACES.yogyakarta, GroupID.YOGYAKARTA, [-7.79, 110.37]),
  jakartaUtara: shop(11, PLACES.jakartaUtara, GroupID.JABODETABEK, [-6.14, 106.88]),
  ciledug: shop(100, PLACES.ciledug, GroupID.JABODETABEK, [-6.23, 106.71]),
};

export const BranchMocks = { ...branches, allBranch: Object.values(branches) };
