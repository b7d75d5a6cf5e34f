// Written by `npm run codegen`. Do not edit.
import type * as Schema from './schema';
import { lazyDocument } from '@/graphql/lazyDocument';
import { type LazyQueryHookOptions, type MutationHookOptions, useLazyQuery, useMutation } from '@apollo/client';
export type CurrentAuthenticatedMemberAddressQueryVariables = Schema.Exact<{ [key: string]: never; }>;


export type CurrentAuthenticatedMemberAddressQuery = { __typename?: 'Query', currentAuthenticatedMemberAddress: Array<{ __typename?: 'LegacyMemberAddress', id: number, encodedId: string, isPrimary: boolean, receiver: string, telephone: string, top: string, mid: string, bottom: string, postal: string, province: { __typename?: 'Province', id: string, name: string, city: { __typename?: 'City', id: string, name: string } | null } | null, region: { __typename?: 'Region', id: string, legacyId: number, name: string } | null }> };

export type GetMemberAddressQueryVariables = Schema.Exact<{ [key: string]: never; }>;


export type GetMemberAddressQuery = { __typename?: 'Query', getMemberAddress: Array<{ __typename?: 'MemberAddress', address: string, id: string, isPrimary: boolean, latitude: number | null, longitude: number | null, mapAddress: string | null, mapPostalCode: string | null, postalCode: string, receiver: string, telephone: string, province: { __typename?: 'Province', id: string, name: string, city: { __typename?: 'City', id: string, name: string } | null } | null, region: { __typename?: 'Region', id: string, name: string } | null }> };

export type AddMemberAddressMutationVariables = Schema.Exact<{
  requestBody: Schema.AddMemberAddressRequestInput;
}>;


export type AddMemberAddressMutation = { __typename?: 'Mutation', addMemberAddress: { __typename?: 'Outcome', isSuccess: boolean } };

export type UpdateMemberAddressMutationVariables = Schema.Exact<{
  updateMemberAddressId: Schema.Scalars['String']['input'];
  requestBody: Schema.UpdateMemberAddressRequestInput;
}>;


export type UpdateMemberAddressMutation = { __typename?: 'Mutation', updateMemberAddress: { __typename?: 'Outcome', isSuccess: boolean } };

export type UpdatePrimaryMemberAddressMutationVariables = Schema.Exact<{
  updatePrimaryMemberAddressId: Schema.Scalars['String']['input'];
}>;


export type UpdatePrimaryMemberAddressMutation = { __typename?: 'Mutation', updatePrimaryMemberAddress: { __typename?: 'Outcome', isSuccess: boolean } };

export type DeleteMemberAddressMutationVariables = Schema.Exact<{
  deleteMemberAddressId: Schema.Scalars['String']['input'];
}>;


export type DeleteMemberAddressMutation = { __typename?: 'Mutation', deleteMemberAddress: { __typename?: 'Outcome', isSuccess: boolean } };

export type GetRegionsQueryVariables = Schema.Exact<{
  keyword?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
}>;


export type GetRegionsQuery = { __typename?: 'Query', getRegions: Array<{ __typename?: 'Region', id: string, name: string }> };

export type GetPostalCodesQueryVariables = Schema.Exact<{
  regionId?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
}>;


export type GetPostalCodesQuery = { __typename?: 'Query', getPostalCodes: Array<string> };

export type LegacyBranchStockFragment = { __typename?: 'LegacyBranch', id: number, branch: { __typename?: 'Branch', id: string, groupId: string, city: string, latitude: number | null, longitude: number | null, readableId: string, shoppingMethod: { __typename?: 'ShoppingMethod', cod: boolean, online: boolean, pickUpStore: boolean } | null, onlineDeliveries: Array<{ __typename?: 'Delivery', logo: string }> } | null };

export type BranchesQueryVariables = Schema.Exact<{ [key: string]: never; }>;


export type BranchesQuery = { __typename?: 'Query', allLegacyBranches: { __typename?: 'LegacyBranchConnection', edges: Array<{ __typename?: 'LegacyBranch', id: number, branch: { __typename?: 'Branch', id: string, publicInitial: string, groupId: string, city: string, latitude: number | null, longitude: number | null, readableId: string, contact: { __typename?: 'BranchContact', id: string, map: string, mapEmbed: string, email: string, off: Array<string>, address: { __typename?: 'BranchAddress', id: string, streetAddress: Array<string>, addressLocality: string, addressRegion: string, postalCode: string }, contacts: Array<{ __typename?: 'BranchContactGroup', id: string, details: Array<{ __typename?: 'BranchContactDetail', id: string, name: string, value: string }> }>, operationHour: Array<{ __typename?: 'BranchOperationHour', id: string, open: string, close: string, day: { __typename?: 'BranchOperationDay', id: string, labelId: string } }> } | null, shoppingMethod: { __typename?: 'ShoppingMethod', cod: boolean, online: boolean, pickUpStore: boolean } | null, onlineDeliveries: Array<{ __typename?: 'Delivery', logo: string }> } | null }> } };

export type AllLegacyBranchesForStockQueryVariables = Schema.Exact<{ [key: string]: never; }>;


export type AllLegacyBranchesForStockQuery = { __typename?: 'Query', allLegacyBranches: { __typename?: 'LegacyBranchConnection', edges: Array<{ __typename?: 'LegacyBranch', id: number, branch: { __typename?: 'Branch', id: string, groupId: string, city: string, latitude: number | null, longitude: number | null, readableId: string, shoppingMethod: { __typename?: 'ShoppingMethod', cod: boolean, online: boolean, pickUpStore: boolean } | null, onlineDeliveries: Array<{ __typename?: 'Delivery', logo: string }> } | null }> } };

export type CurrentCartQueryVariables = Schema.Exact<{ [key: string]: never; }>;


export type CurrentCartQuery = { __typename?: 'Query', currentCart: { __typename?: 'Cart', cartOwnerId: string | null, id: string, total: number, totalQuantity: number, items: Array<{ __typename?: 'CartItem', id: string, quantity: number | null, productSKU: { __typename?: 'ProductSKU', id: string, isActive: boolean, images: Array<{ __typename?: 'ProductImage', medium: string, large: string }>, prices: Array<{ __typename?: 'Price', memberType: Schema.MemberType, bottom: number | null, top: number | null }>, color: { __typename?: 'Color', name: string } | null, product: { __typename?: 'Product', id: string, name: string, weight: { __typename?: 'Weight', value: number | null, unit: string } | null, variants: Array<{ __typename?: 'ProductVariant', id: string, options: Array<{ __typename?: 'ProductVariantOption', label: string, value: string, options: Array<{ __typename?: 'ProductVariantOption', label: string, value: string, skus: Array<{ __typename?: 'ProductVariantSku', id: string, color: { __typename?: 'Color', name: string } | null }> }>, skus: Array<{ __typename?: 'ProductVariantSku', id: string, color: { __typename?: 'Color', name: string } | null }> }> }> } | null, stocks: Array<{ __typename?: 'BranchStock', branchId: string, name: string, stockRemaining: number | null }> } | null }> } };

export type CurrentCartOwnerIdQueryVariables = Schema.Exact<{ [key: string]: never; }>;


export type CurrentCartOwnerIdQuery = { __typename?: 'Query', currentCart: { __typename?: 'Cart', cartOwnerId: string | null, id: string } };

export type AddItemsToCartMutationVariables = Schema.Exact<{
  cartItems: Array<Schema.CartItemInput> | Schema.CartItemInput;
}>;


export type AddItemsToCartMutation = { __typename?: 'Mutation', addItemsToCart: { __typename?: 'Cart', id: string, items: Array<{ __typename?: 'CartItem', id: string, quantity: number | null }> } };

export type UpdateItemFromCartMutationVariables = Schema.Exact<{
  productId: Schema.Scalars['String']['input'];
  quantity?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
}>;


export type UpdateItemFromCartMutation = { __typename?: 'Mutation', updateItemFromCart: { __typename?: 'Cart', id: string, items: Array<{ __typename?: 'CartItem', id: string, quantity: number | null }> } };

export type DeleteItemsFromCartMutationVariables = Schema.Exact<{
  productIds?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
}>;


export type DeleteItemsFromCartMutation = { __typename?: 'Mutation', deleteItemsFromCart: { __typename?: 'Cart', id: string, items: Array<{ __typename?: 'CartItem', id: string, quantity: number | null }> } };

export type GetCategoryListQueryVariables = Schema.Exact<{ [key: string]: never; }>;


export type GetCategoryListQuery = { __typename?: 'Query', getCategoryList: Array<{ __typename?: 'CategoryListItem', id: string, name: string, appScreen: { __typename?: 'AppScreen', title: string | null, type: Schema.AppScreenType | null, value: { __typename?: 'AppScreenValue', brand: string | null, path: string | null, tag: string | null, skuCode: string | null, eventId: string | null } | null } | null, banner: { __typename?: 'CategoryPicture', image: string | null, appScreen: { __typename?: 'AppScreen', title: string | null, type: Schema.AppScreenType | null, value: { __typename?: 'AppScreenValue', brand: string | null, path: string | null, tag: string | null, skuCode: string | null, eventId: string | null } | null } | null } | null, brands: Array<{ __typename?: 'CategoryBrand', image: string, name: string, appScreen: { __typename?: 'AppScreen', title: string | null, type: Schema.AppScreenType | null, value: { __typename?: 'AppScreenValue', brand: string | null, path: string | null, tag: string | null, skuCode: string | null, eventId: string | null } | null } | null }>, categories: Array<{ __typename?: 'CategoryEntry', name: string, appScreen: { __typename?: 'AppScreen', title: string | null, type: Schema.AppScreenType | null, value: { __typename?: 'AppScreenValue', brand: string | null, path: string | null, tag: string | null } | null } | null }>, children: Array<{ __typename?: 'CategoryEntry', name: string, appScreen: { __typename?: 'AppScreen', title: string | null, type: Schema.AppScreenType | null, value: { __typename?: 'AppScreenValue', brand: string | null, path: string | null, tag: string | null, skuCode: string | null, eventId: string | null } | null } | null, children: Array<{ __typename?: 'CategoryEntry', name: string, appScreen: { __typename?: 'AppScreen', title: string | null, type: Schema.AppScreenType | null, value: { __typename?: 'AppScreenValue', brand: string | null, path: string | null, tag: string | null, skuCode: string | null, eventId: string | null } | null } | null }> }>, skus: Array<{ __typename?: 'CategoryPicture', image: string | null, appScreen: { __typename?: 'AppScreen', title: string | null, type: Schema.AppScreenType | null, value: { __typename?: 'AppScreenValue', brand: string | null, path: string | null, tag: string | null, skuCode: string | null, eventId: string | null } | null } | null }> }> };

export type CheckoutTypeFragment = { __typename?: 'CheckoutTypeOption', isEnabled: boolean, disabledText: string | null, type: Schema.CheckoutTypeOptionType, text: string, fees: Array<{ __typename?: 'CheckoutFee', isSelected: boolean, fee: number | null, range: { __typename?: 'CheckoutFeeRange', max: number | null, min: number | null } | null, weight: { __typename?: 'CheckoutFeeWeight', min: number | null, max: number | null } | null }> | null, stores: Array<{ __typename?: 'CheckoutStore', name: string, warning: string | null, dropship: { __typename?: 'CheckoutStoreDropship', fee: number | null, isAllow: boolean } | null, options: Array<{ __typename?: 'CheckoutStoreOption', id: string, disabledText: string | null, isEnabled: boolean, isSelected: boolean, outboundBranchId: string | null, stockBranchId: string, stockBranchName: string, text: string, totalDisabledSku: number | null, totalEnabledSku: number, totalSku: number, type: Schema.CheckoutStoreOptionType, warningText: string | null, skuList: Array<{ __typename?: 'CheckoutStoreOptionSku', id: string, isEnabled: boolean, stockValue: number | null, price: number | null, subtotal: number | null, weight: number | null, totalWeight: number | null }>, legacy: { __typename?: 'CheckoutStoreOptionLegacy', outboundBranchId: number | null, salesBranchId: number | null, stockBranchId: number | null } | null }> }> };

export type GetCheckoutOptionsMutationVariables = Schema.Exact<{
  input: Schema.CheckoutRequestInput;
}>;


export type GetCheckoutOptionsMutation = { __typename?: 'Mutation', getCheckoutOptions: { __typename?: 'CheckoutOption', announcements: Array<string>, selfRequestType: Schema.CheckoutOptionSelfRequestType | null, online: { __typename?: 'CheckoutTypeOption', isEnabled: boolean, disabledText: string | null, type: Schema.CheckoutTypeOptionType, text: string, fees: Array<{ __typename?: 'CheckoutFee', isSelected: boolean, fee: number | null, range: { __typename?: 'CheckoutFeeRange', max: number | null, min: number | null } | null, weight: { __typename?: 'CheckoutFeeWeight', min: number | null, max: number | null } | null }> | null, stores: Array<{ __typename?: 'CheckoutStore', name: string, warning: string | null, dropship: { __typename?: 'CheckoutStoreDropship', fee: number | null, isAllow: boolean } | null, options: Array<{ __typename?: 'CheckoutStoreOption', id: string, disabledText: string | null, isEnabled: boolean, isSelected: boolean, outboundBranchId: string | null, stockBranchId: string, stockBranchName: string, text: string, totalDisabledSku: number | null, totalEnabledSku: number, totalSku: number, type: Schema.CheckoutStoreOptionType, warningText: string | null, skuList: Array<{ __typename?: 'CheckoutStoreOptionSku', id: string, isEnabled: boolean, stockValue: number | null, price: number | null, subtotal: number | null, weight: number | null, totalWeight: number | null }>, legacy: { __typename?: 'CheckoutStoreOptionLegacy', outboundBranchId: number | null, salesBranchId: number | null, stockBranchId: number | null } | null }> }> } | null, pickup: { __typename?: 'CheckoutTypeOption', isEnabled: boolean, disabledText: string | null, type: Schema.CheckoutTypeOptionType, text: string, fees: Array<{ __typename?: 'CheckoutFee', isSelected: boolean, fee: number | null, range: { __typename?: 'CheckoutFeeRange', max: number | null, min: number | null } | null, weight: { __typename?: 'CheckoutFeeWeight', min: number | null, max: number | null } | null }> | null, stores: Array<{ __typename?: 'CheckoutStore', name: string, warning: string | null, dropship: { __typename?: 'CheckoutStoreDropship', fee: number | null, isAllow: boolean } | null, options: Array<{ __typename?: 'CheckoutStoreOption', id: string, disabledText: string | null, isEnabled: boolean, isSelected: boolean, outboundBranchId: string | null, stockBranchId: string, stockBranchName: string, text: string, totalDisabledSku: number | null, totalEnabledSku: number, totalSku: number, type: Schema.CheckoutStoreOptionType, warningText: string | null, skuList: Array<{ __typename?: 'CheckoutStoreOptionSku', id: string, isEnabled: boolean, stockValue: number | null, price: number | null, subtotal: number | null, weight: number | null, totalWeight: number | null }>, legacy: { __typename?: 'CheckoutStoreOptionLegacy', outboundBranchId: number | null, salesBranchId: number | null, stockBranchId: number | null } | null }> }> } | null, cod: { __typename?: 'CheckoutTypeOption', isEnabled: boolean, disabledText: string | null, type: Schema.CheckoutTypeOptionType, text: string, fees: Array<{ __typename?: 'CheckoutFee', isSelected: boolean, fee: number | null, range: { __typename?: 'CheckoutFeeRange', max: number | null, min: number | null } | null, weight: { __typename?: 'CheckoutFeeWeight', min: number | null, max: number | null } | null }> | null, stores: Array<{ __typename?: 'CheckoutStore', name: string, warning: string | null, dropship: { __typename?: 'CheckoutStoreDropship', fee: number | null, isAllow: boolean } | null, options: Array<{ __typename?: 'CheckoutStoreOption', id: string, disabledText: string | null, isEnabled: boolean, isSelected: boolean, outboundBranchId: string | null, stockBranchId: string, stockBranchName: string, text: string, totalDisabledSku: number | null, totalEnabledSku: number, totalSku: number, type: Schema.CheckoutStoreOptionType, warningText: string | null, skuList: Array<{ __typename?: 'CheckoutStoreOptionSku', id: string, isEnabled: boolean, stockValue: number | null, price: number | null, subtotal: number | null, weight: number | null, totalWeight: number | null }>, legacy: { __typename?: 'CheckoutStoreOptionLegacy', outboundBranchId: number | null, salesBranchId: number | null, stockBranchId: number | null } | null }> }> } | null } };

export type GetOnlineDataMutationVariables = Schema.Exact<{
  requestBody: Schema.CheckoutOnlineRequestInput;
}>;


export type GetOnlineDataMutation = { __typename?: 'Mutation', getOnlineData: { __typename?: 'OnlineData', totalWeight: number, list: Array<{ __typename?: 'OnlineDataItem', day: string | null, fee: number | null, information: string | null, name: string, totalFee: number | null, totalWeight: number | null, code: string, warningCode: Schema.CheckoutOnlineDataItemWarningCode | null }> } };

export type GetCheckoutCodDataMutationVariables = Schema.Exact<{
  requestBody: Schema.CheckoutCodRequestInput;
}>;


export type GetCheckoutCodDataMutation = { __typename?: 'Mutation', getCheckoutCodData: { __typename?: 'CheckoutCodData', fee: number | null, weight: { __typename?: 'CheckoutFeeWeight', max: number | null, min: number | null } | null } };

export type ValidateCheckoutVoucherMutationVariables = Schema.Exact<{
  requestBody: Schema.ValidateCheckoutVoucherRequestInput;
}>;


export type ValidateCheckoutVoucherMutation = { __typename?: 'Mutation', validateCheckoutVoucher: { __typename?: 'CheckoutVoucher', deliveryTypeCode: string | null, discountDeliveryPrice: number | null, discountSkuPrice: number | null } };

export type ValidateCheckoutOptionMutationVariables = Schema.Exact<{
  requestBody: Schema.ValidateCheckoutRequestInput;
}>;


export type ValidateCheckoutOptionMutation = { __typename?: 'Mutation', validateCheckoutOption: { __typename?: 'CheckoutValidation', checkoutUrl: string | null, checkoutUrlV2: string | null } };

