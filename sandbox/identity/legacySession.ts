/*
 * Serves the REST session endpoints under /v1.6/users: registering, resending the verification
 * mail, refreshing tokens, and adding or removing a device. Each handler is wrapped by json and
 * returns the body to send or throws. Registration and refresh share the shape built by loginBody,
 * and the rest answer with DONE.
 */
import { Router } from 'express';
import { json } from '../http/area';
import { sendAccountLink } from '../shop/accountLinks';
import { type Member, registerMember, toRestUser } from '../shop/members';
import { ShopError } from '../shop/ShopError';
import { isDeletedMember, issueTokens, refreshTokens, requireMember, type Tokens } from '../shop/tokens';

const loginBody = (member: Member, { accessToken, refreshToken }: Tokens) => ({
  data: { access_token: accessToken, refresh_token: refreshToken, user: toRestUser(member) },
});

const DONE = { data: { success: true } };

export const legacySessionRoutes = Router()
  .post(
    '/v1.6/users/register',
    json(({ body }, { shop }) => {
      const { full_name: name = '', email = '', password = '', phone_number: phone = '' } = body ?? {};
      const member = registerMember(shop, { name, email, password, phone });
      // Follows registerMember, so a refused registration sends no mail. Tokens are issued right
      // after, without waiting for the address to be confirmed.
      sendAccountLink(shop, 'account_activation', member);
      return loginBody(member, issueTokens(shop, member));
    }),
  )
  .get(
    '/v1.6/users/resend-email-verification',
    json((_request, context) => {
      sendAccountLink(context.shop, 'account_activation', requireMember(context));
      return DONE;
    }),
  )
  .post(
    '/v1.6/users/login/refresh',
    json(({ body }, { shop }) => {
      const refreshed = refreshTokens(shop, body?.refresh_token);
      if (!refreshed) throw new ShopError('UNAUTHORIZED_KEY_ID', 'Invalid refresh token', { status: 401 });
      return loginBody(refreshed.member, refreshed);
    }),
  )
  .post(
    '/v1.6/users/me/device',
    json(({ body }, context) => {
      const { deviceIds } = requireMember(context);
      // Registering the same device twice keeps one entry, and a request without an id changes
      // nothing but still succeeds.
      if (body?.device_id && !deviceIds.includes(body.device_id)) deviceIds.push(body.device_id);
      return DONE;
    }),
  )
  .post(
    '/v1.6/users/logout',
    json(({ body }, context) => {
      // The application logs out right after it has had the account deleted.
      if (isDeletedMember(context)) return DONE;
      const member = requireMember(context);
      // Removes just the device that logs out; the member's other devices stay listed.
      member.deviceIds = member.deviceIds.filter((id) => id !== body?.device_id);
      return DONE;
    }),
  );
