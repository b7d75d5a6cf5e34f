/*
 * Picks the form for the one detail that the route asks to change, and hands it the present value
 * from the route's parameters.
 */
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { ProfileUpdateType } from '@/navigation/params/account';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { EmailForm } from './EmailForm';
import { NameForm } from './NameForm';
import { PhoneForm } from './PhoneForm';

export function ProfileUpdateScreen() {
  const { type, fullName, phoneNumber, email } = useRouteParams('ProfileUpdateScreen');
  switch (type) {
    case ProfileUpdateType.Name:
      return <NameForm fullName={fullName} />;
    case ProfileUpdateType.Phone:
      return <PhoneForm phoneNumber={phoneNumber} />;
    case ProfileUpdateType.Email:
      return <EmailForm currentEmail={email} />;
    // A type that matches none of the forms still gets a page with a header instead of a blank
    // screen.
    default:
      return (
        <Container>
          <CustomHeader title="Ubah" />
        </Container>
      );
  }
}