export type ValidateSsdMutationVariables = Schema.Exact<{
  requestBody: Schema.ValidateSsdInput;
}>;


export type ValidateSsdMutation = { __typename?: 'Mutation', validateSsd: { __typename?: 'SsdStore', name: string } };

export type CheckoutSsdMutationVariables = Schema.Exact<{
  input: Schema.CheckoutCheckoutSsdInput;
}>;


export type CheckoutSsdMutation = { __typename?: 'Mutation', checkoutSsd: { __typename?: 'Outcome', isSuccess: boolean } };

export type CheckoutOnlineStandardMutationVariables = Schema.Exact<{
  input: Schema.CheckoutOnlineStandardInput;
}>;


export type CheckoutOnlineStandardMutation = { __typename?: 'Mutation', checkoutOnlineStandard: { __typename?: 'CheckoutResult', depositActivityId: string | null, order: { __typename?: 'Order', id: string, code: string } | null } };

export type CheckoutOnlineDropshipMutationVariables = Schema.Exact<{
  input: Schema.CheckoutOnlineDropshipInput;
}>;


export type CheckoutOnlineDropshipMutation = { __typename?: 'Mutation', checkoutOnlineDropship: { __typename?: 'CheckoutResult', depositActivityId: string | null, order: { __typename?: 'Order', id: string, code: string } | null } };

export type CheckoutPickupMutationVariables = Schema.Exact<{
  input: Schema.CheckoutPickupInput;
}>;


export type CheckoutPickupMutation = { __typename?: 'Mutation', checkoutPickup: { __typename?: 'CheckoutResult', depositActivityId: string | null, order: { __typename?: 'Order', id: string, code: string } | null } };

export type CheckoutCodMutationVariables = Schema.Exact<{
  input: Schema.CheckoutCodInput;
}>;


export type CheckoutCodMutation = { __typename?: 'Mutation', checkoutCOD: { __typename?: 'CheckoutResult', order: { __typename?: 'Order', id: string, code: string } | null } };

export type CheckoutEventMutationVariables = Schema.Exact<{
  input: Schema.CheckoutEventInput;
}>;


export type CheckoutEventMutation = { __typename?: 'Mutation', checkoutEvent: { __typename?: 'CheckoutResult', depositActivityId: string | null, order: { __typename?: 'Order', id: string, code: string } | null } };

export type DepositActivityFragment = { __typename?: 'DepositActivity', id: string, createdAt: number, status: Schema.DepositActivityStatus, type: Schema.DepositActivityType, value: number, order: { __typename?: 'DepositOrder', code: string } | null, branch: { __typename?: 'DepositBranch', id: string, name: string } | null, withdrawal: { __typename?: 'DepositWithdrawal', bank: { __typename?: 'WithdrawalBank', idv1: Schema.Id2, name: string } | null, bankAccount: { __typename?: 'WithdrawalBankAccount', owner: string, number: string } | null } | null };

export type AllHistoryDepositActivitiesQueryVariables = Schema.Exact<{
  branchId: Schema.Scalars['String']['input'];
  page?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  type?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  startDate?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  endDate?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
}>;


export type AllHistoryDepositActivitiesQuery = { __typename?: 'Query', allHistoryDepositActivities: { __typename?: 'DepositActivityConnection', edges: Array<{ __typename?: 'DepositActivity', id: string, createdAt: number, status: Schema.DepositActivityStatus, type: Schema.DepositActivityType, value: number, order: { __typename?: 'DepositOrder', code: string } | null, branch: { __typename?: 'DepositBranch', id: string, name: string } | null, withdrawal: { __typename?: 'DepositWithdrawal', bank: { __typename?: 'WithdrawalBank', idv1: Schema.Id2, name: string } | null, bankAccount: { __typename?: 'WithdrawalBankAccount', owner: string, number: string } | null } | null }>, pageInfo: { __typename?: 'PageInfo', currentPage: number | null, hasNextPage: boolean, totalPage: number | null } | null } };

export type AllDepositBalancesQueryVariables = Schema.Exact<{ [key: string]: never; }>;


export type AllDepositBalancesQuery = { __typename?: 'Query', allDepositBalances: { __typename?: 'DepositBalanceConnection', edges: Array<{ __typename?: 'DepositBalance', isUserWithdrawable: boolean, value: number | null, branch: { __typename?: 'DepositBranch', id: string, name: string } | null }>, pageInfo: { __typename?: 'PageInfo', currentPage: number | null, hasNextPage: boolean, totalPage: number | null } | null } };

export type DepositBalanceByBranchIdQueryVariables = Schema.Exact<{
  branchId: Schema.Scalars['String']['input'];
}>;


export type DepositBalanceByBranchIdQuery = { __typename?: 'Query', depositBalanceByBranchId: { __typename?: 'DepositBalance', isUserWithdrawable: boolean, value: number | null, branch: { __typename?: 'DepositBranch', id: string, name: string } | null } | null };

export type AllPendingDepositActivitiesQueryVariables = Schema.Exact<{
  branchId: Schema.Scalars['String']['input'];
}>;


export type AllPendingDepositActivitiesQuery = { __typename?: 'Query', allPendingDepositActivities: { __typename?: 'DepositActivityConnection', edges: Array<{ __typename?: 'DepositActivity', id: string, createdAt: number, status: Schema.DepositActivityStatus, type: Schema.DepositActivityType, value: number, order: { __typename?: 'DepositOrder', code: string } | null, branch: { __typename?: 'DepositBranch', id: string, name: string } | null, withdrawal: { __typename?: 'DepositWithdrawal', bank: { __typename?: 'WithdrawalBank', idv1: Schema.Id2, name: string } | null, bankAccount: { __typename?: 'WithdrawalBankAccount', owner: string, number: string } | null } | null }> } };

export type ProcessingDepositByIdQueryVariables = Schema.Exact<{
  processingDepositByIdId: Schema.Scalars['String']['input'];
}>;


export type ProcessingDepositByIdQuery = { __typename?: 'Query', processingDepositById: { __typename?: 'DepositActivity', id: string, status: Schema.DepositActivityStatus, type: Schema.DepositActivityType, order: { __typename?: 'DepositOrder', code: string, id: string } | null } };

export type CancelDepositActivityMutationVariables = Schema.Exact<{
  requestBody: Schema.DepositActivityCancelDepositActivityInput;
}>;


export type CancelDepositActivityMutation = { __typename?: 'Mutation', cancelDepositActivity: { __typename?: 'DepositActivity', id: string, type: Schema.DepositActivityType } };

export type AcceptDepositActivityMutationVariables = Schema.Exact<{
  requestBody: Schema.DepositActivityAcceptDepositActivityInput;
}>;


export type AcceptDepositActivityMutation = { __typename?: 'Mutation', acceptDepositActivity: { __typename?: 'DepositActivity', id: string } | null };

export type AddDepositActivityWithdrawalMutationVariables = Schema.Exact<{
  requestBody: Schema.DepositActivityAddDepositActivityWithdrawalInput;
}>;


export type AddDepositActivityWithdrawalMutation = { __typename?: 'Mutation', addDepositActivityWithdrawal: { __typename?: 'DepositActivity', id: string } | null };

export type GetHomeDataQueryVariables = Schema.Exact<{
  homeDataTypes: Array<Schema.HomeDataTypesListItem> | Schema.HomeDataTypesListItem;
}>;


export type GetHomeDataQuery = { __typename?: 'Query', getHomeData: { __typename?: 'HomeData', announcement: Array<{ __typename?: 'HomeAnnouncement', link: string | null, message: string }> | null, banner: { __typename?: 'HomeBanner', side: Array<{ __typename?: 'HomeLink', link: string | null, image: string, title: string }>, slide: Array<{ __typename?: 'HomeLink', link: string | null, image: string, title: string, appScreen: { __typename?: 'AppScreen', title: string | null, type: Schema.AppScreenType | null, value: { __typename?: 'AppScreenValue', brand: string | null, eventId: string | null, path: string | null, skuCode: string | null, tag: string | null } | null } | null }>, sideMedium: Array<{ __typename?: 'HomeLink', image: string, link: string | null, title: string }> } | null, categoryPopular: Array<{ __typename?: 'HomeLink', title: string, link: string | null, image: string, appScreen: { __typename?: 'AppScreen', type: Schema.AppScreenType | null, title: string | null, value: { __typename?: 'AppScreenValue', tag: string | null, path: string | null, brand: string | null, skuCode: string | null, eventId: string | null } | null } | null }> | null, torvakValue: Array<{ __typename?: 'HomeLink', title: string, link: string | null, image: string, appScreen: { __typename?: 'AppScreen', type: Schema.AppScreenType | null, title: string | null, value: { __typename?: 'AppScreenValue', tag: string | null, path: string | null, brand: string | null, skuCode: string | null, eventId: string | null } | null } | null }> | null, longBanner: { __typename?: 'HomeLongBanner', link: string | null, mobileImage: string | null, webImage: string | null } | null, mostSearch: Array<{ __typename?: 'HomeMostSearch', totalProduct: number | null, title: string, link: string, image: string }> | null, parade: { __typename?: 'HomeParade', title: string, link: string | null, type: Schema.HomeParadeType, countdown: { __typename?: 'Countdown', end: number, start: number } | null, items: Array<{ __typename?: 'HomeParadeItem', id: string, imageUrl: string | null, link: string, stockPercent: number | null, stockType: Schema.EventStockType | null, stockTypeText: string | null, price: { __typename?: 'ProductListPrice', bottom: number | null, discount: string, top: number | null } | null }> } | null, videoShopping: Array<{ __typename?: 'VideoShoppingList', id: string, pageUrl: string, thumbnailUrl: string, title: string }> | null } };

export type CurrentAuthenticatedMemberQueryVariables = Schema.Exact<{ [key: string]: never; }>;


export type CurrentAuthenticatedMemberQuery = { __typename?: 'Query', currentAuthenticatedMember: { __typename?: 'Member', email: string, id: string, memberType: Schema.MemberType | null, name: string, telephone: string | null, isPhoneVerified: boolean } };

export type UpdateNameCurrentAuthenticatedMemberMutationVariables = Schema.Exact<{
  name: Schema.Scalars['String']['input'];
}>;


export type UpdateNameCurrentAuthenticatedMemberMutation = { __typename?: 'Mutation', updateNameCurrentAuthenticatedMember: { __typename?: 'Member', id: string, name: string } };

export type UpdatePhoneCurrentAuthenticatedMemberMutationVariables = Schema.Exact<{
  telephone: Schema.Scalars['String']['input'];
}>;


export type UpdatePhoneCurrentAuthenticatedMemberMutation = { __typename?: 'Mutation', updatePhoneCurrentAuthenticatedMember: { __typename?: 'Member', id: string, telephone: string | null, isPhoneVerified: boolean } };

export type UpdatePhoneMemberMutationVariables = Schema.Exact<{
  requestBody: Schema.MembersMeUpdatePhoneCurrentAuthenticatedMemberInput;
}>;


export type UpdatePhoneMemberMutation = { __typename?: 'Mutation', updatePhoneCurrentAuthenticatedMember: { __typename?: 'Member', id: string, telephone: string | null, isPhoneVerified: boolean } };

export type UpdateEmailCurrentAuthenticatedMemberMutationVariables = Schema.Exact<{
  email: Schema.Scalars['String']['input'];
  password: Schema.Scalars['String']['input'];
}>;


export type UpdateEmailCurrentAuthenticatedMemberMutation = { __typename?: 'Mutation', updateEmailCurrentAuthenticatedMember: { __typename?: 'Member', id: string, email: string } };

export type ConfirmEmailUpdateCurrentAuthenticatedMemberMutationVariables = Schema.Exact<{
  code: Schema.Scalars['String']['input'];
}>;


export type ConfirmEmailUpdateCurrentAuthenticatedMemberMutation = { __typename?: 'Mutation', confirmEmailUpdateCurrentAuthenticatedMember: { __typename?: 'Member', id: string, email: string } };

export type ActivateCurrentAuthenticatedMemberMutationMutationVariables = Schema.Exact<{
  pin: Schema.Scalars['String']['input'];
}>;


export type ActivateCurrentAuthenticatedMemberMutationMutation = { __typename?: 'Mutation', activateCurrentAuthenticatedMember: { __typename?: 'Member', id: string } };

export type CodeByActivationMemberLinkQueryVariables = Schema.Exact<{
  link: Schema.Scalars['String']['input'];
}>;


export type CodeByActivationMemberLinkQuery = { __typename?: 'Query', codeByActivationMemberLink: { __typename?: 'ActivationCode', unpackedCode: string } };

export type PostSocialAuthenticateMutationVariables = Schema.Exact<{ [key: string]: never; }>;


export type PostSocialAuthenticateMutation = { __typename?: 'Mutation', postSocialAuthenticate: boolean | null };

export type LinkedEmailBySocialAccountQueryVariables = Schema.Exact<{
  cognitoUsername: Schema.Scalars['String']['input'];
  socialEmail: Schema.Scalars['String']['input'];
}>;


export type LinkedEmailBySocialAccountQuery = { __typename?: 'Query', linkedEmailBySocialAccount: { __typename?: 'LinkedEmail', email: string } | null };

export type SubscribeNewsletterMutationVariables = Schema.Exact<{
  email: Schema.Scalars['String']['input'];
}>;


export type SubscribeNewsletterMutation = { __typename?: 'Mutation', subscribeNewsletter: boolean | null };

export type ResetMemberPasswordMutationVariables = Schema.Exact<{
  code: Schema.Scalars['String']['input'];
  newPassword: Schema.Scalars['String']['input'];
  confirmNewPassword: Schema.Scalars['String']['input'];
}>;


export type ResetMemberPasswordMutation = { __typename?: 'Mutation', resetMemberPassword: { __typename?: 'PasswordReset', email: string } | null };

export type DeleteAuthenticatedMemberMutationVariables = Schema.Exact<{ [key: string]: never; }>;


export type DeleteAuthenticatedMemberMutation = { __typename?: 'Mutation', deleteAuthenticatedMember: { __typename?: 'Member', id: string, email: string } | null };

export type ValidateDeleteAuthenticatedMemberMutationVariables = Schema.Exact<{
  requestBody: Schema.MembersMeValidateDeleteAuthenticatedMemberInput;
}>;


export type ValidateDeleteAuthenticatedMemberMutation = { __typename?: 'Mutation', validateDeleteAuthenticatedMember: { __typename?: 'MemberOutcome', success: boolean } };

export type ConfirmDeleteAuthenticatedMemberMutationVariables = Schema.Exact<{
  requestBody: Schema.MembersMeConfirmDeleteAuthenticatedMemberInput;
}>;


export type ConfirmDeleteAuthenticatedMemberMutation = { __typename?: 'Mutation', confirmDeleteAuthenticatedMember: { __typename?: 'MemberOutcome', success: boolean } };

export type CreateMemberOtpMutationVariables = Schema.Exact<{
  requestBody: Schema.CreateMemberOtpRequestInput;
}>;


export type CreateMemberOtpMutation = { __typename?: 'Mutation', createMemberOtp: { __typename?: 'OtpLimits', maxRequest: number, requestInterval: number, requestPenaltyTime: number } };

export type GetMemberOtpMutationVariables = Schema.Exact<{
  requestBody: Schema.CreateMemberOtpRequestInput;
}>;


export type GetMemberOtpMutation = { __typename?: 'Mutation', getMemberOtp: { __typename?: 'OtpLimits', maxRequest: number, requestInterval: number, requestPenaltyTime: number } };

export type CreateMemberOtpEmailMutationVariables = Schema.Exact<{ [key: string]: never; }>;


export type CreateMemberOtpEmailMutation = { __typename?: 'Mutation', createMemberOtpEmail: { __typename?: 'OtpLimits', maxRequest: number, requestInterval: number, requestPenaltyTime: number } };

export type GetMemberOtpEmailMutationVariables = Schema.Exact<{ [key: string]: never; }>;


export type GetMemberOtpEmailMutation = { __typename?: 'Mutation', getMemberOtpEmail: { __typename?: 'OtpLimits', maxRequest: number, requestInterval: number, requestPenaltyTime: number } };

export type VerifyMemberOtpMutationVariables = Schema.Exact<{
  requestBody: Schema.VerifyMemberOtpRequestInput;
}>;


export type VerifyMemberOtpMutation = { __typename?: 'Mutation', verifyMemberOtp: { __typename?: 'Outcome', isSuccess: boolean } };

export type VerifyMemberOtpEmailMutationVariables = Schema.Exact<{
  requestBody: Schema.VerifyMemberOtpEmailRequestInput;
}>;


export type VerifyMemberOtpEmailMutation = { __typename?: 'Mutation', verifyMemberOtpEmail: { __typename?: 'Outcome', isSuccess: boolean } };

export type ValidatePhoneNumberMutationVariables = Schema.Exact<{
  requestBody: Schema.MembersMeValidatePhoneNumberInput;
}>;


export type ValidatePhoneNumberMutation = { __typename?: 'Mutation', validatePhoneNumber: { __typename?: 'MemberOutcome', success: boolean } };

