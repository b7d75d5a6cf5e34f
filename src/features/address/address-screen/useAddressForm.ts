/*
 * Keeps the values and errors of the address form and hands out the handlers that change them.
 * Typing goes through `field(name).onChangeText`, which tidies the input, stores it and judges it
 * at once; pickers use the `choose` functions. `check` runs the full validation before saving and
 * returns the values only if they pass. Errors are kept as translation keys and translated on
 * render.
 */
import { useState } from 'react';
import { useOnChange } from '@/components/hooks/useOnChange';
import { toPhoneNumber, withStraightApostrophes } from '@/components/inputs/typedText';
import { useAppSelector } from '@/core/store/hooks';
import { type TranslationKey, translate } from '@/i18n/translator';
import type { AddressRoutes, FoundRegion, PinPointResult } from '@/navigation/params/address';
import { type AddressForm, initialForm, postalCodeOf, toAddressRegion } from './addressForm';
import {
  addressTextLimit,
  type FormErrors,
  type FormMode,
  isPhone,
  type TextField,
  typingError,
  validateAddress,
} from './formChecks';
import type { CheckedForm } from './formRecords';

/** The form's values and errors. Its changes never read a render's state, so a picker may hold them. */
export function useAddressForm(params: AddressRoutes['AddressScreen'], mode: FormMode) {
  const user = useAppSelector((state) => state.profile.payload.data?.user);
  const [values, setValues] = useState(() => initialForm(params, user));
  const [errors, setErrors] = useState<FormErrors>({});
  const textLimit = addressTextLimit(mode.isPinPoint);

  // Merges both parts into the latest state. To clear an error its key has to be given as
  // undefined; a key that is left out keeps its old error.
  function change(newValues: Partial<AddressForm>, newErrors?: FormErrors) {
    setValues((before) => ({ ...before, ...newValues }));
    setErrors((before) => ({ ...before, ...newErrors }));
  }

  // A profile that comes late fills what the customer has not.
  useOnChange(user, (_user, before) => {
    // A user known before was already used by `initialForm`, so only the step from no user to a
    // user may fill anything.
    if (before) return;
    const { shipperName, shipperPhoneNumber } = initialForm(params, user);
    setValues((typed) => ({
      ...typed,
      shipperName: typed.shipperName || shipperName,
      shipperPhoneNumber: typed.shipperPhoneNumber || shipperPhoneNumber,
    }));
  });

  const textOf = (key?: TranslationKey) => key && translate(key);

  return {
    values,
    textLimit,
    regionError: textOf(errors.region),

    field: (name: TextField) => ({
      isNewInput: mode.isPinPoint,
      value: name === 'postalCode' ? postalCodeOf(values) : values[name],
      error: textOf(errors[name]),
      onChangeText(typed: string) {
        const value = isPhone(name) ? toPhoneNumber(typed, values[name]) : withStraightApostrophes(typed);
        // Three full lines join to more than the limit; such a text may be shortened, never lengthened.
        if (name === 'text' && value.length > Math.max(textLimit, values.text.length)) return;
        // `postalCode` is a field of the screen, not of the form: reading goes through
        // `postalCodeOf`, and typing always lands in `typedPostalCode`.
        const key = name === 'postalCode' ? 'typedPostalCode' : name;
        change({ [key]: value }, { [name]: typingError(name, value, mode) });
      },
    }),

    // The postal codes depend on the region, so a new region empties both the chosen and the typed
    // code.
    chooseRegion: (found: FoundRegion) =>
      change(
        { region: toAddressRegion(found), chosenPostalCode: '', typedPostalCode: '' },
        { region: undefined },
      ),
    // The typed code is emptied as well, so choosing the manual entry opens a blank field.
    choosePostalCode: (entry: string) =>
      change({ chosenPostalCode: entry, typedPostalCode: '' }, { postalCode: undefined }),
    choosePin: (pin: PinPointResult) => change({ pin }),
    togglePrimary: (wasPrimary: boolean) => change({ isPrimary: !wasPrimary }),

    /** Shows every error, and gives the values only when there is none. */
    check(): CheckedForm | undefined {
      const found = validateAddress(values, mode);
      // Replaces the old errors instead of merging, so that those of mended fields disappear.
      setErrors(found);
      const { region } = values;
      // Valid fields are present as undefined, hence the test of values. A missing region already
      // has its error; testing it here gives the result its narrower type.
      return region && !Object.values(found).some(Boolean) ? { ...values, region } : undefined;
    },
  };
}

export type AddressFormState = ReturnType<typeof useAddressForm>;
