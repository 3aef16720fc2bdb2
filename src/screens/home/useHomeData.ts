import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useRef } from 'react';
import { weekOf } from '@/components/ui';
import { DateFormat } from '@/constants';
import { onReturnOnline } from '@/services/returnOnline';
import { useToday } from '@/services/today';
import { Actions, dispatch, store, unseen } from '@/store';
import { monthRowsOf } from '@/store/calendar/listing';
import { screenOfNotification } from './notificationScreens';
import { weekMarks } from './weekMarks';

function loadAppData(deviceType: string) {
  dispatch(
    Actions.appGeneralDataWatcher({}, ({ data: { appData, googleApiKey, feedbackLink } }) => {
      const { code, name, storeurl } = appData['app-versions'][deviceType] ?? {};
      const info = { version: code, versionName: name, appStoreUrl: storeurl, googleApiKey, feedbackLink };
      dispatch(Actions.updateApiAppVersionInfo(info));
    }),
  );
}

function loadFigures(onMilestones: () => void, isRenewal: boolean) {
  const request = Actions.getDashboardDataWatcher({}, ({ data }) => data.notifications?.length && onMilestones());
  dispatch(isRenewal ? unseen(request) : request);
}

function loadWeek(isRenewal: boolean) {
  const days = weekOf(dayjs()).map(({ dateString }) => dateString);
  const request = Actions.calendarRecordListingWatcher(
    {
      start: days[0],
      end: days[6],
      sortBy: 'cld_rc_start',
      sortOrder: 'ASC',
      limit: -1,
      'request-from': 'app-month-view',
    },
    ({ data }) => dispatch(Actions.setHomeCalendarData(weekMarks(days, monthRowsOf(data)))),
  );
  dispatch(isRenewal ? unseen(request) : request);
}

/**
 * Each part is asked for while the store lacks it, so that what failed comes at the next focus. What has only grown old
 * is renewed unseen.
 */
export function useHomeData(onMilestones: () => void) {
  const navigation = useNavigation();
  // An empty list of links is an answer too.
  const hasLinksAnswer = useRef(false);

  function load({ afresh }: { afresh: boolean }) {
    const today = dayjs().format(DateFormat.YYYY_MM_DD);
    const { generalReducer: general, profileReducer, prescriberReducer } = store.getState();
    // Every screen relies on these two, and the next screen's focus cancels neither.
    if (!general.appStoreUrl) loadAppData(general.currentDeviceType);
    if (!profileReducer.data) dispatch(Actions.getProfileWatcher({}));
    // The rest can wait while a tapped notification's screen is about to cover Home.
    if (screenOfNotification(general.notificationData)) return;

    const hasFigures = !!general.milestonesData;
    if (afresh || !hasFigures || general.figuresDay !== today) loadFigures(onMilestones, !afresh && hasFigures);
    // Clients book meanwhile, and a booked day must not read "Off".
    loadWeek(!afresh && !!general.calendarEvents[today]);
    // No notification tells a prescriber of a new request.
    const badge = Actions.prescriptionDashboardDataWatcher({});
    dispatch(afresh || !prescriberReducer.prescriberNotificationData ? badge : unseen(badge));
    if (!general.socialLinks.length && !hasLinksAnswer.current) {
      dispatch(Actions.listSocialLinksWatcher({ 'request-from': 'app' }, () => (hasLinksAnswer.current = true)));
    }
  }

  const loadMissing = () => load({ afresh: false });

  // A new day may begin, and a client book, while Home is open.
  const today = useToday();
  const loadedDay = useRef(today);
  const renew = useEffectEvent(() => navigation.isFocused() && loadMissing());
  useEffect(() => onReturnOnline(() => renew()), []);
  useEffect(() => {
    if (today !== loadedDay.current) renew();
    loadedDay.current = today;
  }, [today]);

  return { loadMissing, refresh: () => load({ afresh: true }) };
}