export type OrderDetailFragment = { __typename?: 'Order', id: string, legacyId: number, code: string, createdAt: number | null, isHandledByKordavi: boolean, waitingPaymentExpiredAt: number | null, total: number | null, isDropship: boolean, salesBranchName: string, outboundBranchName: string | null, stockBranchName: string | null, type: { __typename?: 'OrderType', id: Schema.OrderTypeId } | null, items: Array<{ __typename?: 'OrderItem', id: string, imageUrl: string | null, name: string, quantity: number | null, weight: number | null, price: { __typename?: 'ProductListPrice', bottom: number | null, discount: string, top: number | null } | null, guarantee: { __typename?: 'OrderGuarantee', expiredAt: number | null, isDownloadable: boolean } | null }>, state: { __typename?: 'OrderState', isCancelable: boolean, isCancelled: boolean, isCompleted: boolean, isFinished: boolean, isNeedPaymentConfirmation: boolean } | null, status: { __typename?: 'OrderStatus', id: string, name: string, title: string, color: { __typename?: 'OrderStatusColor', background: string, text: string } | null } | null, detail: { __typename?: 'OrderDetail', totalBox: number | null, isPickupOnline: boolean, cod: { __typename?: 'OrderCodDelivery', address: { __typename?: 'OrderAddress', address: string, cityName: string, provinceName: string, receiver: string, telephone: string, postalCode: string } | null } | null, online: { __typename?: 'OrderOnlineDelivery', airWaybillCode: string | null, deliveryType: string | null, address: { __typename?: 'OrderAddress', address: string, cityName: string, provinceName: string, receiver: string, telephone: string, postalCode: string } | null } | null, pickupInformation: { __typename?: 'OrderPickupInformation', name: string, address: string, branchId: string, readableId: string, geocode: { __typename?: 'Geocode', latitude: number, longitude: number } | null } | null, totalInformation: { __typename?: 'OrderTotalInformation', additional: number | null, dropship: number | null, insurance: number | null, items: number | null, shipping: number | null, voucher: number | null } | null, pickupOnlineHistory: { __typename?: 'OrderPickupHistory', pickedBoxCount: number | null, unpickedBoxCount: number | null, list: Array<{ __typename?: 'OrderPickupEntry', createdAt: number, pickerName: string, pickerNumber: number | null, pickerTelephone: string, totalBox: number | null, details: Array<{ __typename?: 'OrderPickupBox', boxCode: string }> }> } | null, pickup: { __typename?: 'OrderPickup', code: string | null } | null } | null, paymentInformation: { __typename?: 'OrderPaymentInformation', totalPayment: number | null, paidAt: number | null, billing: { __typename?: 'OrderBilling', value: number | null, method: { __typename?: 'OrderBillingPaymentMethod', idv1: Schema.OrderBillingPaymentMethodId | null, name: string } | null } | null, deposit: { __typename?: 'OrderDeposit', isConfirmed: boolean, value: number | null, usage: number | null } | null, bankTransfer: { __typename?: 'OrderBankTransfer', uniqueCode: { __typename?: 'OrderUniqueCode', code: number | null, total: number | null } | null, bankAccounts: Array<{ __typename?: 'BankAccount', id: string, name: string, accountNumber: string, bank: { __typename?: 'Bank', idv1: Schema.BankId, name: string, image: string } | null }> } | null } | null };

export type OrderDetailHistoryFragment = { __typename?: 'Order', id: string, status: { __typename?: 'OrderStatus', id: string, name: string, title: string, color: { __typename?: 'OrderStatusColor', background: string, text: string } | null } | null, detail: { __typename?: 'OrderDetail', pickupInformation: { __typename?: 'OrderPickupInformation', name: string, address: string, branchId: string, geocode: { __typename?: 'Geocode', latitude: number, longitude: number } | null } | null } | null };

export type AllOrdersQueryVariables = Schema.Exact<{
  code?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  end?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  start?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  statusId?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  typeId?: Schema.InputMaybe<Schema.TypeId>;
  page?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  limit?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
}>;


export type AllOrdersQuery = { __typename?: 'Query', allOrders: { __typename?: 'OrderConnection', pageInfo: { __typename?: 'PageInfo', currentPage: number | null, hasNextPage: boolean, hasPreviousPage: boolean, limit: number, total: number | null, totalPage: number | null } | null, edges: Array<{ __typename?: 'Order', code: string, id: string, total: number | null, waitingPaymentExpiredAt: number | null, createdAt: number | null, isDropship: boolean, status: { __typename?: 'OrderStatus', id: string, name: string, title: string, color: { __typename?: 'OrderStatusColor', background: string, text: string } | null } | null, detail: { __typename?: 'OrderDetail', totalInformation: { __typename?: 'OrderTotalInformation', items: number | null } | null } | null, type: { __typename?: 'OrderType', id: Schema.OrderTypeId } | null, paymentInformation: { __typename?: 'OrderPaymentInformation', bankTransfer: { __typename?: 'OrderBankTransfer', uniqueCode: { __typename?: 'OrderUniqueCode', code: number | null } | null } | null } | null }> } };

export type AllOrderStatusListQueryVariables = Schema.Exact<{ [key: string]: never; }>;


export type AllOrderStatusListQuery = { __typename?: 'Query', allOrderStatusList: { __typename?: 'OrderStatusListConnection', edges: Array<{ __typename?: 'OrderStatusList', name: string, id: Schema.TypeId, status: Array<{ __typename?: 'OrderStatusChoice', name: string, id: string }> }> } };

export type OrderByCodeQueryVariables = Schema.Exact<{
  code: Schema.Scalars['String']['input'];
}>;


export type OrderByCodeQuery = { __typename?: 'Query', orderByCode: { __typename?: 'Order', id: string, legacyId: number, code: string, createdAt: number | null, isHandledByKordavi: boolean, waitingPaymentExpiredAt: number | null, total: number | null, isDropship: boolean, salesBranchName: string, outboundBranchName: string | null, stockBranchName: string | null, type: { __typename?: 'OrderType', id: Schema.OrderTypeId } | null, items: Array<{ __typename?: 'OrderItem', id: string, imageUrl: string | null, name: string, quantity: number | null, weight: number | null, price: { __typename?: 'ProductListPrice', bottom: number | null, discount: string, top: number | null } | null, guarantee: { __typename?: 'OrderGuarantee', expiredAt: number | null, isDownloadable: boolean } | null }>, state: { __typename?: 'OrderState', isCancelable: boolean, isCancelled: boolean, isCompleted: boolean, isFinished: boolean, isNeedPaymentConfirmation: boolean } | null, status: { __typename?: 'OrderStatus', id: string, name: string, title: string, color: { __typename?: 'OrderStatusColor', background: string, text: string } | null } | null, detail: { __typename?: 'OrderDetail', totalBox: number | null, isPickupOnline: boolean, cod: { __typename?: 'OrderCodDelivery', address: { __typename?: 'OrderAddress', address: string, cityName: string, provinceName: string, receiver: string, telephone: string, postalCode: string } | null } | null, online: { __typename?: 'OrderOnlineDelivery', airWaybillCode: string | null, deliveryType: string | null, address: { __typename?: 'OrderAddress', address: string, cityName: string, provinceName: string, receiver: string, telephone: string, postalCode: string } | null } | null, pickupInformation: { __typename?: 'OrderPickupInformation', name: string, address: string, branchId: string, readableId: string, geocode: { __typename?: 'Geocode', latitude: number, longitude: number } | null } | null, totalInformation: { __typename?: 'OrderTotalInformation', additional: number | null, dropship: number | null, insurance: number | null, items: number | null, shipping: number | null, voucher: number | null } | null, pickupOnlineHistory: { __typename?: 'OrderPickupHistory', pickedBoxCount: number | null, unpickedBoxCount: number | null, list: Array<{ __typename?: 'OrderPickupEntry', createdAt: number, pickerName: string, pickerNumber: number | null, pickerTelephone: string, totalBox: number | null, details: Array<{ __typename?: 'OrderPickupBox', boxCode: string }> }> } | null, pickup: { __typename?: 'OrderPickup', code: string | null } | null } | null, paymentInformation: { __typename?: 'OrderPaymentInformation', totalPayment: number | null, paidAt: number | null, billing: { __typename?: 'OrderBilling', value: number | null, method: { __typename?: 'OrderBillingPaymentMethod', idv1: Schema.OrderBillingPaymentMethodId | null, name: string } | null } | null, deposit: { __typename?: 'OrderDeposit', isConfirmed: boolean, value: number | null, usage: number | null } | null, bankTransfer: { __typename?: 'OrderBankTransfer', uniqueCode: { __typename?: 'OrderUniqueCode', code: number | null, total: number | null } | null, bankAccounts: Array<{ __typename?: 'BankAccount', id: string, name: string, accountNumber: string, bank: { __typename?: 'Bank', idv1: Schema.BankId, name: string, image: string } | null }> } | null } | null } };

export type OrderHistoryByCodeQueryVariables = Schema.Exact<{
  code: Schema.Scalars['String']['input'];
}>;


export type OrderHistoryByCodeQuery = { __typename?: 'Query', orderByCode: { __typename?: 'Order', id: string, status: { __typename?: 'OrderStatus', id: string, name: string, title: string, color: { __typename?: 'OrderStatusColor', background: string, text: string } | null } | null, detail: { __typename?: 'OrderDetail', pickupInformation: { __typename?: 'OrderPickupInformation', name: string, address: string, branchId: string, geocode: { __typename?: 'Geocode', latitude: number, longitude: number } | null } | null } | null } };

export type OrderLogByCodeQueryVariables = Schema.Exact<{
  code: Schema.Scalars['String']['input'];
}>;


export type OrderLogByCodeQuery = { __typename?: 'Query', orderByCode: { __typename?: 'Order', code: string, id: string, log: Array<{ __typename?: 'OrderLog', createdAt: number | null, id: string, status: { __typename?: 'OrderLogStatus', id: string, information: string, name: string, title: string } | null }> } };

export type CancelOrderByCodeMutationVariables = Schema.Exact<{
  requestBody: Schema.OrderCancelOrderByCodeInput;
}>;


export type CancelOrderByCodeMutation = { __typename?: 'Mutation', cancelOrderByCode: { __typename?: 'Order', code: string, id: string } };

export type PageInfoFragment = { __typename?: 'PageInfo', currentPage: number | null, hasNextPage: boolean };

export type PageInfoWithTotalFragment = { __typename?: 'PageInfo', hasPreviousPage: boolean, limit: number, totalPage: number | null, total: number | null, currentPage: number | null, hasNextPage: boolean };

export type CurrentAuthenticatedMemberPinQueryVariables = Schema.Exact<{ [key: string]: never; }>;


export type CurrentAuthenticatedMemberPinQuery = { __typename?: 'Query', currentAuthenticatedMemberPIN: { __typename?: 'PIN', id: string, status: Schema.PinStatus | null } };

export type AddPinTokenMutationVariables = Schema.Exact<{
  requestBody: Schema.PinTokenRequestInput;
}>;


export type AddPinTokenMutation = { __typename?: 'Mutation', addPINToken: { __typename?: 'PINToken', token: string } };

export type AddPinVerificationCodeMutationVariables = Schema.Exact<{ [key: string]: never; }>;


export type AddPinVerificationCodeMutation = { __typename?: 'Mutation', addPINVerificationCode: { __typename?: 'PINVerificationCode', id: string } };

export type AddPinVerificationMutationVariables = Schema.Exact<{
  requestBody: Schema.PinVerificationRequestInput;
}>;


export type AddPinVerificationMutation = { __typename?: 'Mutation', addPINVerification: { __typename?: 'PINToken', token: string } };

export type AddPinMutationVariables = Schema.Exact<{
  requestBody: Schema.PinAddRequestInput;
}>;


export type AddPinMutation = { __typename?: 'Mutation', addPIN: { __typename?: 'PIN', id: string, status: Schema.PinStatus | null } };

export type ProductDetailFragment = { __typename?: 'Product', id: string, name: string, rating: number | null, categoryIds: Array<string>, reviewTotal: number | null, weight: { __typename?: 'Weight', unit: string, value: number | null } | null, detail: { __typename?: 'ProductDetail', id: string, boxItem: string | null, info: string | null, displayVideoUrls: Array<string>, guideUrl: string | null, content: string | null, videoUrls: Array<string> | null, warranty: string | null, warrantyInfo: string | null, brand: { __typename?: 'ProductBrand', name: string, brandPageUrl: string | null } | null, specification: Array<{ __typename?: 'ProductSpecification', name: string, value: string, otherValue: string | null }> | null } | null, skus: Array<{ __typename?: 'ProductSKU', id: string, isActive: boolean, isWatched: boolean, slug: string, isComingSoon: boolean, stores: Array<{ __typename?: 'ProductStore', initial: string, name: string, stockType: Schema.StoreStockType, stockBranchId: string, deliveries: Array<{ __typename?: 'Delivery', logo: string }>, leadTime: { __typename?: 'LeadTime', max: number, min: number } | null }>, images: Array<{ __typename?: 'ProductImage', original: string, small: string, medium: string, large: string }>, prices: Array<{ __typename?: 'Price', bottom: number | null, memberType: Schema.MemberType, name: string, promoName: string | null, promoEndTimeRemaining: number | null, promoEndAt: number | null, top: number | null }>, volume: { __typename?: 'Volume', width: number | null, unit: string, length: number | null, height: number | null } | null, stocks: Array<{ __typename?: 'BranchStock', name: string, branchId: string, isMainWarehouse: boolean, isReminded: boolean, isStockAvailableSoon: boolean, stockRemaining: number | null, lastStockAt: number | null, stockAvailableAt: number | null, branchPublicInitial: string }>, color: { __typename?: 'Color', name: string, code: string, border: string | null, colorCode: string, colorCode2: string | null } | null }>, reviewSummary: { __typename?: 'ReviewSummary', id: string, rating: number | null, reviewCount: { __typename?: 'ReviewCount', rating1: number | null, rating2: number | null, rating3: number | null, rating4: number | null, rating5: number | null } | null } | null, variants: Array<{ __typename?: 'ProductVariant', id: string, options: Array<{ __typename?: 'ProductVariantOption', label: string, value: string, options: Array<{ __typename?: 'ProductVariantOption', label: string, value: string, skus: Array<{ __typename?: 'ProductVariantSku', id: string, image: string | null, slug: string, color: { __typename?: 'Color', border: string | null, code: string, colorCode: string, colorCode2: string | null, name: string } | null, stocks: Array<{ __typename?: 'ProductVariantSkuStock', branchId: string, isStockAvailable: boolean, name: string }>, price: { __typename: 'Price', top: number | null, bottom: number | null, memberType: Schema.MemberType, name: string, promoEndAt: number | null, promoName: string | null, promoEndTimeRemaining: number | null } | null }> }>, skus: Array<{ __typename?: 'ProductVariantSku', id: string, image: string | null, slug: string, color: { __typename?: 'Color', border: string | null, code: string, colorCode: string, colorCode2: string | null, name: string } | null, price: { __typename: 'Price', top: number | null, bottom: number | null, memberType: Schema.MemberType, name: string, promoEndAt: number | null, promoName: string | null, promoEndTimeRemaining: number | null } | null, stocks: Array<{ __typename?: 'ProductVariantSkuStock', branchId: string, isStockAvailable: boolean, name: string }> }> }> }> };

export type ProductVariantsFragment = { __typename?: 'Product', variants: Array<{ __typename?: 'ProductVariant', id: string, options: Array<{ __typename?: 'ProductVariantOption', label: string, value: string, options: Array<{ __typename?: 'ProductVariantOption', label: string, value: string, skus: Array<{ __typename?: 'ProductVariantSku', id: string, image: string | null, slug: string, color: { __typename?: 'Color', border: string | null, code: string, colorCode: string, colorCode2: string | null, name: string } | null, stocks: Array<{ __typename?: 'ProductVariantSkuStock', branchId: string, isStockAvailable: boolean, name: string }>, price: { __typename: 'Price', top: number | null, bottom: number | null, memberType: Schema.MemberType, name: string, promoEndAt: number | null, promoName: string | null, promoEndTimeRemaining: number | null } | null }> }>, skus: Array<{ __typename?: 'ProductVariantSku', id: string, image: string | null, slug: string, color: { __typename?: 'Color', border: string | null, code: string, colorCode: string, colorCode2: string | null, name: string } | null, price: { __typename: 'Price', top: number | null, bottom: number | null, memberType: Schema.MemberType, name: string, promoEndAt: number | null, promoName: string | null, promoEndTimeRemaining: number | null } | null, stocks: Array<{ __typename?: 'ProductVariantSkuStock', branchId: string, isStockAvailable: boolean, name: string }> }> }> }> };

export type ProductListFragment = { __typename?: 'Product', id: string, name: string, skus: Array<{ __typename?: 'ProductSKU', id: string, images: Array<{ __typename?: 'ProductImage', large: string }>, prices: Array<{ __typename?: 'Price', top: number | null, bottom: number | null }> }> };

export type ProductBySkuIdQueryVariables = Schema.Exact<{
  skuId: Schema.Scalars['String']['input'];
  eventId?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
}>;


export type ProductBySkuIdQuery = { __typename?: 'Query', productBySKUId: { __typename?: 'Product', id: string, name: string, rating: number | null, categoryIds: Array<string>, reviewTotal: number | null, event: { __typename?: 'ProductEvent', end: number, eventId: string, eventLegacyId: number, price: number, start: number, stockPercent: number | null, stockTypeText: string, skuId: string } | null, weight: { __typename?: 'Weight', unit: string, value: number | null } | null, detail: { __typename?: 'ProductDetail', id: string, boxItem: string | null, info: string | null, displayVideoUrls: Array<string>, guideUrl: string | null, content: string | null, videoUrls: Array<string> | null, warranty: string | null, warrantyInfo: string | null, brand: { __typename?: 'ProductBrand', name: string, brandPageUrl: string | null } | null, specification: Array<{ __typename?: 'ProductSpecification', name: string, value: string, otherValue: string | null }> | null } | null, skus: Array<{ __typename?: 'ProductSKU', id: string, isActive: boolean, isWatched: boolean, slug: string, isComingSoon: boolean, stores: Array<{ __typename?: 'ProductStore', initial: string, name: string, stockType: Schema.StoreStockType, stockBranchId: string, deliveries: Array<{ __typename?: 'Delivery', logo: string }>, leadTime: { __typename?: 'LeadTime', max: number, min: number } | null }>, images: Array<{ __typename?: 'ProductImage', original: string, small: string, medium: string, large: string }>, prices: Array<{ __typename?: 'Price', bottom: number | null, memberType: Schema.MemberType, name: string, promoName: string | null, promoEndTimeRemaining: number | null, promoEndAt: number | null, top: number | null }>, volume: { __typename?: 'Volume', width: number | null, unit: string, length: number | null, height: number | null } | null, stocks: Array<{ __typename?: 'BranchStock', name: string, branchId: string, isMainWarehouse: boolean, isReminded: boolean, isStockAvailableSoon: boolean, stockRemaining: number | null, lastStockAt: number | null, stockAvailableAt: number | null, branchPublicInitial: string }>, color: { __typename?: 'Color', name: string, code: string, border: string | null, colorCode: string, colorCode2: string | null } | null }>, reviewSummary: { __typename?: 'ReviewSummary', id: string, rating: number | null, reviewCount: { __typename?: 'ReviewCount', rating1: number | null, rating2: number | null, rating3: number | null, rating4: number | null, rating5: number | null } | null } | null, variants: Array<{ __typename?: 'ProductVariant', id: string, options: Array<{ __typename?: 'ProductVariantOption', label: string, value: string, options: Array<{ __typename?: 'ProductVariantOption', label: string, value: string, skus: Array<{ __typename?: 'ProductVariantSku', id: string, image: string | null, slug: string, color: { __typename?: 'Color', border: string | null, code: string, colorCode: string, colorCode2: string | null, name: string } | null, stocks: Array<{ __typename?: 'ProductVariantSkuStock', branchId: string, isStockAvailable: boolean, name: string }>, price: { __typename: 'Price', top: number | null, bottom: number | null, memberType: Schema.MemberType, name: string, promoEndAt: number | null, promoName: string | null, promoEndTimeRemaining: number | null } | null }> }>, skus: Array<{ __typename?: 'ProductVariantSku', id: string, image: string | null, slug: string, color: { __typename?: 'Color', border: string | null, code: string, colorCode: string, colorCode2: string | null, name: string } | null, price: { __typename: 'Price', top: number | null, bottom: number | null, memberType: Schema.MemberType, name: string, promoEndAt: number | null, promoName: string | null, promoEndTimeRemaining: number | null } | null, stocks: Array<{ __typename?: 'ProductVariantSkuStock', branchId: string, isStockAvailable: boolean, name: string }> }> }> }> } | null };

