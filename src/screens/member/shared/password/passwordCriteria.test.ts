/*
 * Runs the schema with the real bundled texts, so each row checks which rule fails and also what
 * the member reads. Messages are compared in order, each behind the field to which it belongs.
 */
import { bundledTranslations } from '@/content/strings/bundledTranslations';
import { createTranslate } from '@/content/useLocale';

import { createPasswordGroupSchema } from './passwordCriteria';

const schema = createPasswordGroupSchema(createTranslate(bundledTranslations));

const weak = 'password: Please meet all password requirements';
const different = 'confirmPassword: Passwords Do Not Match. Please Try Again.';

// An empty password is called weak twice, because the length and the criteria each report the same
// message. "ÄÖÜäöü12!" is long enough but meets only two criteria.
test.each<[string, string, string[]]>([
  ['abcdef1!', 'abcdef1!', []],
  ['Abcdefg1', 'Abcdefg1', []],
  ['Äbc def-1A', 'Äbc def-1A', []],
  ['abcdefgh', 'abcdefgh', [weak]],
  ['Abcdef-*_.', 'Abcdef-*_.', [weak]],
  ['ÄÖÜäöü12!', 'ÄÖÜäöü12!', [weak]],
  ['Abcde1!', 'Abcde1!', [weak]],
  ['', '', [weak, weak, 'confirmPassword: Password is required']],
  ['', 'Abcdefg1', [weak, weak, different]],
  ['Abcdefg1', '', ['confirmPassword: Please confirm your password']],
  ['Abcdefg1', 'abcdefg1', [different]],
  ['Abcdefg1', 'Abcdefg1 ', [different]],
])('who chooses "%s" and then "%s" is told %j', (password, confirmPassword, messages) => {
  const { error } = schema.safeParse({ password, confirmPassword });
  expect((error?.issues ?? []).map(({ path, message }) => `${path.join()}: ${message}`)).toEqual(messages);
});
