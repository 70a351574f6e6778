/*
 * Builds the outage notice from two values in the store: whether the outage is full, and when it
 * is to end. A full outage turns each way out, by button, cross or back action, into a logout. In
 * a partial one the cross goes back and the main button opens the PIMO modal.
 */
import { useIsFocused } from '@react-navigation/native';

import { getDateWithFormat, getMomentDateWithFormat } from '@/core/language/dates';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { useShowTray } from '@/core/navigation/useShowTray';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectISFullOutage, selectOutageEndTime } from '@/core/store/selectors/systemOutage';
import { getOnLogout } from '@/features/login';
import { useBackAction } from '@/packages/foundation/hooks/useBackAction';
import { dayjs } from '@/packages/foundation/services/dateLibrary';
import { NoticeFrame } from './NoticeFrame';

const header = {
  redHeader: 'app_read_only_modal_title',
  blackHeader2: 'app_read_only_modal_sub_title',
};

const APOLOGY = 'app_read_only_modal_first_term_description';

/** Without an end in sight, or when it has not been kept, there is only the promise to hurry. */
function announceEnd(endTime: string) {
  const end = dayjs(endTime);
  // An unreadable time lands here too: comparisons with an invalid date are false, so it is not
  // after now.
  if (!end.isAfter(dayjs())) return { icon: 'icToDoList', title: APOLOGY };
  // At 14:00, an end at 18:30 today takes the first title, and one at 06:00 tomorrow takes the
  // later title. Both get the day and the time to fill in.
  return {
    icon: 'icToDoList',
    title: end.isSame(dayjs(), 'day')
      ? 'app_read_only_modal_first_term_title'
      : 'app_read_only_modal_first_term_later_title',
    titleTranslateOptions: {
      day: getDateWithFormat(end, 'day_of_month'),
      date: getMomentDateWithFormat(end, 'HH:mm'),
    },
    description: APOLOGY,
  };
}

const servicesGoOn = {
  icon: 'icSim',
  title: 'app_read_only_modal_second_term_title',
  description: 'app_read_only_modal_second_term_description',
};

/** Tells that the operator's systems are down. When they are down as a whole, the app is left. */
export default function OutageScreen() {
  useShowTray(false);
  const dispatch = useAppDispatch();
  const { openModal } = useModalOpener();
  const { setTrayVisable } = useScreenProps();
  const isFullOutage = useAppSelector(selectISFullOutage);
  const endTime = useAppSelector(selectOutageEndTime);

  // This only builds the logout function on each render. Nothing happens until close calls it.
  const logOut = getOnLogout(setTrayVisable, dispatch);
  const close = () => (isFullOutage ? void logOut() : navigationAdapter.goBack());
  // The focus hook has to stand before the &&. Behind it, the hook would be skipped whenever the
  // outage is not full, and the order of hooks would change between renders.
  useBackAction(useIsFocused() && isFullOutage, close);

  return (
    <NoticeFrame
      testID="outageScreenContainer"
      name="OutageScreen"
      iconName="icInfoWhite"
      header={header}
      items={[announceEnd(endTime), servicesGoOn]}
      primaryButtonTitle={
        isFullOutage ? 'app_full_outage_modal_button_title' : 'app_read_only_modal_button_title'
      }
      onButtonPress={isFullOutage ? close : () => openModal(ModalEnum.PIMO)}
      showClose
      onClose={close}
    />
  );
}
