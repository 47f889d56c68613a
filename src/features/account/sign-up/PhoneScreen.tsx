import { useState } from 'react';

import { useJourneyStep } from '@/core/journey/useJourneyStep';
import { useTextParam } from '@/core/links/params';

import { PhoneRules } from '../contact/PhoneRules';
import { RegisterForm } from './RegisterForm';
import { useSignupDraft } from './signup-draft';
import { SignInForm } from './SignInForm';
import { useSignIn } from './useSignIn';

/** Takes a contact, to sign up with or (`mode` "signin") to sign in by. */
export function PhoneScreen() {
  useJourneyStep('contact');
  return (
    <PhoneRules>
      <ContactEntry />
    </PhoneRules>
  );
}

function ContactEntry() {
  const isSigningIn = useTextParam('mode') === 'signin';
  const { draft } = useSignupDraft();
  const signIn = useSignIn();
  const [known, setKnown] = useState<{ phone: string; email: string }>(); // that has an account already

  if (isSigningIn || known) return <SignInForm signIn={signIn} contact={known ?? draft} />;
  return (
    <RegisterForm
      onSignIn={(method, contact) => {
        setKnown(contact);
        signIn.resume(method, contact[method]);
      }}
    />
  );
}
