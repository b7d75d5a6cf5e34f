/** The branches that the mocks and fixtures know, in the order of their stock lists. */
export const PLACES = {
  jakarta: { branchId: 'gNwoN2', name: 'Jakarta' },
  online: { branchId: 'Zl45r9', name: 'Gudang Online / COD' },
  semarang: { branchId: 'j6nMNA', name: 'Semarang' },
  surabayaTimur: { branchId: 'VlqD6w', name: 'Surabaya Timur' },
  bandung: { branchId: 'BNvW6b', name: 'Bandung' },
  tangerang: { branchId: 'LNE7lX', name: 'Tangerang' },
  surabayaBarat: { branchId: 'GlzLNx', name: 'Surabaya Barat' },
  medan: { branchId: '9rbzrL', name: 'Medan' },
  yogyakarta: { branchId: 'ery763', name: 'Yogyakarta' },
  jakartaUtara: { branchId: 'gNQAN5', name: 'Jakarta Utara' },
  jakartaPusat: { branchId: '06Azlk', name: 'Jakarta Pusat' },
  ciledug: { branchId: 'vrGX4N', name: 'Ciledug' },
};

export type Place = (typeof PLACES)[keyof typeof PLACES];
