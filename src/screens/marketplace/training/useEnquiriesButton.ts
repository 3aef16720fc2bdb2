import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { type Flag, isOn } from '@/constants';

/** Shows the header's mail icon, with its dot when the list's first page told of unread messages. */
export function useEnquiriesButton(firstAnswer?: { data?: { hasUnreadMessages?: Flag } }) {
  const navigation = useNavigation();
  const notification = isOn(firstAnswer?.data?.hasUnreadMessages);
  useEffect(() => navigation.setParams({ trainingsActive: true, notification } as never), [navigation, notification]);
}
