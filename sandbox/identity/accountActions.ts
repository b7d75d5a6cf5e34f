/*
 * Implements the account side of the identity service: sign-up, confirming an address and
 * recovering a password. An action takes the shop and the request's JSON body, finds the member by
 * name or access token, and returns the object to send or throws. Codes are the shop's own account
 * links, so sending, checking and closing them all go through the shop's link functions.
 */
import {
  activateMember,
  closeAccountLink,
  countAccountLinks,
  findAccountLink,
  type LinkType,
  sendAccountLink,
} from '../shop/accountLinks';
import { type Member, registerMember, setPassword } from '../shop/members';
import { ShopError } from '../shop/ShopError';
import type { Shop } from '../shop/shop';
import { IdentityError } from './IdentityError';
import { bearerOf, userNamed } from './users';

const MAX_MAILS = 5;

interface SignUpBody {
  Username: string;
  Password: string;
  UserAttributes?: { Name: string; Value: string }[];
  ClientMetadata?: { originalUserAttributes?: string };
}

/**
 * The count is checked before a link is made, so a refused request adds none: with 5 links
 * counted, the call throws and sendAccountLink is not reached.
 */
function mail(shop: Shop, type: LinkType, member: Member) {
  if (countAccountLinks(shop, type, member) >= MAX_MAILS) {
    throw new IdentityError('LimitExceededException', 'Attempt limit exceeded, please try after some time.');
  }
  sendAccountLink(shop, type, member);
  const Destination = member.email.replace(/^(.).*@(.).*$/, '$1***@$2***');
  return { CodeDeliveryDetails: { AttributeName: 'email', DeliveryMedium: 'EMAIL', Destination } };
}

function activate(shop: Shop, member: Member, pin: string) {
  if (activateMember(shop, member, pin)) return {};
  throw new IdentityError('CodeMismatchException', 'Invalid verification code provided, please try again.');
}

/** The shop's own checks run inside the service's sign-up trigger, which wraps their refusals. */
function asSignUpRefusal({ code, context, message }: ShopError): IdentityError {
  // A taken address has an error type of its own. Other refusals are packed into one message whose
  // parts are divided by #, for example "...ERROR#password#Too short".
  if (code === 'MEMBER_EMAIL_TAKEN') {
    return new IdentityError('UsernameExistsException', 'An account with the given email already exists.');
  }
  return new IdentityError(
    'UserLambdaValidationException',
    `PreSignUp failed with error ATTRIBUTE_VALIDATION_ERROR#${context.field}#${message}`,
  );
}

export const accountActions = {
  SignUp(shop: Shop, { Username, Password, UserAttributes, ClientMetadata }: SignUpBody) {
    const name = UserAttributes?.find(({ Name }) => Name === 'name')?.Value ?? '';
    // The phone number sits in a JSON string nested in the metadata. Without metadata '{}' is
    // parsed instead, and phone ends up as an empty string.
    const { Telephone: phone = '' } = JSON.parse(ClientMetadata?.originalUserAttributes ?? '{}');
    try {
      const member = registerMember(shop, { name, email: Username, password: Password, phone });
      return { UserConfirmed: true, UserSub: member.username, ...mail(shop, 'account_activation', member) };
    } catch (error) {
      // An IdentityError from mail is already in the service's words and passes as it is.
      throw error instanceof ShopError ? asSignUpRefusal(error) : error;
    }
  },

  ConfirmSignUp: (shop: Shop, body: { Username: string; ConfirmationCode: string }) =>
    activate(shop, userNamed(shop, body.Username), body.ConfirmationCode),

  GetUserAttributeVerificationCode: (shop: Shop, body: { AccessToken: string }) =>
    mail(shop, 'account_activation', bearerOf(shop, body.AccessToken).member),

  VerifyUserAttribute: (shop: Shop, body: { AccessToken: string; Code: string }) =>
    activate(shop, bearerOf(shop, body.AccessToken).member, body.Code),

  ForgotPassword: (shop: Shop, body: { Username: string }) =>
    mail(shop, 'password_recovery', userNamed(shop, body.Username)),

  ConfirmForgotPassword(shop: Shop, body: { Username: string; ConfirmationCode: string; Password: string }) {
    const member = userNamed(shop, body.Username);
    // An unknown code yields undefined, which differs from the member too, so it is refused just
    // like a code that belongs to somebody else.
    if (findAccountLink(shop, 'password_recovery', body.ConfirmationCode)?.member !== member) {
      throw new IdentityError('ExpiredCodeException', 'Invalid code provided, please request a code again.');
    }
    setPassword(member, body.Password);
    // Closing comes last, so the code stays open if setting the password throws.
    closeAccountLink(shop, 'password_recovery', member);
    return {};
  },
};
