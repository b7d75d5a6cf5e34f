/*
 * Answers questions about locations: the shop's branches by group, regions by name and the postal
 * codes of a region. These come from fixed shop data and need no member. The device report is
 * echoed back together with the id of the member, if there is one.
 */
import { Router } from 'express';
import { type Area, json } from '../http/area';
import { BRANCH_GROUPS, type Branch } from '../shop/branches';
import { findRegionByLegacyId, searchRegions } from '../shop/regions';
import { optionalMember } from '../shop/tokens';
import { textOf } from './query';

/**
 * online_deliveries is derived from the online flag of the shopping method: a branch that has it
 * offers REG, another gets an empty list.
 */
const toRestBranch = (branch: Branch) => ({
  IDBranch: branch.legacyId,
  City: branch.city,
  latitude: branch.latitude,
  longitude: branch.longitude,
  shopping_method: branch.shoppingMethod,
  online_deliveries: branch.shoppingMethod.online ? ['REG'] : [],
});

/**
 * In the device report, uid follows the spread body, so a uid sent by the client is overwritten,
 * with null for a guest. In the region list, id carries the legacy number and encoded_id the
 * shop's own id; the postal-code route expects the legacy number. An unknown region yields an
 * empty list, not an error.
 */
export const placesArea: Area = {
  routes: Router()
    .get(
      '/v1.6/stores/group',
      json(() => ({
        data: BRANCH_GROUPS.map(({ id, branches }) => ({
          group_id: id,
          branches: branches.map(toRestBranch),
        })),
      })),
    )
    // The shop has no use for the reports; the call log keeps them.
    .post(
      '/v1.6/device-location',
      json(({ body }, context) => ({ data: { ...body, uid: optionalMember(context)?.id ?? null } })),
    )
    .get(
      '/v1.6/region/list',
      json(({ query }) =>
        searchRegions(textOf(query, 'name')).map(({ id, legacyId, name }) => ({
          id: legacyId,
          encoded_id: id,
          name,
        })),
      ),
    )
    .get(
      '/v1.6/region/postal-code',
      json(({ query }) => findRegionByLegacyId(Number(query.region_id))?.postalCodes ?? []),
    ),
};
