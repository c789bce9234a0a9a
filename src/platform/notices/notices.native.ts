import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import type { LocalNotice, TappedNotice } from './localNotice';
import { CHANNEL, openChannel } from './noticeChannel';

const isPush = ({ request }: Notifications.Notification) =>
  request.trigger !== null && 'type' in request.trigger && request.trigger.type === 'push';

// While the app is open, its own notices show on every phone, and pushes on iOS alone.
Notifications.setNotificationHandler({
  handleNotification: async (notification) => {
    const isShown = Platform.OS === 'ios' || !isPush(notification);
    return {
      shouldShowBanner: isShown,
      shouldShowList: isShown,
      shouldPlaySound: isShown,
      shouldSetBadge: false,
    };
  },
});

/** Notices with the same buttons share a category. */
async function categoryOf(actions: string[]) {
  const category = actions.join('_');
  await Notifications.setNotificationCategoryAsync(
    category,
    actions.map((action) => ({ identifier: action, buttonTitle: action })),
  );
  return category;
}

/** Posts a notice if the user allows them. */
export async function postNotice(notice: LocalNotice) {
  const { title, text, subText, group, data, image, actions = [] } = notice;
  await openChannel();
  await Notifications.scheduleNotificationAsync({
    content: {
      title,
      subtitle: subText,
      body: text,
      data: { notice: data, group },
      attachments: image ? [{ identifier: image, url: image, type: null }] : undefined,
      categoryIdentifier: actions.length > 0 ? await categoryOf(actions) : undefined,
    },
    trigger: { channelId: CHANNEL },
  });
}

function tappedNotice(response: Notifications.NotificationResponse): TappedNotice | undefined {
  const { notification, actionIdentifier } = response;
  if (isPush(notification)) return undefined;
  const isButton = actionIdentifier !== Notifications.DEFAULT_ACTION_IDENTIFIER;
  return {
    data: notification.request.content.data?.notice as TappedNotice['data'],
    action: isButton ? actionIdentifier : undefined,
  };
}

/** Until `launchNotice` is called, a reported tap is the one that launched the app. */
let hasAskedLaunch = false;

/**
 * Calls `listener` when a notice is tapped while the app runs. Returns a function that stops it.
 */
export function onNoticeTap(listener: (notice: TappedNotice) => void) {
  hasAskedLaunch = false;
  const subscription = Notifications.addNotificationResponseReceivedListener((response) => {
    if (!hasAskedLaunch) return;
    Notifications.clearLastNotificationResponse();
    const notice = tappedNotice(response);
    if (notice) listener(notice);
  });
  return () => subscription.remove();
}

/**
 * The notice whose tap launched the app. After this call, further taps are passed to the listener.
 */
export function launchNotice(): TappedNotice | undefined {
  hasAskedLaunch = true;
  const response = Notifications.getLastNotificationResponse();
  if (!response) return undefined;
  Notifications.clearLastNotificationResponse();
  return tappedNotice(response);
}

/** Removes the delivered notices of a group. */
export async function removeNotices(group: string) {
  const delivered = await Notifications.getPresentedNotificationsAsync();
  await Promise.all(
    delivered
      .filter(({ request }) => request.content.data?.group === group)
      .map(({ request }) => Notifications.dismissNotificationAsync(request.identifier)),
  );
}

/** Removes everything of this app that the phone still shows, pushes too. */
export async function removeAllNotices() {
  await Notifications.dismissAllNotificationsAsync();
}