export type ProductByLegacyItemIdQueryVariables = Schema.Exact<{
  productByLegacyItemIdId: Schema.Scalars['Int']['input'];
  eventId?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  eventLegacyId?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
}>;


export type ProductByLegacyItemIdQuery = { __typename?: 'Query', productByLegacyItemId: { __typename?: 'LegacyItem', id: number, selectedSku: string, product: { __typename?: 'Product', id: string, name: string, rating: number | null, categoryIds: Array<string>, reviewTotal: number | null, event: { __typename?: 'ProductEvent', end: number, eventId: string, eventLegacyId: number, price: number, start: number, stockPercent: number | null, stockTypeText: string, skuId: string } | null, weight: { __typename?: 'Weight', unit: string, value: number | null } | null, detail: { __typename?: 'ProductDetail', id: string, boxItem: string | null, info: string | null, displayVideoUrls: Array<string>, guideUrl: string | null, content: string | null, videoUrls: Array<string> | null, warranty: string | null, warrantyInfo: string | null, brand: { __typename?: 'ProductBrand', name: string, brandPageUrl: string | null } | null, specification: Array<{ __typename?: 'ProductSpecification', name: string, value: string, otherValue: string | null }> | null } | null, skus: Array<{ __typename?: 'ProductSKU', id: string, isActive: boolean, isWatched: boolean, slug: string, isComingSoon: boolean, stores: Array<{ __typename?: 'ProductStore', initial: string, name: string, stockType: Schema.StoreStockType, stockBranchId: string, deliveries: Array<{ __typename?: 'Delivery', logo: string }>, leadTime: { __typename?: 'LeadTime', max: number, min: number } | null }>, images: Array<{ __typename?: 'ProductImage', original: string, small: string, medium: string, large: string }>, prices: Array<{ __typename?: 'Price', bottom: number | null, memberType: Schema.MemberType, name: string, promoName: string | null, promoEndTimeRemaining: number | null, promoEndAt: number | null, top: number | null }>, volume: { __typename?: 'Volume', width: number | null, unit: string, length: number | null, height: number | null } | null, stocks: Array<{ __typename?: 'BranchStock', name: string, branchId: string, isMainWarehouse: boolean, isReminded: boolean, isStockAvailableSoon: boolean, stockRemaining: number | null, lastStockAt: number | null, stockAvailableAt: number | null, branchPublicInitial: string }>, color: { __typename?: 'Color', name: string, code: string, border: string | null, colorCode: string, colorCode2: string | null } | null }>, reviewSummary: { __typename?: 'ReviewSummary', id: string, rating: number | null, reviewCount: { __typename?: 'ReviewCount', rating1: number | null, rating2: number | null, rating3: number | null, rating4: number | null, rating5: number | null } | null } | null, variants: Array<{ __typename?: 'ProductVariant', id: string, options: Array<{ __typename?: 'ProductVariantOption', label: string, value: string, options: Array<{ __typename?: 'ProductVariantOption', label: string, value: string, skus: Array<{ __typename?: 'ProductVariantSku', id: string, image: string | null, slug: string, color: { __typename?: 'Color', border: string | null, code: string, colorCode: string, colorCode2: string | null, name: string } | null, stocks: Array<{ __typename?: 'ProductVariantSkuStock', branchId: string, isStockAvailable: boolean, name: string }>, price: { __typename: 'Price', top: number | null, bottom: number | null, memberType: Schema.MemberType, name: string, promoEndAt: number | null, promoName: string | null, promoEndTimeRemaining: number | null } | null }> }>, skus: Array<{ __typename?: 'ProductVariantSku', id: string, image: string | null, slug: string, color: { __typename?: 'Color', border: string | null, code: string, colorCode: string, colorCode2: string | null, name: string } | null, price: { __typename: 'Price', top: number | null, bottom: number | null, memberType: Schema.MemberType, name: string, promoEndAt: number | null, promoName: string | null, promoEndTimeRemaining: number | null } | null, stocks: Array<{ __typename?: 'ProductVariantSkuStock', branchId: string, isStockAvailable: boolean, name: string }> }> }> }> } | null } | null };

export type ProductByIdQueryVariables = Schema.Exact<{
  id: Schema.Scalars['String']['input'];
}>;


export type ProductByIdQuery = { __typename?: 'Query', productById: { __typename?: 'Product', id: string, name: string, rating: number | null, categoryIds: Array<string>, reviewTotal: number | null, weight: { __typename?: 'Weight', unit: string, value: number | null } | null, detail: { __typename?: 'ProductDetail', id: string, boxItem: string | null, info: string | null, displayVideoUrls: Array<string>, guideUrl: string | null, content: string | null, videoUrls: Array<string> | null, warranty: string | null, warrantyInfo: string | null, brand: { __typename?: 'ProductBrand', name: string, brandPageUrl: string | null } | null, specification: Array<{ __typename?: 'ProductSpecification', name: string, value: string, otherValue: string | null }> | null } | null, skus: Array<{ __typename?: 'ProductSKU', id: string, isActive: boolean, isWatched: boolean, slug: string, isComingSoon: boolean, stores: Array<{ __typename?: 'ProductStore', initial: string, name: string, stockType: Schema.StoreStockType, stockBranchId: string, deliveries: Array<{ __typename?: 'Delivery', logo: string }>, leadTime: { __typename?: 'LeadTime', max: number, min: number } | null }>, images: Array<{ __typename?: 'ProductImage', original: string, small: string, medium: string, large: string }>, prices: Array<{ __typename?: 'Price', bottom: number | null, memberType: Schema.MemberType, name: string, promoName: string | null, promoEndTimeRemaining: number | null, promoEndAt: number | null, top: number | null }>, volume: { __typename?: 'Volume', width: number | null, unit: string, length: number | null, height: number | null } | null, stocks: Array<{ __typename?: 'BranchStock', name: string, branchId: string, isMainWarehouse: boolean, isReminded: boolean, isStockAvailableSoon: boolean, stockRemaining: number | null, lastStockAt: number | null, stockAvailableAt: number | null, branchPublicInitial: string }>, color: { __typename?: 'Color', name: string, code: string, border: string | null, colorCode: string, colorCode2: string | null } | null }>, reviewSummary: { __typename?: 'ReviewSummary', id: string, rating: number | null, reviewCount: { __typename?: 'ReviewCount', rating1: number | null, rating2: number | null, rating3: number | null, rating4: number | null, rating5: number | null } | null } | null, variants: Array<{ __typename?: 'ProductVariant', id: string, options: Array<{ __typename?: 'ProductVariantOption', label: string, value: string, options: Array<{ __typename?: 'ProductVariantOption', label: string, value: string, skus: Array<{ __typename?: 'ProductVariantSku', id: string, image: string | null, slug: string, color: { __typename?: 'Color', border: string | null, code: string, colorCode: string, colorCode2: string | null, name: string } | null, stocks: Array<{ __typename?: 'ProductVariantSkuStock', branchId: string, isStockAvailable: boolean, name: string }>, price: { __typename: 'Price', top: number | null, bottom: number | null, memberType: Schema.MemberType, name: string, promoEndAt: number | null, promoName: string | null, promoEndTimeRemaining: number | null } | null }> }>, skus: Array<{ __typename?: 'ProductVariantSku', id: string, image: string | null, slug: string, color: { __typename?: 'Color', border: string | null, code: string, colorCode: string, colorCode2: string | null, name: string } | null, price: { __typename: 'Price', top: number | null, bottom: number | null, memberType: Schema.MemberType, name: string, promoEndAt: number | null, promoName: string | null, promoEndTimeRemaining: number | null } | null, stocks: Array<{ __typename?: 'ProductVariantSkuStock', branchId: string, isStockAvailable: boolean, name: string }> }> }> }> } | null };

export type ProductDetailAdditionalQueryVariables = Schema.Exact<{
  skuId: Schema.Scalars['String']['input'];
  productListLimit?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
}>;


export type ProductDetailAdditionalQuery = { __typename?: 'Query', allRelatedProductsBySKUId: { __typename?: 'ProductConnection', edges: Array<{ __typename?: 'Product', id: string, name: string, skus: Array<{ __typename?: 'ProductSKU', id: string, images: Array<{ __typename?: 'ProductImage', large: string }>, prices: Array<{ __typename?: 'Price', top: number | null, bottom: number | null }> }> }> }, allPopularProductsBySKUId: { __typename?: 'ProductConnection', edges: Array<{ __typename?: 'Product', id: string, name: string, skus: Array<{ __typename?: 'ProductSKU', id: string, images: Array<{ __typename?: 'ProductImage', large: string }>, prices: Array<{ __typename?: 'Price', top: number | null, bottom: number | null }> }> }> } };

export type AllRelatedProductsBySkuIdQueryVariables = Schema.Exact<{
  skuId: Schema.Scalars['String']['input'];
  limit?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  page?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
}>;


export type AllRelatedProductsBySkuIdQuery = { __typename?: 'Query', allRelatedProductsBySKUId: { __typename?: 'ProductConnection', edges: Array<{ __typename?: 'Product', id: string, name: string, skus: Array<{ __typename?: 'ProductSKU', id: string, images: Array<{ __typename?: 'ProductImage', large: string }>, prices: Array<{ __typename?: 'Price', top: number | null, bottom: number | null }> }> }>, pageInfo: { __typename?: 'PageInfo', currentPage: number | null, hasNextPage: boolean } | null } };

export type AllPopularProductsBySkuIdQueryVariables = Schema.Exact<{
  skuId: Schema.Scalars['String']['input'];
  limit?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  page?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
}>;


export type AllPopularProductsBySkuIdQuery = { __typename?: 'Query', allPopularProductsBySKUId: { __typename?: 'ProductConnection', edges: Array<{ __typename?: 'Product', id: string, name: string, skus: Array<{ __typename?: 'ProductSKU', id: string, images: Array<{ __typename?: 'ProductImage', large: string }>, prices: Array<{ __typename?: 'Price', top: number | null, bottom: number | null }> }> }>, pageInfo: { __typename?: 'PageInfo', currentPage: number | null, hasNextPage: boolean } | null } };

export type AllProductFaQsByProductIdQueryVariables = Schema.Exact<{
  productId: Schema.Scalars['String']['input'];
  limit?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  page?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
}>;


export type AllProductFaQsByProductIdQuery = { __typename?: 'Query', allProductFAQsByProductId: { __typename?: 'ProductFAQConnection', edges: Array<{ __typename?: 'ProductFAQ', question: string, answer: string }>, pageInfo: { __typename?: 'PageInfo', currentPage: number | null, hasNextPage: boolean } | null } };

export type AddProductSkuToWatchlistMutationVariables = Schema.Exact<{
  id: Schema.Scalars['String']['input'];
}>;


export type AddProductSkuToWatchlistMutation = { __typename?: 'Mutation', addProductSKUToWatchlist: { __typename?: 'ProductSKU', id: string, isWatched: boolean } };

export type RemoveProductSkuFromWatchlistMutationVariables = Schema.Exact<{
  id: Schema.Scalars['String']['input'];
}>;


export type RemoveProductSkuFromWatchlistMutation = { __typename?: 'Mutation', removeProductSKUFromWatchlist: { __typename?: 'ProductSKU', id: string, isWatched: boolean } };

export type ValidateCheckoutSpecialEventMutationVariables = Schema.Exact<{
  requestBody: Schema.ValidateCheckoutSpecialEventInput;
}>;


export type ValidateCheckoutSpecialEventMutation = { __typename?: 'Mutation', validateCheckoutSpecialEvent: { __typename?: 'SpecialEventValidation', isValid: boolean } };

export type ProductListDataFragment = { __typename?: 'ProductList', id: string, imageUrl: string | null, isActive: boolean, legacyId: number, badge: Schema.ProductListBadge | null, isWatched: boolean, group: { __typename?: 'ProductListGroup', code: string | null, name: string } | null, price: { __typename?: 'ProductListPrice', bottom: number | null, discount: string, top: number | null } | null, stocks: Array<{ __typename?: 'ProductListStock', initial: string, type: Schema.ProductListStockType, stockId: string }>, variants: { __typename?: 'ProductListVariants', variant1: string | null, variant2: string | null, variantColor: string | null } | null };

export type ProductListDataPdpFragment = { __typename?: 'ProductList', imageUrl: string | null, isActive: boolean, legacyId: number, badge: Schema.ProductListBadge | null, isWatched: boolean, idProduct: string, group: { __typename?: 'ProductListGroup', code: string | null, name: string } | null, price: { __typename?: 'ProductListPrice', bottom: number | null, discount: string, top: number | null } | null, variants: { __typename?: 'ProductListVariants', variant1: string | null, variant2: string | null, variantColor: string | null } | null };

export type MainfilterFragment = { __typename?: 'ProductListMainFilter', brand: Array<{ __typename?: 'ProductListBrand', id: string, name: string, path: string }>, category: Array<{ __typename?: 'ProductListCategory', id: string, name: string, path: string, children: Array<{ __typename?: 'ProductListCategory', id: string, name: string, path: string, children: Array<{ __typename?: 'ProductListCategory', id: string, name: string, path: string, children: Array<{ __typename?: 'ProductListCategory', id: string, name: string, path: string }> }> }> }>, color: Array<{ __typename?: 'ProductListColor', id: string, name: string }>, stock: Array<{ __typename?: 'ProductListLocation', id: string, name: string }> };

export type ProductListFilterFragmentFragment = { __typename?: 'ProductListFilter', brand: Array<{ __typename?: 'ProductListBrand', id: string, name: string, path: string }>, category: Array<{ __typename?: 'ProductListFilterCategory', name: string, path: string }>, stock: Array<{ __typename?: 'ProductListLocation', id: string, name: string }>, color: Array<{ __typename?: 'ProductListColor', id: string, name: string }> };

export type GetProductListQueryVariables = Schema.Exact<{
  brand?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  brandLegacy?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  category?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  color?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  isReadyStock?: Schema.InputMaybe<Schema.Scalars['Boolean']['input']>;
  isShowMainFilter?: Schema.InputMaybe<Schema.Scalars['Boolean']['input']>;
  keyword?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  limit?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  maxPrice?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  minPrice?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  page?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  path?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  productListSort?: Schema.InputMaybe<Schema.ProductListSort>;
  productListType?: Schema.InputMaybe<Schema.ProductListType>;
  relatedSkuId?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  stock?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  tag?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  isSimple?: Schema.InputMaybe<Schema.Scalars['Boolean']['input']>;
}>;


export type GetProductListQuery = { __typename?: 'Query', getProductList: { __typename?: 'ProductListConnection', edges: Array<{ __typename?: 'ProductList', id: string, imageUrl: string | null, isActive: boolean, legacyId: number, badge: Schema.ProductListBadge | null, isWatched: boolean, group: { __typename?: 'ProductListGroup', code: string | null, name: string } | null, price: { __typename?: 'ProductListPrice', bottom: number | null, discount: string, top: number | null } | null, stocks: Array<{ __typename?: 'ProductListStock', initial: string, type: Schema.ProductListStockType, stockId: string }>, variants: { __typename?: 'ProductListVariants', variant1: string | null, variant2: string | null, variantColor: string | null } | null }>, countdown: { __typename?: 'Countdown', start: number, end: number } | null, pageInfo: { __typename?: 'PageInfo', hasPreviousPage: boolean, limit: number, totalPage: number | null, total: number | null, currentPage: number | null, hasNextPage: boolean } | null, mainFilter: { __typename?: 'ProductListMainFilter', brand: Array<{ __typename?: 'ProductListBrand', id: string, name: string, path: string }>, category: Array<{ __typename?: 'ProductListCategory', id: string, name: string, path: string, children: Array<{ __typename?: 'ProductListCategory', id: string, name: string, path: string, children: Array<{ __typename?: 'ProductListCategory', id: string, name: string, path: string, children: Array<{ __typename?: 'ProductListCategory', id: string, name: string, path: string }> }> }> }>, color: Array<{ __typename?: 'ProductListColor', id: string, name: string }>, stock: Array<{ __typename?: 'ProductListLocation', id: string, name: string }> } | null, filter: { __typename?: 'ProductListFilter', brand: Array<{ __typename?: 'ProductListBrand', id: string, name: string, path: string }>, category: Array<{ __typename?: 'ProductListFilterCategory', name: string, path: string }>, stock: Array<{ __typename?: 'ProductListLocation', id: string, name: string }>, color: Array<{ __typename?: 'ProductListColor', id: string, name: string }> } | null } };

export type GetProductListPdpQueryVariables = Schema.Exact<{
  productListType?: Schema.InputMaybe<Schema.ProductListType>;
  relatedSkuId?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  isSimple?: Schema.InputMaybe<Schema.Scalars['Boolean']['input']>;
}>;


