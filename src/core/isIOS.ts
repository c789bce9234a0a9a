import { platformName } from '@/platform/device';

export const isIOS = platformName === 'ios';
