import { remoteConfig } from '@/platform/settings/remoteConfig';
import { readAnswers } from './readAnswers';

it.each([
  ['["Google", "Other"]', ['Google', 'Other']],
  ['[]', []],
  ['{"a": 1}', []],
  ['Google, Other', []],
  ['null', undefined],
  ['""', undefined],
])('reads the answers %s', (text, answers) => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(remoteConfig, 'getString').mockReturnValue(text);
  expect(readAnswers()).toEqual(answers);
});