export type GetProductListPdpQuery = { __typename?: 'Query', getProductList: { __typename?: 'ProductListConnection', edges: Array<{ __typename?: 'ProductList', imageUrl: string | null, isActive: boolean, legacyId: number, badge: Schema.ProductListBadge | null, isWatched: boolean, idProduct: string, group: { __typename?: 'ProductListGroup', code: string | null, name: string } | null, price: { __typename?: 'ProductListPrice', bottom: number | null, discount: string, top: number | null } | null, variants: { __typename?: 'ProductListVariants', variant1: string | null, variant2: string | null, variantColor: string | null } | null }> } };

export type CountProductListQueryVariables = Schema.Exact<{
  brand?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  category?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  brandLegacy?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  color?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  isReadyStock?: Schema.InputMaybe<Schema.Scalars['Boolean']['input']>;
  keyword?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  maxPrice?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  minPrice?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  path?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  productListType?: Schema.InputMaybe<Schema.ProductListType>;
  stock?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  tag?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
}>;


export type CountProductListQuery = { __typename?: 'Query', countProductList: { __typename?: 'ProductListCount', count: number } };

export type GetEventQueryVariables = Schema.Exact<{
  limit?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  page?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  isShowDetail?: Schema.InputMaybe<Schema.Scalars['Boolean']['input']>;
  key: Schema.Scalars['String']['input'];
  keyword?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
}>;


export type GetEventQuery = { __typename?: 'Query', getEvent: { __typename?: 'EventConnection', detail: { __typename?: 'EventDetail', description: string | null, key: string, title: string, image: string | null, termsAndCondition: string | null, schedule: { __typename?: 'EventSchedule', start: number | null, now: number | null, end: number | null } | null, counterPage: { __typename?: 'EventCounter', inPage: number, total: number } | null } | null, edges: Array<{ __typename?: 'ProductList', isAvailable: boolean, isBestSeller: boolean, weight: number | null, weightInKg: number | null, id: string, imageUrl: string | null, isActive: boolean, legacyId: number, badge: Schema.ProductListBadge | null, isWatched: boolean, event: { __typename?: 'ProductListEvent', stockPercent: number | null, stockType: Schema.EventStockType, stockTypeText: string, eventLegacyId: number } | null, appScreen: { __typename?: 'AppScreen', title: string | null, type: Schema.AppScreenType | null, value: { __typename?: 'AppScreenValue', brand: string | null, eventId: string | null, path: string | null, skuCode: string | null, tag: string | null } | null } | null, group: { __typename?: 'ProductListGroup', code: string | null, name: string } | null, price: { __typename?: 'ProductListPrice', bottom: number | null, discount: string, top: number | null } | null, stocks: Array<{ __typename?: 'ProductListStock', initial: string, type: Schema.ProductListStockType, stockId: string }>, variants: { __typename?: 'ProductListVariants', variant1: string | null, variant2: string | null, variantColor: string | null } | null }>, pageInfo: { __typename?: 'PageInfo', hasPreviousPage: boolean, limit: number, totalPage: number | null, total: number | null, currentPage: number | null, hasNextPage: boolean } | null } };

export type GetParadeQueryVariables = Schema.Exact<{
  productListType?: Schema.InputMaybe<Schema.ProductListType>;
}>;


export type GetParadeQuery = { __typename?: 'Query', getParade: { __typename?: 'Parade', title: string, edges: Array<{ __typename?: 'ProductList', id: string, imageUrl: string | null, price: { __typename?: 'ProductListPrice', discount: string, top: number | null, bottom: number | null } | null, group: { __typename?: 'ProductListGroup', code: string | null, name: string } | null }>, countdown: { __typename?: 'Countdown', end: number, start: number } | null } };

export type GetPageBannerQueryVariables = Schema.Exact<{
  getPageBannerId?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  pageBannerListType?: Schema.InputMaybe<Schema.PageBannerListType>;
  path?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
}>;


export type GetPageBannerQuery = { __typename?: 'Query', getPageBanner: { __typename?: 'PageBanner', bannerLink: string | null, mobileLargeBanner: string | null, mobilePageBanner: string | null, miniBanners: Array<{ __typename?: 'MiniBanner', link: string | null, mobile: string }> } | null };

export type AllProductSkuByLaunchingDateQueryVariables = Schema.Exact<{
  launchingDateType: Schema.LaunchingDateType;
  page?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  limit?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  legacyCategoryId?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  categoryId?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
}>;


export type AllProductSkuByLaunchingDateQuery = { __typename?: 'Query', allProductSKUByLaunchingDate: { __typename?: 'ProductSKUConnection', edges: Array<{ __typename?: 'ProductSKU', id: string, isActive: boolean, slug: string, images: Array<{ __typename?: 'ProductImage', medium: string, large: string }>, stocks: Array<{ __typename?: 'BranchStock', stockAvailableAt: number | null, name: string, isStockAvailableSoon: boolean, lastStockAt: number | null, branchId: string, branchPublicInitial: string, stockRemaining: number | null }>, prices: Array<{ __typename?: 'Price', bottom: number | null, memberType: Schema.MemberType, name: string, promoEndAt: number | null, promoEndTimeRemaining: number | null, promoName: string | null, top: number | null }>, product: { __typename?: 'Product', id: string, name: string, quickOverview: string | null, variantValues: Array<{ __typename?: 'VariantValue', label: string, value: string }>, group: { __typename?: 'ProductGroup', code: string | null, name: string, nameOnly: string } | null } | null, color: { __typename?: 'Color', name: string } | null, stockStatus: Array<{ __typename?: 'StockStatus', initial: string, type: Schema.StockStatusType }> }>, pageInfo: { __typename?: 'PageInfo', currentPage: number | null, hasNextPage: boolean } | null } };

export type AllProductSkuByComingSoonQueryVariables = Schema.Exact<{
  page?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  limit?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  legacyCategoryId?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
}>;


export type AllProductSkuByComingSoonQuery = { __typename?: 'Query', allProductSKUByComingSoon: { __typename?: 'ComingSoonSKUConnection', edges: Array<{ __typename?: 'ComingSoonSKU', id: string, image: string | null, name: string, quickOverview: string | null, slug: string, stockAvailableAt: number | null, group: { __typename?: 'ProductGroup', code: string | null, name: string } | null, variantValues: Array<{ __typename?: 'VariantValue', label: string, value: string }>, color: { __typename?: 'Color', name: string } | null, price: { __typename?: 'Price', bottom: number | null, memberType: Schema.MemberType, name: string, promoEndAt: number | null, promoEndTimeRemaining: number | null, promoName: string | null, top: number | null } | null }>, pageInfo: { __typename?: 'PageInfo', currentPage: number | null, hasNextPage: boolean } | null } };

export type GetWatchListQueryVariables = Schema.Exact<{
  limit?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  page?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
}>;


export type GetWatchListQuery = { __typename?: 'Query', getWatchlist: { __typename?: 'WatchlistConnection', deletedCount: number | null, edges: Array<{ __typename?: 'ProductList', isBestSeller: boolean, weight: number | null, isAvailable: boolean, id: string, imageUrl: string | null, isActive: boolean, legacyId: number, badge: Schema.ProductListBadge | null, isWatched: boolean, group: { __typename?: 'ProductListGroup', code: string | null, name: string } | null, price: { __typename?: 'ProductListPrice', bottom: number | null, discount: string, top: number | null } | null, stocks: Array<{ __typename?: 'ProductListStock', initial: string, type: Schema.ProductListStockType, stockId: string }>, variants: { __typename?: 'ProductListVariants', variant1: string | null, variant2: string | null, variantColor: string | null } | null }>, pageInfo: { __typename?: 'PageInfo', hasPreviousPage: boolean, limit: number, totalPage: number | null, total: number | null, currentPage: number | null, hasNextPage: boolean } | null } };

export type AllProductReviewsByProductIdQueryVariables = Schema.Exact<{
  id: Schema.Scalars['String']['input'];
  rating?: Schema.InputMaybe<Schema.Rating>;
  page?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
  limit?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
}>;


export type AllProductReviewsByProductIdQuery = { __typename?: 'Query', allProductReviewsByProductId: { __typename?: 'ProductReviewConnection', edges: Array<{ __typename?: 'ProductReview', id: string, title: string, content: string, rating: number, reviewerName: string, isHelpful: boolean, helpfulTotal: number, createdAt: number }>, pageInfo: { __typename?: 'PageInfo', currentPage: number | null, hasNextPage: boolean } | null } };

export type AddHelpfulProductReviewMutationVariables = Schema.Exact<{
  id: Schema.Scalars['String']['input'];
}>;


export type AddHelpfulProductReviewMutation = { __typename?: 'Mutation', addHelpfulProductReview: { __typename?: 'ProductReview', id: string, isHelpful: boolean, helpfulTotal: number } };

export type AddProductReviewMutationVariables = Schema.Exact<{
  requestBody: Schema.ProductReviewAddProductReviewInput;
}>;


export type AddProductReviewMutation = { __typename?: 'Mutation', addProductReview: { __typename?: 'ProductReview', id: string } };

export type GetStockGroupBySkuIdQueryVariables = Schema.Exact<{
  getStockGroupBySkuIdId: Schema.Scalars['String']['input'];
}>;


export type GetStockGroupBySkuIdQuery = { __typename?: 'Query', getStockGroupBySKUId: Array<{ __typename?: 'StockGroup', name: string, selectBranchId: string, stores: Array<string>, text: string, type: Schema.StockGroupType }> };

export type GetCheckoutStockInfoBySkuIdQueryVariables = Schema.Exact<{
  checkoutStockInfoBySkuIdId: Schema.Scalars['String']['input'];
}>;


export type GetCheckoutStockInfoBySkuIdQuery = { __typename?: 'Query', checkoutStockInfoBySKUId: Array<{ __typename?: 'CheckoutStockInfo', name: string, items: Array<{ __typename?: 'StockInfoItem', stockBranchId: string, isReminded: boolean, name: string, text: string, type: Schema.StockInfoItemType, initial: string }> }> };

export type AddProductSkuToRemindMeMutationVariables = Schema.Exact<{
  requestBody: Schema.ProductSkuAddProductSkuToRemindMeInput;
}>;


export type AddProductSkuToRemindMeMutation = { __typename?: 'Mutation', addProductSKUToRemindMe: { __typename?: 'ProductSKU', id: string, stocks: Array<{ __typename?: 'BranchStock', branchId: string, isReminded: boolean }> } };

export type AllVideoShoppingQueryVariables = Schema.Exact<{
  limit?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
}>;


export type AllVideoShoppingQuery = { __typename?: 'Query', allVideoShopping: { __typename?: 'VideoShoppingConnection', edges: Array<{ __typename?: 'VideoShoppingList', id: string, title: string, thumbnailUrl: string }> } };

export type VideoShoppingListDetailQueryVariables = Schema.Exact<{
  id?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  lastId?: Schema.InputMaybe<Schema.Scalars['String']['input']>;
  limit?: Schema.InputMaybe<Schema.Scalars['Int']['input']>;
}>;


export type VideoShoppingListDetailQuery = { __typename?: 'Query', allVideoShopping: { __typename?: 'VideoShoppingConnection', edges: Array<{ __typename?: 'VideoShoppingList', id: string, title: string, caption: string, hashtags: Array<string>, thumbnailUrl: string, videoUrl: string, pageUrl: string, skus: Array<{ __typename?: 'ProductList', id: string, imageUrl: string | null, isActive: boolean, url: string, weight: number | null, weightInKg: number | null, group: { __typename?: 'ProductListGroup', name: string, code: string | null } | null, price: { __typename?: 'ProductListPrice', bottom: number | null, top: number | null, discount: string } | null, variants: { __typename?: 'ProductListVariants', variant1: string | null, variant2: string | null, variantColor: string | null } | null }> }> } };

export type ViewVideoShoppingMutationVariables = Schema.Exact<{
  requestBody: Schema.VideoShoppingViewRequestInput;
}>;


export type ViewVideoShoppingMutation = { __typename?: 'Mutation', viewVideoShopping: { __typename?: 'Outcome', isSuccess: boolean } };

const LegacyBranchStockSource = "fragment LegacyBranchStock on LegacyBranch{id branch{id groupId city latitude longitude shoppingMethod{cod online pickUpStore}onlineDeliveries{logo}readableId}}";

const CheckoutTypeSource = "fragment CheckoutType on CheckoutTypeOption{isEnabled disabledText type text fees{isSelected fee range{max min}weight{min max}}stores{name warning dropship{fee isAllow}options{id disabledText isEnabled isSelected outboundBranchId skuList{id isEnabled stockValue price subtotal weight totalWeight}legacy{outboundBranchId salesBranchId stockBranchId}stockBranchId stockBranchName text totalDisabledSku totalEnabledSku totalSku type warningText}}}";

const DepositActivitySource = "fragment DepositActivity on DepositActivity{id createdAt status type value order{code}branch{id name}withdrawal{bank{idv1 name}bankAccount{owner number}}}";

const OrderDetailSource = "fragment OrderDetail on Order{id legacyId code createdAt isHandledByKordavi waitingPaymentExpiredAt total isDropship type{id}items{id imageUrl name price{bottom discount top}quantity weight guarantee{expiredAt isDownloadable}}state{isCancelable isCancelled isCompleted isFinished isNeedPaymentConfirmation}status{id name title color{background text}}detail{cod{address{address cityName provinceName receiver telephone postalCode}}online{address{address cityName provinceName receiver telephone postalCode}airWaybillCode deliveryType}pickupInformation{name address branchId geocode{latitude longitude}readableId}totalInformation{additional dropship insurance items shipping voucher}pickupOnlineHistory{list{createdAt details{boxCode}pickerName pickerNumber pickerTelephone totalBox}pickedBoxCount unpickedBoxCount}totalBox isPickupOnline pickup{code}}paymentInformation{billing{value method{idv1 name}}deposit{isConfirmed value usage}bankTransfer{uniqueCode{code total}bankAccounts{id name accountNumber bank{idv1 name image}}}totalPayment paidAt}salesBranchName outboundBranchName stockBranchName}";

const OrderDetailHistorySource = "fragment OrderDetailHistory on Order{id status{id name title color{background text}}detail{pickupInformation{name address branchId geocode{latitude longitude}}}}";

const PageInfoSource = "fragment PageInfo on PageInfo{currentPage hasNextPage}";

const PageInfoWithTotalSource = "fragment PageInfoWithTotal on PageInfo{...PageInfo hasPreviousPage limit totalPage total}";

const ProductDetailSource = "fragment ProductDetail on Product{id name rating categoryIds reviewTotal weight{unit value}detail{id boxItem info displayVideoUrls guideUrl content videoUrls warranty warrantyInfo brand{name brandPageUrl}specification{name value otherValue}}skus{id isActive isWatched slug isComingSoon stores{deliveries{logo}initial leadTime{max min}name stockType stockBranchId}images{original small medium large}prices{bottom memberType name promoName promoEndTimeRemaining promoEndAt top}volume{width unit length height}stocks{name branchId isMainWarehouse isReminded isStockAvailableSoon stockRemaining lastStockAt stockAvailableAt branchPublicInitial}color{name code border colorCode colorCode2}}reviewSummary{id rating reviewCount{rating1 rating2 rating3 rating4 rating5}}...ProductVariants}";

const ProductVariantsSource = "fragment ProductVariants on Product{variants{id options{label value options{label value skus{color{border code colorCode colorCode2 name}id image stocks{branchId isStockAvailable name}price{top bottom memberType name promoEndAt promoName promoEndTimeRemaining __typename}slug}}skus{color{border code colorCode colorCode2 name}id image price{top bottom memberType name promoEndAt promoName promoEndTimeRemaining __typename}stocks{branchId isStockAvailable name}slug}}}}";

const ProductListSource = "fragment ProductList on Product{id name skus{id images{large}prices{top bottom}}}";

const ProductListDataSource = "fragment ProductListData on ProductList{group{code name}id imageUrl isActive legacyId price{bottom discount top}stocks{stockId:id initial type}variants{variant1 variant2 variantColor}badge isWatched}";

const ProductListDataPdpSource = "fragment ProductListDataPdp on ProductList{group{code name}idProduct:id imageUrl isActive legacyId price{bottom discount top}variants{variant1 variant2 variantColor}badge isWatched}";

const MainfilterSource = "fragment Mainfilter on ProductListMainFilter{brand{id name path}category{id name path children{id name path children{id name path children{id name path}}}}color{id name}stock{id name}}";

const ProductListFilterFragmentSource = "fragment ProductListFilterFragment on ProductListFilter{brand{id name path}category{name path}stock{id name}color{id name}}";

