import { branchesArea } from './graphql/branches';
import { catalogueCategoriesArea } from './graphql/catalogueCategories';
import { catalogueListsArea } from './graphql/catalogueLists';
import { catalogueProductsArea } from './graphql/catalogueProducts';
import type { Area } from './http/area';
import { identityArea } from './identity/identityArea';
import { mediaArea } from './media/mediaArea';
import { appStatusArea } from './rest/appStatus';
import { homeSectionsArea } from './rest/homeSections';
import { memberListsArea } from './rest/memberLists';
import { paymentMethodsArea } from './rest/paymentMethods';
import { placesArea } from './rest/places';
import { productsArea } from './rest/products';
import { profileArea } from './rest/profile';
import { version2Area } from './rest/version2';

/** Routes are tried in this order. */
export const AREAS: Area[] = [
  appStatusArea,
  branchesArea,
  catalogueCategoriesArea,
  catalogueListsArea,
  catalogueProductsArea,
  mediaArea,
  identityArea,
  profileArea,
  homeSectionsArea,
  version2Area,
  productsArea,
  memberListsArea,
  placesArea,
  paymentMethodsArea,
];
