import { string } from 'yup';
import { messageWithoutValue } from '../validationMessage';

const passwordRegex =
  /^(?=.*[A-Z])(?=.*[ !"#$%&'()*+,\-./:;<=>?@[\\\]^_`{|}~])(?!\s)[\p{L}\d\s!"#$%&'()*+,\-./:;<=>?@[\\\]^_`{|}~]{8,64}(?<!\s)$/u;

export const isPassword = () =>
  string()
    .min(8, messageWithoutValue('field.minLength'))
    .max(64, messageWithoutValue('field.maxLength'))
    .test('is-password', messageWithoutValue('field.isPassword'), (text) => passwordRegex.test(text ?? ''));
