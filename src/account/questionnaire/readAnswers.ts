import { log } from '@/core/log';
import { remoteConfig } from '@/platform/settings/remoteConfig';

/** The answers to choose from; nothing when the question is not to be asked. */
export function readAnswers(): string[] | undefined {
  try {
    const answers: unknown = JSON.parse(remoteConfig.getString('questionary'));
    if (!answers) return undefined;
    return Array.isArray(answers) ? answers.map(String) : [];
  } catch (error) {
    log('Error parsing JSON:', error);
    return [];
  }
}
