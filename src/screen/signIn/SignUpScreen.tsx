/*
 * Collects the data for a new account and sends the registration request. What is typed lives in
 * this screen's state as pairs of value and validity; the form reports changes upwards, and both
 * the button and the request read from that state. The press handler does not wait for an answer:
 * a failed one comes back through the store, where useRegistrationAnswer picks it up together with
 * the current e-mail. Registration and sign-in loading are joined into one busy flag, which goes
 * to the button, the form, the social buttons and the links.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { AgreementSection } from '@/component/signIn/AgreementSection';
import { EmailTitle, Title } from '@/component/signIn/headings';
import { LinkLine } from '@/component/signIn/LinkLine';
import { hasSocialSignIn, SocialMediaSignInButtons } from '@/component/signIn/socialButtons';
import { useDisplayAuthenticationError } from '@/component/signIn/useDisplayAuthenticationError';
import { validateNewEmail } from '@/component/signIn/validators';
import { useSelector } from '@/component/ui/hooks/store';
import {
  type ScrollableModalScreenRef,
  ScrollableModalScreenView,
} from '@/component/ui/layout/ScrollableModalScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ThemedStatusBar } from '@/component/ui/theme/ThemedStatusBar';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { resetEmail } from '@/store/authentication/actions';
import { useLogin } from '@/store/authentication/useLogin';
import type { AppAction, RootState } from '@/store/core/types';
import { sendRegistrationRequest } from '@/store/registration/actions';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { FormColumn } from './FormColumn';
import { type SignUpFields, SignUpForm } from './SignUpForm';
import { useRegistrationAnswer } from './useRegistrationAnswer';

const { accessibility, agreement, alreadyHaveAccount, createAccountWith, error, registerButton } = T.signUp;

/**
 * Several fields share this object, so it must not be mutated; a change replaces the whole entry.
 * A field that starts from it keeps the button disabled until the form reports it valid.
 */
const EMPTY = { value: '', isValid: false };

/**
 * The e-mail may come prefilled, so its validity is worked out here; otherwise an address that
 * needs no editing would still count as invalid.
 */
const fieldsFor = (email: string): SignUpFields => ({
  firstName: EMPTY,
  lastName: EMPTY,
  email: { value: email, isValid: validateNewEmail(email).isValid },
  password: EMPTY,
  phone: EMPTY,
});

export const SignUpScreen = () => {
  const { dispatch, getState } = useStore<RootState, AppAction>();
  const navigation = useNavigation();
  const view = useRef<ScrollableModalScreenRef>(null);
  // Read once, when the state is created, and without a subscription: later changes of the e-mail
  // in the store do not overwrite what the user is typing.
  const [fields, setFields] = useState(() => fieldsFor(getState().authentication.email));
  const isRegistering = useSelector(({ registration }) => registration.isLoading);
  const [, isSigningIn] = useLogin();
  // The sign-in that follows belongs to what was typed, too.
  const isBusy = isRegistering || isSigningIn;

  useRegistrationAnswer(fields.email.value);
  useDisplayAuthenticationError(t(error.generic));
  // The effect does nothing on mount and only returns a cleanup, so the stored e-mail is reset
  // when the screen goes away. The screen keeps its own copy from the first render.
  useEffect(() => () => void dispatch(resetEmail()), [dispatch]);

  // Only the e-mail is trimmed; names, phone and password are sent exactly as typed.
  const register = () =>
    dispatch(
      sendRegistrationRequest({
        email: fields.email.value.trim(),
        firstName: fields.firstName.value,
        lastName: fields.lastName.value,
        phone: fields.phone.value,
        password: fields.password.value,
      }),
    );

  // One invalid field out of the five is enough to disable the button. In onChange the new entry
  // is merged into the latest state rather than into the rendered fields, so two changes in one
  // batch, as when a name and a password are filled in together, do not undo each other.
  return (
    <ScrollableModalScreenView
      buttonProps={{
        accessibilityLabel: t(registerButton),
        disabled: isBusy || Object.values(fields).some(({ isValid }) => !isValid),
        isLoading: isBusy,
        onPress: register,
        testID: 'register_button',
        title: t(registerButton),
      }}
      ref={view}
      testID="sign_up_screen"
    >
      <ThemedStatusBar />
      <FormColumn>
        <Title>{t(hasSocialSignIn ? createAccountWith : registerButton)}</Title>
        <SocialMediaSignInButtons disabled={isBusy} isSignUp />
        {hasSocialSignIn && <EmailTitle />}
        <SignUpForm
          fields={fields}
          isLoading={isBusy}
          onChange={(field, { value, isValid }) =>
            setFields(current => ({ ...current, [field]: { value, isValid } }))
          }
          onFocus={() => view.current?.moveFocusedTextFieldInView()}
        />
        <View style={styles.loginLink}>
          <LinkLine
            accessibilityLabel={t(accessibility.login)}
            disabled={isBusy}
            link={t(T.login.signIn)}
            onPress={() => navigatePush(navigation, NavigationRoutes.Login)}
            testID="login_link"
            text={t(alreadyHaveAccount)}
          />
        </View>
        <AgreementSection
          disabled={isBusy}
          onPrivacyPolicyPress={() => navigatePush(navigation, NavigationRoutes.PrivacyPolicy)}
          onTermsOfServicePress={() => navigatePush(navigation, NavigationRoutes.TermsOfService)}
          prefix={t(agreement)}
        />
      </FormColumn>
    </ScrollableModalScreenView>
  );
};

const styles = StyleSheet.create({ loginLink: { marginVertical: Spacing.InterElementVertical } });
