export type AddressRoutes = {
  AddressScreen: undefined;
  SettingAddressScreen: undefined;
  SelectAddressScreen: undefined;
  SearchRegionScreen: undefined;
  SelectPostalCodeScreen: undefined;
  PinPointAddressScreen: undefined;
};