export const CurrentAuthenticatedMemberAddressDocument = lazyDocument<CurrentAuthenticatedMemberAddressQuery, CurrentAuthenticatedMemberAddressQueryVariables>("query currentAuthenticatedMemberAddress{currentAuthenticatedMemberAddress{id encodedId isPrimary receiver telephone top mid bottom postal province{id name city{id name}}region{id legacyId name}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useCurrentAuthenticatedMemberAddressLazyQuery = (options?: LazyQueryHookOptions<CurrentAuthenticatedMemberAddressQuery, CurrentAuthenticatedMemberAddressQueryVariables>) =>
  useLazyQuery(CurrentAuthenticatedMemberAddressDocument, options);

export const GetMemberAddressDocument = lazyDocument<GetMemberAddressQuery, GetMemberAddressQueryVariables>("query GetMemberAddress{getMemberAddress{address id isPrimary latitude longitude mapAddress mapPostalCode postalCode province{city{id name}id name}receiver region{id name}telephone}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useGetMemberAddressLazyQuery = (options?: LazyQueryHookOptions<GetMemberAddressQuery, GetMemberAddressQueryVariables>) =>
  useLazyQuery(GetMemberAddressDocument, options);

export const AddMemberAddressDocument = lazyDocument<AddMemberAddressMutation, AddMemberAddressMutationVariables>("mutation AddMemberAddress($requestBody:AddMemberAddressRequestInput!){addMemberAddress(requestBody:$requestBody){isSuccess}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAddMemberAddressMutation = (options?: MutationHookOptions<AddMemberAddressMutation, AddMemberAddressMutationVariables>) =>
  useMutation(AddMemberAddressDocument, options);

export const UpdateMemberAddressDocument = lazyDocument<UpdateMemberAddressMutation, UpdateMemberAddressMutationVariables>("mutation UpdateMemberAddress($updateMemberAddressId:String!$requestBody:UpdateMemberAddressRequestInput!){updateMemberAddress(id:$updateMemberAddressId requestBody:$requestBody){isSuccess}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useUpdateMemberAddressMutation = (options?: MutationHookOptions<UpdateMemberAddressMutation, UpdateMemberAddressMutationVariables>) =>
  useMutation(UpdateMemberAddressDocument, options);

export const UpdatePrimaryMemberAddressDocument = lazyDocument<UpdatePrimaryMemberAddressMutation, UpdatePrimaryMemberAddressMutationVariables>("mutation UpdatePrimaryMemberAddress($updatePrimaryMemberAddressId:String!){updatePrimaryMemberAddress(id:$updatePrimaryMemberAddressId){isSuccess}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useUpdatePrimaryMemberAddressMutation = (options?: MutationHookOptions<UpdatePrimaryMemberAddressMutation, UpdatePrimaryMemberAddressMutationVariables>) =>
  useMutation(UpdatePrimaryMemberAddressDocument, options);

export const DeleteMemberAddressDocument = lazyDocument<DeleteMemberAddressMutation, DeleteMemberAddressMutationVariables>("mutation DeleteMemberAddress($deleteMemberAddressId:String!){deleteMemberAddress(id:$deleteMemberAddressId){isSuccess}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useDeleteMemberAddressMutation = (options?: MutationHookOptions<DeleteMemberAddressMutation, DeleteMemberAddressMutationVariables>) =>
  useMutation(DeleteMemberAddressDocument, options);

export const GetRegionsDocument = lazyDocument<GetRegionsQuery, GetRegionsQueryVariables>("query GetRegions($keyword:String){getRegions(keyword:$keyword){id name}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useGetRegionsLazyQuery = (options?: LazyQueryHookOptions<GetRegionsQuery, GetRegionsQueryVariables>) =>
  useLazyQuery(GetRegionsDocument, options);

export const GetPostalCodesDocument = lazyDocument<GetPostalCodesQuery, GetPostalCodesQueryVariables>("query GetPostalCodes($regionId:String){getPostalCodes(regionId:$regionId)}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useGetPostalCodesLazyQuery = (options?: LazyQueryHookOptions<GetPostalCodesQuery, GetPostalCodesQueryVariables>) =>
  useLazyQuery(GetPostalCodesDocument, options);

export const BranchesDocument = lazyDocument<BranchesQuery, BranchesQueryVariables>("query Branches{allLegacyBranches{edges{id branch{id publicInitial groupId city latitude longitude contact{id map mapEmbed email off address{id streetAddress addressLocality addressRegion postalCode}contacts{id details{id name value}}operationHour{id day{id labelId}open close}}shoppingMethod{cod online pickUpStore}onlineDeliveries{logo}readableId}}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useBranchesLazyQuery = (options?: LazyQueryHookOptions<BranchesQuery, BranchesQueryVariables>) =>
  useLazyQuery(BranchesDocument, options);

export const AllLegacyBranchesForStockDocument = lazyDocument<AllLegacyBranchesForStockQuery, AllLegacyBranchesForStockQueryVariables>("query allLegacyBranchesForStock{allLegacyBranches{edges{...LegacyBranchStock}}}", LegacyBranchStockSource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAllLegacyBranchesForStockLazyQuery = (options?: LazyQueryHookOptions<AllLegacyBranchesForStockQuery, AllLegacyBranchesForStockQueryVariables>) =>
  useLazyQuery(AllLegacyBranchesForStockDocument, options);

export const CurrentCartDocument = lazyDocument<CurrentCartQuery, CurrentCartQueryVariables>("query currentCart{currentCart{cartOwnerId id items{id productSKU{id isActive images{medium large}prices{memberType bottom top}color{name}product{id name weight{value unit}variants{id options{label value options{label value skus{id color{name}}}skus{id color{name}}}}}stocks{branchId name stockRemaining}}quantity}total totalQuantity}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useCurrentCartLazyQuery = (options?: LazyQueryHookOptions<CurrentCartQuery, CurrentCartQueryVariables>) =>
  useLazyQuery(CurrentCartDocument, options);

export const CurrentCartOwnerIdDocument = lazyDocument<CurrentCartOwnerIdQuery, CurrentCartOwnerIdQueryVariables>("query currentCartOwnerId{currentCart{cartOwnerId id}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useCurrentCartOwnerIdLazyQuery = (options?: LazyQueryHookOptions<CurrentCartOwnerIdQuery, CurrentCartOwnerIdQueryVariables>) =>
  useLazyQuery(CurrentCartOwnerIdDocument, options);

export const AddItemsToCartDocument = lazyDocument<AddItemsToCartMutation, AddItemsToCartMutationVariables>("mutation addItemsToCart($cartItems:[CartItemInput!]!){addItemsToCart(requestBody:$cartItems){id items{id quantity}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAddItemsToCartMutation = (options?: MutationHookOptions<AddItemsToCartMutation, AddItemsToCartMutationVariables>) =>
  useMutation(AddItemsToCartDocument, options);

export const UpdateItemFromCartDocument = lazyDocument<UpdateItemFromCartMutation, UpdateItemFromCartMutationVariables>("mutation updateItemFromCart($productId:String!$quantity:Int){updateItemFromCart(productId:$productId requestBody:{quantity:$quantity}){id items{id quantity}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useUpdateItemFromCartMutation = (options?: MutationHookOptions<UpdateItemFromCartMutation, UpdateItemFromCartMutationVariables>) =>
  useMutation(UpdateItemFromCartDocument, options);

export const DeleteItemsFromCartDocument = lazyDocument<DeleteItemsFromCartMutation, DeleteItemsFromCartMutationVariables>("mutation deleteItemsFromCart($productIds:String){deleteItemsFromCart(productIds:$productIds){id items{id quantity}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useDeleteItemsFromCartMutation = (options?: MutationHookOptions<DeleteItemsFromCartMutation, DeleteItemsFromCartMutationVariables>) =>
  useMutation(DeleteItemsFromCartDocument, options);

export const GetCategoryListDocument = lazyDocument<GetCategoryListQuery, GetCategoryListQueryVariables>("query GetCategoryList{getCategoryList{id appScreen{title type value{brand path tag skuCode eventId}}banner{appScreen{title type value{brand path tag skuCode eventId}}image}brands{appScreen{title type value{brand path tag skuCode eventId}}image name}categories{appScreen{title type value{brand path tag}}name}children{appScreen{title type value{brand path tag skuCode eventId}}name children{appScreen{title type value{brand path tag skuCode eventId}}name}}name skus{appScreen{title type value{brand path tag skuCode eventId}}image}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useGetCategoryListLazyQuery = (options?: LazyQueryHookOptions<GetCategoryListQuery, GetCategoryListQueryVariables>) =>
  useLazyQuery(GetCategoryListDocument, options);

export const GetCheckoutOptionsDocument = lazyDocument<GetCheckoutOptionsMutation, GetCheckoutOptionsMutationVariables>("mutation getCheckoutOptions($input:CheckoutRequestInput!){getCheckoutOptions(requestBody:$input){announcements online{...CheckoutType}selfRequestType pickup{...CheckoutType}cod{...CheckoutType}}}", CheckoutTypeSource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useGetCheckoutOptionsMutation = (options?: MutationHookOptions<GetCheckoutOptionsMutation, GetCheckoutOptionsMutationVariables>) =>
  useMutation(GetCheckoutOptionsDocument, options);

export const GetOnlineDataDocument = lazyDocument<GetOnlineDataMutation, GetOnlineDataMutationVariables>("mutation GetOnlineData($requestBody:CheckoutOnlineRequestInput!){getOnlineData(requestBody:$requestBody){list{day fee information name totalFee totalWeight code warningCode}totalWeight}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useGetOnlineDataMutation = (options?: MutationHookOptions<GetOnlineDataMutation, GetOnlineDataMutationVariables>) =>
  useMutation(GetOnlineDataDocument, options);

export const GetCheckoutCodDataDocument = lazyDocument<GetCheckoutCodDataMutation, GetCheckoutCodDataMutationVariables>("mutation GetCheckoutCodData($requestBody:CheckoutCODRequestInput!){getCheckoutCodData(requestBody:$requestBody){fee weight{max min}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useGetCheckoutCodDataMutation = (options?: MutationHookOptions<GetCheckoutCodDataMutation, GetCheckoutCodDataMutationVariables>) =>
  useMutation(GetCheckoutCodDataDocument, options);

export const ValidateCheckoutVoucherDocument = lazyDocument<ValidateCheckoutVoucherMutation, ValidateCheckoutVoucherMutationVariables>("mutation ValidateCheckoutVoucher($requestBody:ValidateCheckoutVoucherRequestInput!){validateCheckoutVoucher(requestBody:$requestBody){deliveryTypeCode discountDeliveryPrice discountSkuPrice}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useValidateCheckoutVoucherMutation = (options?: MutationHookOptions<ValidateCheckoutVoucherMutation, ValidateCheckoutVoucherMutationVariables>) =>
  useMutation(ValidateCheckoutVoucherDocument, options);

export const ValidateCheckoutOptionDocument = lazyDocument<ValidateCheckoutOptionMutation, ValidateCheckoutOptionMutationVariables>("mutation ValidateCheckoutOption($requestBody:ValidateCheckoutRequestInput!){validateCheckoutOption(requestBody:$requestBody){checkoutUrl checkoutUrlV2}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useValidateCheckoutOptionMutation = (options?: MutationHookOptions<ValidateCheckoutOptionMutation, ValidateCheckoutOptionMutationVariables>) =>
  useMutation(ValidateCheckoutOptionDocument, options);

export const ValidateSsdDocument = lazyDocument<ValidateSsdMutation, ValidateSsdMutationVariables>("mutation ValidateSsd($requestBody:ValidateSsdInput!){validateSsd(requestBody:$requestBody){name}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useValidateSsdMutation = (options?: MutationHookOptions<ValidateSsdMutation, ValidateSsdMutationVariables>) =>
  useMutation(ValidateSsdDocument, options);

export const CheckoutSsdDocument = lazyDocument<CheckoutSsdMutation, CheckoutSsdMutationVariables>("mutation checkoutSsd($input:CheckoutCheckoutSsdInput!){checkoutSsd(requestBody:$input){isSuccess}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useCheckoutSsdMutation = (options?: MutationHookOptions<CheckoutSsdMutation, CheckoutSsdMutationVariables>) =>
  useMutation(CheckoutSsdDocument, options);

export const CheckoutOnlineStandardDocument = lazyDocument<CheckoutOnlineStandardMutation, CheckoutOnlineStandardMutationVariables>("mutation checkoutOnlineStandard($input:CheckoutOnlineStandardInput!){checkoutOnlineStandard(requestBody:$input){depositActivityId order{id code}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useCheckoutOnlineStandardMutation = (options?: MutationHookOptions<CheckoutOnlineStandardMutation, CheckoutOnlineStandardMutationVariables>) =>
  useMutation(CheckoutOnlineStandardDocument, options);

export const CheckoutOnlineDropshipDocument = lazyDocument<CheckoutOnlineDropshipMutation, CheckoutOnlineDropshipMutationVariables>("mutation checkoutOnlineDropship($input:CheckoutOnlineDropshipInput!){checkoutOnlineDropship(requestBody:$input){depositActivityId order{id code}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useCheckoutOnlineDropshipMutation = (options?: MutationHookOptions<CheckoutOnlineDropshipMutation, CheckoutOnlineDropshipMutationVariables>) =>
  useMutation(CheckoutOnlineDropshipDocument, options);

export const CheckoutPickupDocument = lazyDocument<CheckoutPickupMutation, CheckoutPickupMutationVariables>("mutation checkoutPickup($input:CheckoutPickupInput!){checkoutPickup(requestBody:$input){depositActivityId order{id code}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useCheckoutPickupMutation = (options?: MutationHookOptions<CheckoutPickupMutation, CheckoutPickupMutationVariables>) =>
  useMutation(CheckoutPickupDocument, options);

export const CheckoutCodDocument = lazyDocument<CheckoutCodMutation, CheckoutCodMutationVariables>("mutation checkoutCOD($input:CheckoutCODInput!){checkoutCOD(requestBody:$input){order{id code}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useCheckoutCodMutation = (options?: MutationHookOptions<CheckoutCodMutation, CheckoutCodMutationVariables>) =>
  useMutation(CheckoutCodDocument, options);

export const CheckoutEventDocument = lazyDocument<CheckoutEventMutation, CheckoutEventMutationVariables>("mutation checkoutEvent($input:CheckoutEventInput!){checkoutEvent(requestBody:$input){depositActivityId order{id code}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useCheckoutEventMutation = (options?: MutationHookOptions<CheckoutEventMutation, CheckoutEventMutationVariables>) =>
  useMutation(CheckoutEventDocument, options);

export const AllHistoryDepositActivitiesDocument = lazyDocument<AllHistoryDepositActivitiesQuery, AllHistoryDepositActivitiesQueryVariables>("query allHistoryDepositActivities($branchId:String!$page:Int$type:String$startDate:String$endDate:String){allHistoryDepositActivities(branchId:$branchId page:$page type:$type startDate:$startDate endDate:$endDate){edges{...DepositActivity}pageInfo{currentPage hasNextPage totalPage}}}", DepositActivitySource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAllHistoryDepositActivitiesLazyQuery = (options?: LazyQueryHookOptions<AllHistoryDepositActivitiesQuery, AllHistoryDepositActivitiesQueryVariables>) =>
  useLazyQuery(AllHistoryDepositActivitiesDocument, options);

export const AllDepositBalancesDocument = lazyDocument<AllDepositBalancesQuery, AllDepositBalancesQueryVariables>("query allDepositBalances{allDepositBalances{edges{branch{id name}isUserWithdrawable value}pageInfo{currentPage hasNextPage totalPage}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAllDepositBalancesLazyQuery = (options?: LazyQueryHookOptions<AllDepositBalancesQuery, AllDepositBalancesQueryVariables>) =>
  useLazyQuery(AllDepositBalancesDocument, options);

export const DepositBalanceByBranchIdDocument = lazyDocument<DepositBalanceByBranchIdQuery, DepositBalanceByBranchIdQueryVariables>("query depositBalanceByBranchId($branchId:String!){depositBalanceByBranchId(branchId:$branchId){branch{id name}isUserWithdrawable value}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useDepositBalanceByBranchIdLazyQuery = (options?: LazyQueryHookOptions<DepositBalanceByBranchIdQuery, DepositBalanceByBranchIdQueryVariables>) =>
  useLazyQuery(DepositBalanceByBranchIdDocument, options);

export const AllPendingDepositActivitiesDocument = lazyDocument<AllPendingDepositActivitiesQuery, AllPendingDepositActivitiesQueryVariables>("query allPendingDepositActivities($branchId:String!){allPendingDepositActivities(branchId:$branchId){edges{...DepositActivity}}}", DepositActivitySource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAllPendingDepositActivitiesLazyQuery = (options?: LazyQueryHookOptions<AllPendingDepositActivitiesQuery, AllPendingDepositActivitiesQueryVariables>) =>
  useLazyQuery(AllPendingDepositActivitiesDocument, options);

export const ProcessingDepositByIdDocument = lazyDocument<ProcessingDepositByIdQuery, ProcessingDepositByIdQueryVariables>("query ProcessingDepositById($processingDepositByIdId:String!){processingDepositById(id:$processingDepositByIdId){id status order{code id}type}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useProcessingDepositByIdLazyQuery = (options?: LazyQueryHookOptions<ProcessingDepositByIdQuery, ProcessingDepositByIdQueryVariables>) =>
  useLazyQuery(ProcessingDepositByIdDocument, options);

export const CancelDepositActivityDocument = lazyDocument<CancelDepositActivityMutation, CancelDepositActivityMutationVariables>("mutation cancelDepositActivity($requestBody:DepositActivityCancelDepositActivityInput!){cancelDepositActivity(requestBody:$requestBody){id type}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useCancelDepositActivityMutation = (options?: MutationHookOptions<CancelDepositActivityMutation, CancelDepositActivityMutationVariables>) =>
  useMutation(CancelDepositActivityDocument, options);

export const AcceptDepositActivityDocument = lazyDocument<AcceptDepositActivityMutation, AcceptDepositActivityMutationVariables>("mutation AcceptDepositActivity($requestBody:DepositActivityAcceptDepositActivityInput!){acceptDepositActivity(requestBody:$requestBody){id}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAcceptDepositActivityMutation = (options?: MutationHookOptions<AcceptDepositActivityMutation, AcceptDepositActivityMutationVariables>) =>
  useMutation(AcceptDepositActivityDocument, options);

export const AddDepositActivityWithdrawalDocument = lazyDocument<AddDepositActivityWithdrawalMutation, AddDepositActivityWithdrawalMutationVariables>("mutation AddDepositActivityWithdrawal($requestBody:DepositActivityAddDepositActivityWithdrawalInput!){addDepositActivityWithdrawal(requestBody:$requestBody){id}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAddDepositActivityWithdrawalMutation = (options?: MutationHookOptions<AddDepositActivityWithdrawalMutation, AddDepositActivityWithdrawalMutationVariables>) =>
  useMutation(AddDepositActivityWithdrawalDocument, options);

export const GetHomeDataDocument = lazyDocument<GetHomeDataQuery, GetHomeDataQueryVariables>("query GetHomeData($homeDataTypes:[HomeDataTypesListItem!]!){getHomeData(homeDataTypes:$homeDataTypes){announcement{link message}banner{side{link image title}slide{link image title appScreen{title type value{brand eventId path skuCode tag}}}sideMedium{image link title}}categoryPopular{title link image appScreen{type title value{tag path brand skuCode eventId}}}torvakValue{title link image appScreen{type title value{tag path brand skuCode eventId}}}longBanner{link mobileImage webImage}mostSearch{totalProduct title link image}parade{title countdown{end start}items{id imageUrl link price{bottom discount top}stockPercent stockType stockTypeText}link type}videoShopping{id pageUrl thumbnailUrl title}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useGetHomeDataLazyQuery = (options?: LazyQueryHookOptions<GetHomeDataQuery, GetHomeDataQueryVariables>) =>
  useLazyQuery(GetHomeDataDocument, options);

export const CurrentAuthenticatedMemberDocument = lazyDocument<CurrentAuthenticatedMemberQuery, CurrentAuthenticatedMemberQueryVariables>("query currentAuthenticatedMember{currentAuthenticatedMember{email id memberType name telephone isPhoneVerified}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useCurrentAuthenticatedMemberLazyQuery = (options?: LazyQueryHookOptions<CurrentAuthenticatedMemberQuery, CurrentAuthenticatedMemberQueryVariables>) =>
  useLazyQuery(CurrentAuthenticatedMemberDocument, options);

export const UpdateNameCurrentAuthenticatedMemberDocument = lazyDocument<UpdateNameCurrentAuthenticatedMemberMutation, UpdateNameCurrentAuthenticatedMemberMutationVariables>("mutation updateNameCurrentAuthenticatedMember($name:String!){updateNameCurrentAuthenticatedMember(requestBody:{name:$name}){id name}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useUpdateNameCurrentAuthenticatedMemberMutation = (options?: MutationHookOptions<UpdateNameCurrentAuthenticatedMemberMutation, UpdateNameCurrentAuthenticatedMemberMutationVariables>) =>
  useMutation(UpdateNameCurrentAuthenticatedMemberDocument, options);

export const UpdatePhoneCurrentAuthenticatedMemberDocument = lazyDocument<UpdatePhoneCurrentAuthenticatedMemberMutation, UpdatePhoneCurrentAuthenticatedMemberMutationVariables>("mutation updatePhoneCurrentAuthenticatedMember($telephone:String!){updatePhoneCurrentAuthenticatedMember(requestBody:{telephone:$telephone}){id telephone isPhoneVerified}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useUpdatePhoneCurrentAuthenticatedMemberMutation = (options?: MutationHookOptions<UpdatePhoneCurrentAuthenticatedMemberMutation, UpdatePhoneCurrentAuthenticatedMemberMutationVariables>) =>
  useMutation(UpdatePhoneCurrentAuthenticatedMemberDocument, options);

export const UpdatePhoneMemberDocument = lazyDocument<UpdatePhoneMemberMutation, UpdatePhoneMemberMutationVariables>("mutation updatePhoneMember($requestBody:MembersMeUpdatePhoneCurrentAuthenticatedMemberInput!){updatePhoneCurrentAuthenticatedMember(requestBody:$requestBody){id telephone isPhoneVerified}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useUpdatePhoneMemberMutation = (options?: MutationHookOptions<UpdatePhoneMemberMutation, UpdatePhoneMemberMutationVariables>) =>
  useMutation(UpdatePhoneMemberDocument, options);

export const UpdateEmailCurrentAuthenticatedMemberDocument = lazyDocument<UpdateEmailCurrentAuthenticatedMemberMutation, UpdateEmailCurrentAuthenticatedMemberMutationVariables>("mutation updateEmailCurrentAuthenticatedMember($email:String!$password:String!){updateEmailCurrentAuthenticatedMember(requestBody:{email:$email password:$password}){id email}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useUpdateEmailCurrentAuthenticatedMemberMutation = (options?: MutationHookOptions<UpdateEmailCurrentAuthenticatedMemberMutation, UpdateEmailCurrentAuthenticatedMemberMutationVariables>) =>
  useMutation(UpdateEmailCurrentAuthenticatedMemberDocument, options);

export const ConfirmEmailUpdateCurrentAuthenticatedMemberDocument = lazyDocument<ConfirmEmailUpdateCurrentAuthenticatedMemberMutation, ConfirmEmailUpdateCurrentAuthenticatedMemberMutationVariables>("mutation confirmEmailUpdateCurrentAuthenticatedMember($code:String!){confirmEmailUpdateCurrentAuthenticatedMember(requestBody:{code:$code}){id email}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useConfirmEmailUpdateCurrentAuthenticatedMemberMutation = (options?: MutationHookOptions<ConfirmEmailUpdateCurrentAuthenticatedMemberMutation, ConfirmEmailUpdateCurrentAuthenticatedMemberMutationVariables>) =>
  useMutation(ConfirmEmailUpdateCurrentAuthenticatedMemberDocument, options);

export const ActivateCurrentAuthenticatedMemberMutationDocument = lazyDocument<ActivateCurrentAuthenticatedMemberMutationMutation, ActivateCurrentAuthenticatedMemberMutationMutationVariables>("mutation activateCurrentAuthenticatedMemberMutation($pin:String!){activateCurrentAuthenticatedMember(requestBody:{pin:$pin}){id}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useActivateCurrentAuthenticatedMemberMutationMutation = (options?: MutationHookOptions<ActivateCurrentAuthenticatedMemberMutationMutation, ActivateCurrentAuthenticatedMemberMutationMutationVariables>) =>
  useMutation(ActivateCurrentAuthenticatedMemberMutationDocument, options);

export const CodeByActivationMemberLinkDocument = lazyDocument<CodeByActivationMemberLinkQuery, CodeByActivationMemberLinkQueryVariables>("query codeByActivationMemberLink($link:String!){codeByActivationMemberLink(link:$link){unpackedCode}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useCodeByActivationMemberLinkLazyQuery = (options?: LazyQueryHookOptions<CodeByActivationMemberLinkQuery, CodeByActivationMemberLinkQueryVariables>) =>
  useLazyQuery(CodeByActivationMemberLinkDocument, options);

export const PostSocialAuthenticateDocument = lazyDocument<PostSocialAuthenticateMutation, PostSocialAuthenticateMutationVariables>("mutation postSocialAuthenticate{postSocialAuthenticate}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const usePostSocialAuthenticateMutation = (options?: MutationHookOptions<PostSocialAuthenticateMutation, PostSocialAuthenticateMutationVariables>) =>
  useMutation(PostSocialAuthenticateDocument, options);

export const LinkedEmailBySocialAccountDocument = lazyDocument<LinkedEmailBySocialAccountQuery, LinkedEmailBySocialAccountQueryVariables>("query linkedEmailBySocialAccount($cognitoUsername:String!$socialEmail:String!){linkedEmailBySocialAccount(cognitoUsername:$cognitoUsername socialEmail:$socialEmail){email}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useLinkedEmailBySocialAccountLazyQuery = (options?: LazyQueryHookOptions<LinkedEmailBySocialAccountQuery, LinkedEmailBySocialAccountQueryVariables>) =>
  useLazyQuery(LinkedEmailBySocialAccountDocument, options);

export const SubscribeNewsletterDocument = lazyDocument<SubscribeNewsletterMutation, SubscribeNewsletterMutationVariables>("mutation subscribeNewsletter($email:String!){subscribeNewsletter(requestBody:{email:$email})}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useSubscribeNewsletterMutation = (options?: MutationHookOptions<SubscribeNewsletterMutation, SubscribeNewsletterMutationVariables>) =>
  useMutation(SubscribeNewsletterDocument, options);

export const ResetMemberPasswordDocument = lazyDocument<ResetMemberPasswordMutation, ResetMemberPasswordMutationVariables>("mutation resetMemberPassword($code:String!$newPassword:String!$confirmNewPassword:String!){resetMemberPassword(requestBody:{code:$code newPassword:$newPassword confirmNewPassword:$confirmNewPassword}){email}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useResetMemberPasswordMutation = (options?: MutationHookOptions<ResetMemberPasswordMutation, ResetMemberPasswordMutationVariables>) =>
  useMutation(ResetMemberPasswordDocument, options);

export const DeleteAuthenticatedMemberDocument = lazyDocument<DeleteAuthenticatedMemberMutation, DeleteAuthenticatedMemberMutationVariables>("mutation DeleteAuthenticatedMember{deleteAuthenticatedMember{id email}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useDeleteAuthenticatedMemberMutation = (options?: MutationHookOptions<DeleteAuthenticatedMemberMutation, DeleteAuthenticatedMemberMutationVariables>) =>
  useMutation(DeleteAuthenticatedMemberDocument, options);

export const ValidateDeleteAuthenticatedMemberDocument = lazyDocument<ValidateDeleteAuthenticatedMemberMutation, ValidateDeleteAuthenticatedMemberMutationVariables>("mutation ValidateDeleteAuthenticatedMember($requestBody:MembersMeValidateDeleteAuthenticatedMemberInput!){validateDeleteAuthenticatedMember(requestBody:$requestBody){success}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useValidateDeleteAuthenticatedMemberMutation = (options?: MutationHookOptions<ValidateDeleteAuthenticatedMemberMutation, ValidateDeleteAuthenticatedMemberMutationVariables>) =>
  useMutation(ValidateDeleteAuthenticatedMemberDocument, options);

export const ConfirmDeleteAuthenticatedMemberDocument = lazyDocument<ConfirmDeleteAuthenticatedMemberMutation, ConfirmDeleteAuthenticatedMemberMutationVariables>("mutation ConfirmDeleteAuthenticatedMember($requestBody:MembersMeConfirmDeleteAuthenticatedMemberInput!){confirmDeleteAuthenticatedMember(requestBody:$requestBody){success}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useConfirmDeleteAuthenticatedMemberMutation = (options?: MutationHookOptions<ConfirmDeleteAuthenticatedMemberMutation, ConfirmDeleteAuthenticatedMemberMutationVariables>) =>
  useMutation(ConfirmDeleteAuthenticatedMemberDocument, options);

export const CreateMemberOtpDocument = lazyDocument<CreateMemberOtpMutation, CreateMemberOtpMutationVariables>("mutation CreateMemberOtp($requestBody:CreateMemberOtpRequestInput!){createMemberOtp(requestBody:$requestBody){maxRequest requestInterval requestPenaltyTime}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useCreateMemberOtpMutation = (options?: MutationHookOptions<CreateMemberOtpMutation, CreateMemberOtpMutationVariables>) =>
  useMutation(CreateMemberOtpDocument, options);

export const GetMemberOtpDocument = lazyDocument<GetMemberOtpMutation, GetMemberOtpMutationVariables>("mutation GetMemberOtp($requestBody:CreateMemberOtpRequestInput!){getMemberOtp(requestBody:$requestBody){maxRequest requestInterval requestPenaltyTime}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useGetMemberOtpMutation = (options?: MutationHookOptions<GetMemberOtpMutation, GetMemberOtpMutationVariables>) =>
  useMutation(GetMemberOtpDocument, options);

export const CreateMemberOtpEmailDocument = lazyDocument<CreateMemberOtpEmailMutation, CreateMemberOtpEmailMutationVariables>("mutation CreateMemberOtpEmail{createMemberOtpEmail{maxRequest requestInterval requestPenaltyTime}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useCreateMemberOtpEmailMutation = (options?: MutationHookOptions<CreateMemberOtpEmailMutation, CreateMemberOtpEmailMutationVariables>) =>
  useMutation(CreateMemberOtpEmailDocument, options);

export const GetMemberOtpEmailDocument = lazyDocument<GetMemberOtpEmailMutation, GetMemberOtpEmailMutationVariables>("mutation GetMemberOtpEmail{getMemberOtpEmail{maxRequest requestInterval requestPenaltyTime}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useGetMemberOtpEmailMutation = (options?: MutationHookOptions<GetMemberOtpEmailMutation, GetMemberOtpEmailMutationVariables>) =>
  useMutation(GetMemberOtpEmailDocument, options);

export const VerifyMemberOtpDocument = lazyDocument<VerifyMemberOtpMutation, VerifyMemberOtpMutationVariables>("mutation VerifyMemberOtp($requestBody:VerifyMemberOtpRequestInput!){verifyMemberOtp(requestBody:$requestBody){isSuccess}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useVerifyMemberOtpMutation = (options?: MutationHookOptions<VerifyMemberOtpMutation, VerifyMemberOtpMutationVariables>) =>
  useMutation(VerifyMemberOtpDocument, options);

export const VerifyMemberOtpEmailDocument = lazyDocument<VerifyMemberOtpEmailMutation, VerifyMemberOtpEmailMutationVariables>("mutation VerifyMemberOtpEmail($requestBody:VerifyMemberOtpEmailRequestInput!){verifyMemberOtpEmail(requestBody:$requestBody){isSuccess}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useVerifyMemberOtpEmailMutation = (options?: MutationHookOptions<VerifyMemberOtpEmailMutation, VerifyMemberOtpEmailMutationVariables>) =>
  useMutation(VerifyMemberOtpEmailDocument, options);

export const ValidatePhoneNumberDocument = lazyDocument<ValidatePhoneNumberMutation, ValidatePhoneNumberMutationVariables>("mutation ValidatePhoneNumber($requestBody:MembersMeValidatePhoneNumberInput!){validatePhoneNumber(requestBody:$requestBody){success}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useValidatePhoneNumberMutation = (options?: MutationHookOptions<ValidatePhoneNumberMutation, ValidatePhoneNumberMutationVariables>) =>
  useMutation(ValidatePhoneNumberDocument, options);

export const AllOrdersDocument = lazyDocument<AllOrdersQuery, AllOrdersQueryVariables>("query AllOrders($code:String$end:String$start:String$statusId:String$typeId:TypeId$page:Int$limit:Int){allOrders(code:$code end:$end start:$start statusId:$statusId typeId:$typeId page:$page limit:$limit){pageInfo{currentPage hasNextPage hasPreviousPage limit total totalPage}edges{code id status{color{background text}id name title}total detail{totalInformation{items}}type{id}waitingPaymentExpiredAt createdAt isDropship paymentInformation{bankTransfer{uniqueCode{code}}}}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAllOrdersLazyQuery = (options?: LazyQueryHookOptions<AllOrdersQuery, AllOrdersQueryVariables>) =>
  useLazyQuery(AllOrdersDocument, options);

export const AllOrderStatusListDocument = lazyDocument<AllOrderStatusListQuery, AllOrderStatusListQueryVariables>("query AllOrderStatusList{allOrderStatusList{edges{status{name id}name id}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAllOrderStatusListLazyQuery = (options?: LazyQueryHookOptions<AllOrderStatusListQuery, AllOrderStatusListQueryVariables>) =>
  useLazyQuery(AllOrderStatusListDocument, options);

export const OrderByCodeDocument = lazyDocument<OrderByCodeQuery, OrderByCodeQueryVariables>("query OrderByCode($code:String!){orderByCode(code:$code){...OrderDetail}}", OrderDetailSource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useOrderByCodeLazyQuery = (options?: LazyQueryHookOptions<OrderByCodeQuery, OrderByCodeQueryVariables>) =>
  useLazyQuery(OrderByCodeDocument, options);

export const OrderHistoryByCodeDocument = lazyDocument<OrderHistoryByCodeQuery, OrderHistoryByCodeQueryVariables>("query OrderHistoryByCode($code:String!){orderByCode(code:$code){...OrderDetailHistory}}", OrderDetailHistorySource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useOrderHistoryByCodeLazyQuery = (options?: LazyQueryHookOptions<OrderHistoryByCodeQuery, OrderHistoryByCodeQueryVariables>) =>
  useLazyQuery(OrderHistoryByCodeDocument, options);

export const OrderLogByCodeDocument = lazyDocument<OrderLogByCodeQuery, OrderLogByCodeQueryVariables>("query OrderLogByCode($code:String!){orderByCode(code:$code){code log{createdAt id status{id information name title}}id}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useOrderLogByCodeLazyQuery = (options?: LazyQueryHookOptions<OrderLogByCodeQuery, OrderLogByCodeQueryVariables>) =>
  useLazyQuery(OrderLogByCodeDocument, options);

export const CancelOrderByCodeDocument = lazyDocument<CancelOrderByCodeMutation, CancelOrderByCodeMutationVariables>("mutation CancelOrderByCode($requestBody:OrderCancelOrderByCodeInput!){cancelOrderByCode(requestBody:$requestBody){code id}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useCancelOrderByCodeMutation = (options?: MutationHookOptions<CancelOrderByCodeMutation, CancelOrderByCodeMutationVariables>) =>
  useMutation(CancelOrderByCodeDocument, options);

export const CurrentAuthenticatedMemberPinDocument = lazyDocument<CurrentAuthenticatedMemberPinQuery, CurrentAuthenticatedMemberPinQueryVariables>("query currentAuthenticatedMemberPIN{currentAuthenticatedMemberPIN{id status}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useCurrentAuthenticatedMemberPinLazyQuery = (options?: LazyQueryHookOptions<CurrentAuthenticatedMemberPinQuery, CurrentAuthenticatedMemberPinQueryVariables>) =>
  useLazyQuery(CurrentAuthenticatedMemberPinDocument, options);

export const AddPinTokenDocument = lazyDocument<AddPinTokenMutation, AddPinTokenMutationVariables>("mutation AddPINToken($requestBody:PINTokenRequestInput!){addPINToken(requestBody:$requestBody){token}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAddPinTokenMutation = (options?: MutationHookOptions<AddPinTokenMutation, AddPinTokenMutationVariables>) =>
  useMutation(AddPinTokenDocument, options);

export const AddPinVerificationCodeDocument = lazyDocument<AddPinVerificationCodeMutation, AddPinVerificationCodeMutationVariables>("mutation AddPINVerificationCode{addPINVerificationCode{id}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAddPinVerificationCodeMutation = (options?: MutationHookOptions<AddPinVerificationCodeMutation, AddPinVerificationCodeMutationVariables>) =>
  useMutation(AddPinVerificationCodeDocument, options);

export const AddPinVerificationDocument = lazyDocument<AddPinVerificationMutation, AddPinVerificationMutationVariables>("mutation AddPINVerification($requestBody:PINVerificationRequestInput!){addPINVerification(requestBody:$requestBody){token}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAddPinVerificationMutation = (options?: MutationHookOptions<AddPinVerificationMutation, AddPinVerificationMutationVariables>) =>
  useMutation(AddPinVerificationDocument, options);

export const AddPinDocument = lazyDocument<AddPinMutation, AddPinMutationVariables>("mutation AddPIN($requestBody:PINAddRequestInput!){addPIN(requestBody:$requestBody){id status}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAddPinMutation = (options?: MutationHookOptions<AddPinMutation, AddPinMutationVariables>) =>
  useMutation(AddPinDocument, options);

export const ProductBySkuIdDocument = lazyDocument<ProductBySkuIdQuery, ProductBySkuIdQueryVariables>("query productBySKUId($skuId:String!$eventId:String){productBySKUId(skuId:$skuId eventId:$eventId){...ProductDetail event{end eventId eventLegacyId price start stockPercent stockTypeText skuId}}}", ProductDetailSource, ProductVariantsSource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useProductBySkuIdLazyQuery = (options?: LazyQueryHookOptions<ProductBySkuIdQuery, ProductBySkuIdQueryVariables>) =>
  useLazyQuery(ProductBySkuIdDocument, options);

export const ProductByLegacyItemIdDocument = lazyDocument<ProductByLegacyItemIdQuery, ProductByLegacyItemIdQueryVariables>("query productByLegacyItemId($productByLegacyItemIdId:Int!$eventId:String$eventLegacyId:Int){productByLegacyItemId(id:$productByLegacyItemIdId eventId:$eventId eventLegacyId:$eventLegacyId){id product{...ProductDetail event{end eventId eventLegacyId price start stockPercent stockTypeText skuId}}selectedSku}}", ProductDetailSource, ProductVariantsSource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useProductByLegacyItemIdLazyQuery = (options?: LazyQueryHookOptions<ProductByLegacyItemIdQuery, ProductByLegacyItemIdQueryVariables>) =>
  useLazyQuery(ProductByLegacyItemIdDocument, options);

export const ProductByIdDocument = lazyDocument<ProductByIdQuery, ProductByIdQueryVariables>("query productById($id:String!){productById(id:$id){...ProductDetail}}", ProductDetailSource, ProductVariantsSource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useProductByIdLazyQuery = (options?: LazyQueryHookOptions<ProductByIdQuery, ProductByIdQueryVariables>) =>
  useLazyQuery(ProductByIdDocument, options);

export const ProductDetailAdditionalDocument = lazyDocument<ProductDetailAdditionalQuery, ProductDetailAdditionalQueryVariables>("query productDetailAdditional($skuId:String!$productListLimit:Int){allRelatedProductsBySKUId(id:$skuId limit:$productListLimit){edges{...ProductList}}allPopularProductsBySKUId(id:$skuId limit:$productListLimit){edges{...ProductList}}}", ProductListSource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useProductDetailAdditionalLazyQuery = (options?: LazyQueryHookOptions<ProductDetailAdditionalQuery, ProductDetailAdditionalQueryVariables>) =>
  useLazyQuery(ProductDetailAdditionalDocument, options);

export const AllRelatedProductsBySkuIdDocument = lazyDocument<AllRelatedProductsBySkuIdQuery, AllRelatedProductsBySkuIdQueryVariables>("query allRelatedProductsBySKUId($skuId:String!$limit:Int$page:Int){allRelatedProductsBySKUId(id:$skuId limit:$limit page:$page){edges{...ProductList}pageInfo{...PageInfo}}}", ProductListSource, PageInfoSource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAllRelatedProductsBySkuIdLazyQuery = (options?: LazyQueryHookOptions<AllRelatedProductsBySkuIdQuery, AllRelatedProductsBySkuIdQueryVariables>) =>
  useLazyQuery(AllRelatedProductsBySkuIdDocument, options);

export const AllPopularProductsBySkuIdDocument = lazyDocument<AllPopularProductsBySkuIdQuery, AllPopularProductsBySkuIdQueryVariables>("query allPopularProductsBySKUId($skuId:String!$limit:Int$page:Int){allPopularProductsBySKUId(id:$skuId limit:$limit page:$page){edges{...ProductList}pageInfo{...PageInfo}}}", ProductListSource, PageInfoSource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAllPopularProductsBySkuIdLazyQuery = (options?: LazyQueryHookOptions<AllPopularProductsBySkuIdQuery, AllPopularProductsBySkuIdQueryVariables>) =>
  useLazyQuery(AllPopularProductsBySkuIdDocument, options);

export const AllProductFaQsByProductIdDocument = lazyDocument<AllProductFaQsByProductIdQuery, AllProductFaQsByProductIdQueryVariables>("query allProductFAQsByProductId($productId:String!$limit:Int$page:Int){allProductFAQsByProductId(id:$productId limit:$limit page:$page){edges{question answer}pageInfo{currentPage hasNextPage}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAllProductFaQsByProductIdLazyQuery = (options?: LazyQueryHookOptions<AllProductFaQsByProductIdQuery, AllProductFaQsByProductIdQueryVariables>) =>
  useLazyQuery(AllProductFaQsByProductIdDocument, options);

export const AddProductSkuToWatchlistDocument = lazyDocument<AddProductSkuToWatchlistMutation, AddProductSkuToWatchlistMutationVariables>("mutation addProductSKUToWatchlist($id:String!){addProductSKUToWatchlist(id:$id){id isWatched}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAddProductSkuToWatchlistMutation = (options?: MutationHookOptions<AddProductSkuToWatchlistMutation, AddProductSkuToWatchlistMutationVariables>) =>
  useMutation(AddProductSkuToWatchlistDocument, options);

export const RemoveProductSkuFromWatchlistDocument = lazyDocument<RemoveProductSkuFromWatchlistMutation, RemoveProductSkuFromWatchlistMutationVariables>("mutation removeProductSKUFromWatchlist($id:String!){removeProductSKUFromWatchlist(id:$id){id isWatched}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useRemoveProductSkuFromWatchlistMutation = (options?: MutationHookOptions<RemoveProductSkuFromWatchlistMutation, RemoveProductSkuFromWatchlistMutationVariables>) =>
  useMutation(RemoveProductSkuFromWatchlistDocument, options);

export const ValidateCheckoutSpecialEventDocument = lazyDocument<ValidateCheckoutSpecialEventMutation, ValidateCheckoutSpecialEventMutationVariables>("mutation ValidateCheckoutSpecialEvent($requestBody:ValidateCheckoutSpecialEventInput!){validateCheckoutSpecialEvent(requestBody:$requestBody){isValid}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useValidateCheckoutSpecialEventMutation = (options?: MutationHookOptions<ValidateCheckoutSpecialEventMutation, ValidateCheckoutSpecialEventMutationVariables>) =>
  useMutation(ValidateCheckoutSpecialEventDocument, options);

export const GetProductListDocument = lazyDocument<GetProductListQuery, GetProductListQueryVariables>("query GetProductList($brand:String$brandLegacy:Int$category:String$color:String$isReadyStock:Boolean$isShowMainFilter:Boolean$keyword:String$limit:Int$maxPrice:Int$minPrice:Int$page:Int$path:String$productListSort:ProductListSort$productListType:ProductListType$relatedSkuId:String$stock:String$tag:String$isSimple:Boolean){getProductList(brand:$brand brandLegacy:$brandLegacy category:$category color:$color isReadyStock:$isReadyStock isShowMainFilter:$isShowMainFilter keyword:$keyword limit:$limit maxPrice:$maxPrice minPrice:$minPrice page:$page path:$path productListSort:$productListSort productListType:$productListType relatedSkuId:$relatedSkuId stock:$stock tag:$tag isSimple:$isSimple){edges{...ProductListData}countdown{start end}pageInfo{...PageInfoWithTotal}mainFilter{...Mainfilter}filter{...ProductListFilterFragment}}}", ProductListDataSource, PageInfoWithTotalSource, PageInfoSource, MainfilterSource, ProductListFilterFragmentSource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useGetProductListLazyQuery = (options?: LazyQueryHookOptions<GetProductListQuery, GetProductListQueryVariables>) =>
  useLazyQuery(GetProductListDocument, options);

export const GetProductListPdpDocument = lazyDocument<GetProductListPdpQuery, GetProductListPdpQueryVariables>("query GetProductListPdp($productListType:ProductListType$relatedSkuId:String$isSimple:Boolean){getProductList(productListType:$productListType relatedSkuId:$relatedSkuId isSimple:$isSimple){edges{...ProductListDataPdp}}}", ProductListDataPdpSource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useGetProductListPdpLazyQuery = (options?: LazyQueryHookOptions<GetProductListPdpQuery, GetProductListPdpQueryVariables>) =>
  useLazyQuery(GetProductListPdpDocument, options);

export const CountProductListDocument = lazyDocument<CountProductListQuery, CountProductListQueryVariables>("query CountProductList($brand:String$category:String$brandLegacy:Int$color:String$isReadyStock:Boolean$keyword:String$maxPrice:Int$minPrice:Int$path:String$productListType:ProductListType$stock:String$tag:String){countProductList(brand:$brand category:$category brandLegacy:$brandLegacy color:$color isReadyStock:$isReadyStock keyword:$keyword maxPrice:$maxPrice minPrice:$minPrice path:$path productListType:$productListType stock:$stock tag:$tag){count}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useCountProductListLazyQuery = (options?: LazyQueryHookOptions<CountProductListQuery, CountProductListQueryVariables>) =>
  useLazyQuery(CountProductListDocument, options);

export const GetEventDocument = lazyDocument<GetEventQuery, GetEventQueryVariables>("query GetEvent($limit:Int$page:Int$isShowDetail:Boolean$key:String!$keyword:String){getEvent(limit:$limit page:$page isShowDetail:$isShowDetail key:$key keyword:$keyword){detail{description key schedule{start now end}title image counterPage{inPage total}termsAndCondition}edges{...ProductListData isAvailable isBestSeller event{stockPercent stockType stockTypeText eventLegacyId}weight weightInKg appScreen{title type value{brand eventId path skuCode tag}}}pageInfo{...PageInfoWithTotal}}}", ProductListDataSource, PageInfoWithTotalSource, PageInfoSource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useGetEventLazyQuery = (options?: LazyQueryHookOptions<GetEventQuery, GetEventQueryVariables>) =>
  useLazyQuery(GetEventDocument, options);

export const GetParadeDocument = lazyDocument<GetParadeQuery, GetParadeQueryVariables>("query GetParade($productListType:ProductListType){getParade(productListType:$productListType){title edges{id price{discount top bottom}imageUrl group{code name}}countdown{end start}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useGetParadeLazyQuery = (options?: LazyQueryHookOptions<GetParadeQuery, GetParadeQueryVariables>) =>
  useLazyQuery(GetParadeDocument, options);

export const GetPageBannerDocument = lazyDocument<GetPageBannerQuery, GetPageBannerQueryVariables>("query GetPageBanner($getPageBannerId:String$pageBannerListType:PageBannerListType$path:String){getPageBanner(id:$getPageBannerId pageBannerListType:$pageBannerListType path:$path){bannerLink miniBanners{link mobile}mobileLargeBanner mobilePageBanner}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useGetPageBannerLazyQuery = (options?: LazyQueryHookOptions<GetPageBannerQuery, GetPageBannerQueryVariables>) =>
  useLazyQuery(GetPageBannerDocument, options);

export const AllProductSkuByLaunchingDateDocument = lazyDocument<AllProductSkuByLaunchingDateQuery, AllProductSkuByLaunchingDateQueryVariables>("query AllProductSKUByLaunchingDate($launchingDateType:LaunchingDateType!$page:Int$limit:Int$legacyCategoryId:Int$categoryId:String){allProductSKUByLaunchingDate(launchingDateType:$launchingDateType page:$page limit:$limit legacyCategoryId:$legacyCategoryId categoryId:$categoryId){edges{id images{medium large}isActive slug stocks{stockAvailableAt name isStockAvailableSoon lastStockAt branchId branchPublicInitial stockRemaining}prices{bottom memberType name promoEndAt promoEndTimeRemaining promoName top}product{id name quickOverview variantValues{label value}group{code name nameOnly}}color{name}stockStatus{initial type}}pageInfo{...PageInfo}}}", PageInfoSource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAllProductSkuByLaunchingDateLazyQuery = (options?: LazyQueryHookOptions<AllProductSkuByLaunchingDateQuery, AllProductSkuByLaunchingDateQueryVariables>) =>
  useLazyQuery(AllProductSkuByLaunchingDateDocument, options);

export const AllProductSkuByComingSoonDocument = lazyDocument<AllProductSkuByComingSoonQuery, AllProductSkuByComingSoonQueryVariables>("query allProductSKUByComingSoon($page:Int$limit:Int$legacyCategoryId:Int){allProductSKUByComingSoon(page:$page limit:$limit legacyCategoryId:$legacyCategoryId){edges{id image name group{code name}variantValues{label value}color{name}price{bottom memberType name promoEndAt promoEndTimeRemaining promoName top}quickOverview slug stockAvailableAt}pageInfo{...PageInfo}}}", PageInfoSource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAllProductSkuByComingSoonLazyQuery = (options?: LazyQueryHookOptions<AllProductSkuByComingSoonQuery, AllProductSkuByComingSoonQueryVariables>) =>
  useLazyQuery(AllProductSkuByComingSoonDocument, options);

export const GetWatchListDocument = lazyDocument<GetWatchListQuery, GetWatchListQueryVariables>("query GetWatchList($limit:Int$page:Int){getWatchlist(limit:$limit page:$page){deletedCount edges{...ProductListData isBestSeller weight isAvailable}pageInfo{...PageInfoWithTotal}}}", ProductListDataSource, PageInfoWithTotalSource, PageInfoSource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useGetWatchListLazyQuery = (options?: LazyQueryHookOptions<GetWatchListQuery, GetWatchListQueryVariables>) =>
  useLazyQuery(GetWatchListDocument, options);

export const AllProductReviewsByProductIdDocument = lazyDocument<AllProductReviewsByProductIdQuery, AllProductReviewsByProductIdQueryVariables>("query allProductReviewsByProductId($id:String!$rating:Rating$page:Int$limit:Int){allProductReviewsByProductId(id:$id rating:$rating page:$page limit:$limit){edges{id title content rating reviewerName isHelpful helpfulTotal createdAt}pageInfo{...PageInfo}}}", PageInfoSource);
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAllProductReviewsByProductIdLazyQuery = (options?: LazyQueryHookOptions<AllProductReviewsByProductIdQuery, AllProductReviewsByProductIdQueryVariables>) =>
  useLazyQuery(AllProductReviewsByProductIdDocument, options);

export const AddHelpfulProductReviewDocument = lazyDocument<AddHelpfulProductReviewMutation, AddHelpfulProductReviewMutationVariables>("mutation addHelpfulProductReview($id:String!){addHelpfulProductReview(id:$id){id isHelpful helpfulTotal}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAddHelpfulProductReviewMutation = (options?: MutationHookOptions<AddHelpfulProductReviewMutation, AddHelpfulProductReviewMutationVariables>) =>
  useMutation(AddHelpfulProductReviewDocument, options);

export const AddProductReviewDocument = lazyDocument<AddProductReviewMutation, AddProductReviewMutationVariables>("mutation addProductReview($requestBody:ProductReviewAddProductReviewInput!){addProductReview(requestBody:$requestBody){id}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAddProductReviewMutation = (options?: MutationHookOptions<AddProductReviewMutation, AddProductReviewMutationVariables>) =>
  useMutation(AddProductReviewDocument, options);

export const GetStockGroupBySkuIdDocument = lazyDocument<GetStockGroupBySkuIdQuery, GetStockGroupBySkuIdQueryVariables>("query GetStockGroupBySKUId($getStockGroupBySkuIdId:String!){getStockGroupBySKUId(id:$getStockGroupBySkuIdId){name selectBranchId stores text type}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useGetStockGroupBySkuIdLazyQuery = (options?: LazyQueryHookOptions<GetStockGroupBySkuIdQuery, GetStockGroupBySkuIdQueryVariables>) =>
  useLazyQuery(GetStockGroupBySkuIdDocument, options);

export const GetCheckoutStockInfoBySkuIdDocument = lazyDocument<GetCheckoutStockInfoBySkuIdQuery, GetCheckoutStockInfoBySkuIdQueryVariables>("query getCheckoutStockInfoBySKUId($checkoutStockInfoBySkuIdId:String!){checkoutStockInfoBySKUId(id:$checkoutStockInfoBySkuIdId){name items{stockBranchId isReminded name text type initial}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useGetCheckoutStockInfoBySkuIdLazyQuery = (options?: LazyQueryHookOptions<GetCheckoutStockInfoBySkuIdQuery, GetCheckoutStockInfoBySkuIdQueryVariables>) =>
  useLazyQuery(GetCheckoutStockInfoBySkuIdDocument, options);

export const AddProductSkuToRemindMeDocument = lazyDocument<AddProductSkuToRemindMeMutation, AddProductSkuToRemindMeMutationVariables>("mutation AddProductSKUToRemindMe($requestBody:ProductSkuAddProductSKUToRemindMeInput!){addProductSKUToRemindMe(requestBody:$requestBody){id stocks{branchId isReminded}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAddProductSkuToRemindMeMutation = (options?: MutationHookOptions<AddProductSkuToRemindMeMutation, AddProductSkuToRemindMeMutationVariables>) =>
  useMutation(AddProductSkuToRemindMeDocument, options);

export const AllVideoShoppingDocument = lazyDocument<AllVideoShoppingQuery, AllVideoShoppingQueryVariables>("query allVideoShopping($limit:Int){allVideoShopping(limit:$limit){edges{id title thumbnailUrl}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useAllVideoShoppingLazyQuery = (options?: LazyQueryHookOptions<AllVideoShoppingQuery, AllVideoShoppingQueryVariables>) =>
  useLazyQuery(AllVideoShoppingDocument, options);

export const VideoShoppingListDetailDocument = lazyDocument<VideoShoppingListDetailQuery, VideoShoppingListDetailQueryVariables>("query videoShoppingListDetail($id:String$lastId:String$limit:Int){allVideoShopping(id:$id lastId:$lastId limit:$limit){edges{id title caption hashtags thumbnailUrl videoUrl pageUrl skus{id imageUrl isActive url weight weightInKg group{name code}price{bottom top discount}variants{variant1 variant2 variantColor}}}}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useVideoShoppingListDetailLazyQuery = (options?: LazyQueryHookOptions<VideoShoppingListDetailQuery, VideoShoppingListDetailQueryVariables>) =>
  useLazyQuery(VideoShoppingListDetailDocument, options);

export const ViewVideoShoppingDocument = lazyDocument<ViewVideoShoppingMutation, ViewVideoShoppingMutationVariables>("mutation viewVideoShopping($requestBody:VideoShoppingViewRequestInput!){viewVideoShopping(requestBody:$requestBody){isSuccess}}");
/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */
export const useViewVideoShoppingMutation = (options?: MutationHookOptions<ViewVideoShoppingMutation, ViewVideoShoppingMutationVariables>) =>
  useMutation(ViewVideoShoppingDocument, options);
