import { platformName } from '@/platform/device/device';

export const isIOS = platformName === 'ios';
