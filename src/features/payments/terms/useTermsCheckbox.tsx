import { useState } from 'react';
import { Checkbox } from '@/mobile-ui-library/Checkbox';
import { Label } from '@/mobile-ui-library/Label';
import { marketplace } from '@/sites';
import { RichText } from '@/translations/RichText';
import { TermsLink } from './TermsLink';

const termsComponents = { termsLink: TermsLink };

export const useTermsCheckbox = () => {
  const [isTermsChecked, setIsTermsChecked] = useState(false);
  const termsCheckbox = (
    <Checkbox
      testID="payment-terms-checkbox"
      className="justify-center"
      checked={isTermsChecked}
      onCheckedChange={setIsTermsChecked}
      renderLabel={({ nativeID }) => (
        <Label variant="inline" nativeID={nativeID}>
          <RichText
            i18nKey="petPayment:terms-2.checkbox-terms-mobile"
            values={{ sitename: marketplace.name }}
            components={termsComponents}
          />
        </Label>
      )}
    />
  );
  return { termsCheckbox, isTermsChecked };
};
