import dayjs from 'dayjs';
import { sameSessionLater } from '@/core/auth/session';
import { later } from '@/core/later';
import { log } from '@/core/log';
import { AppConfig } from '@/core/settings/config';
import { Storage } from '@/core/storage';
import { platformName } from '@/platform/device/device';
import { askForReview } from '@/platform/device/storeReview';
import { showAlert } from '@/platform/screen/alert';
import { openUrl } from '@/platform/web/links';

const RATED = 'rateUsYear';
const DECLINED = 'rateUsMonth';
const RATING_LASTS_DAYS = 365;
const REFUSAL_LASTS_DAYS = 30;
const ASKING_DELAY_MS = 5000;

const PRODUCT = platformName === 'ios' ? 'Qvl' : 'Quorvel';
const STORE_PAGE = platformName === 'ios' ? AppConfig.iosMarket : AppConfig.playMarket;

const note = (key: string) => Storage.storeData(key, new Date().toISOString());

async function isRecent(key: string, days: number) {
  const date = await Storage.getData(key);
  return Boolean(date) && dayjs().diff(dayjs(date), 'day') < days;
}

/** Asks customers who have got what they ordered for a rating in the store. */
export const RateApp = {
  /** Asks unless the user has answered lately. */
  async rateFile() {
    const isSameSession = sameSessionLater();
    if (await isRecent(RATED, RATING_LASTS_DAYS)) return;
    if (await isRecent(DECLINED, REFUSAL_LASTS_DAYS)) return;
    await later(ASKING_DELAY_MS);
    if (isSameSession()) RateApp.rateUs();
  },

  rateUs() {
    showAlert(
      `Would you mind rating ${PRODUCT}?`,
      'It won’t take more than a minute and helps to promote our app. Thanks for your support!',
      [
        { text: 'No thanks', onPress: () => void note(DECLINED) },
        { text: 'Rate It Now', onPress: () => void openRating() },
      ],
    );
  },
};

async function openRating() {
  try {
    await askForReview().catch(() => openUrl(STORE_PAGE));
    await note(RATED);
  } catch (failure) {
    log('Open the rating', failure);
  }
}
