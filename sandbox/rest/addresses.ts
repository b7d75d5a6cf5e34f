/*
 * Serves the older REST routes for adding, changing and deleting a member's addresses. Each
 * handler identifies the member, translates the request into the shop's own address shape where
 * there is a body, and passes it to the shared address functions. Replies carry just the numeric
 * legacy id.
 */
import { Router } from 'express';
import { type Area, json } from '../http/area';
import {
  type Address,
  type AddressDetails,
  addAddress,
  changeAddress,
  deleteAddress,
  knownRegion,
} from '../shop/addresses';
import { findRegionByLegacyId } from '../shop/regions';
import { requireMember } from '../shop/tokens';

interface Body {
  region_id?: number;
  address?: { top?: string; mid?: string; bottom?: string };
  full_name?: string;
  phone?: string;
  postal_code?: string;
  primary?: boolean;
}

/**
 * Missing text becomes an empty string and there are three lines whatever was sent. A change goes
 * through here as well, so a field left out of a PUT is passed on blank rather than skipped. Only
 * a literal `true` makes the address primary.
 */
const detailsOf = ({ address = {}, ...body }: Body = {}): AddressDetails => ({
  receiver: body.full_name ?? '',
  telephone: body.phone ?? '',
  lines: [address.top ?? '', address.mid ?? '', address.bottom ?? ''],
  region: knownRegion(findRegionByLegacyId(Number(body.region_id))),
  postalCode: body.postal_code ?? '',
  isPrimary: body.primary === true,
});

const receiptOf = ({ legacyId }: Address) => ({ data: { id: legacyId } });

export const legacyAddressesArea: Area = {
  routes: Router()
    .post(
      '/v1.6/users/me/address',
      json(({ body }, context) =>
        receiptOf(addAddress(context.shop, requireMember(context), detailsOf(body))),
      ),
    )
    .put(
      '/v1.6/users/me/address/:id',
      json(({ params, body }, context) =>
        receiptOf(changeAddress(context.shop, requireMember(context), Number(params.id), detailsOf(body))),
      ),
    )
    .delete(
      '/v1.6/users/me/address/:id',
      json(({ params }, context) =>
        receiptOf(deleteAddress(context.shop, requireMember(context), Number(params.id))),
      ),
    ),
};
