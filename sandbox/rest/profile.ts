/*
 * Reads and changes the profile of the signed-in member: name, phone, push setting and photo. The
 * handlers modify the member object itself, so a change is visible to the next request. Reading,
 * updating and uploading a photo answer with the same body, built by profileBody after the change.
 */
import { Router } from 'express';
import multer from 'multer';
import { type Area, contextOf, json } from '../http/area';
import { checkPhone, type Member, toRestUser } from '../shop/members';
import { findPhoto, PHOTOS_PATH, setPhoto } from '../shop/photos';
import { notFound } from '../shop/ShopError';
import { requireMember } from '../shop/tokens';

const profileBody = (member: Member) => ({
  data: { user: toRestUser(member), meta: { address_limit: member.addressLimit } },
});

export const profileArea: Area = {
  routes: Router()
    .get(
      '/v1.6/users/me/profile',
      json((_request, context) => profileBody(requireMember(context))),
    )
    .put(
      '/v1.6/users/me/profile',
      json(({ body }, context) => {
        const member = requireMember(context);
        // An absent, empty or unchanged number skips this block and keeps the phone verified.
        // checkPhone runs before the first assignment, so a refused number leaves the phone, its
        // verification and the name untouched.
        if (body?.phone_number && body.phone_number !== member.phone) {
          checkPhone(context.shop, body.phone_number, member);
          member.phone = body.phone_number;
          member.isPhoneVerified = false;
        }
        if (body?.full_name) member.name = body.full_name;
        return profileBody(member);
      }),
    )
    .patch(
      '/v1.6/users/me/push-notif',
      json(({ body }, context) => {
        const member = requireMember(context);
        // Only the boolean true switches notifications on; a missing value, 1 or the text "true"
        // switches them off.
        member.pushNotif = body?.push_notif === true;
        return { data: { push_notif: member.pushNotif } };
      }),
    )
    .post(
      '/v1.6/users/me/photo',
      multer().single('photo'),
      json(({ file }, context) => {
        const member = requireMember(context);
        // multer without options keeps the upload in memory, which is why file.buffer exists. When
        // no photo was sent, file is undefined and setPhoto receives undefined.
        setPhoto(context.shop, member, file && { type: file.mimetype, content: file.buffer });
        return profileBody(member);
      }),
    )
    .get(`${PHOTOS_PATH}/:id`, (request, response) => {
      // Sends the raw picture with its stored type, so it works outside the json wrapper and
      // fetches the context from the response.
      const photo = findPhoto(contextOf(response).shop, request.params.id);
      if (!photo) throw notFound('Foto tidak ditemukan.');
      response.type(photo.type).send(photo.content);
    }),
};
