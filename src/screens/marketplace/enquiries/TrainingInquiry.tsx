import { StyleSheet, View } from 'react-native';
import { Card, CountBadge, IconButton, Label, PagedList, Screen } from '@/components/ui';
import { Color, sameId, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, usePagedList, useUser } from '@/store';
import type { TrainingInquiryRecord } from '@/store/marketplace/types';

export function TrainingInquiry() {
  const list = usePagedList({
    request: Actions.trainingInquiryListingWatcher,
    query: {},
    pageOf: (reply) => reply.data,
    idOf: (enquiry) => enquiry.trn_rqt_id,
  });

  return (
    <Screen load={list.reload} showsLoader={list.showsLoader}>
      <PagedList
        list={list}
        renderRow={(enquiry) => <EnquiryCard enquiry={enquiry} />}
        emptyText="No training enquiries have been made yet!"
        contentStyle={{ paddingTop: size(6, 10) }}
        endSpace={size(6, 10)}
      />
    </Screen>
  );
}

function EnquiryCard({ enquiry }: { enquiry: TrainingInquiryRecord }) {
  const user = useUser();
  const trainingName = enquiry.training?.trn_name ?? '';
  const unread = sameId(enquiry.trn_rqt_unread_by, user?.usr_id) ? Number(enquiry.trn_rqt_unread) : 0;
  const open = () => openRoute(Routes.INQUIRY_MESSAGE, { elementId: enquiry.trn_rqt_id, trainingName });

  return (
    <Card aria-label={trainingName} style={styles.card}>
      <View style={styles.names}>
        <Label role="button" bolder color={Color.BLACK} fontSize={size(15, 24)} onPress={open}>
          {trainingName}
        </Label>
        <Label color={Color.GREY} fontSize={size(13, 21)}>
          {enquiry.training?.training_owner?.usr_name || 'N/A'}
        </Label>
      </View>
      <Label color={Color.GREY} fontSize={size(12, 20)}>
        {enquiry.readable_date}
      </Label>
      <View>
        <IconButton
          name="mail-outline"
          label={unread > 0 ? `Messages, ${unread} unread` : 'Messages'}
          size={size(28, 40)}
          onPress={open}
        />
        {unread > 0 && <CountBadge count={unread} />}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: size(8, 20), padding: size(14, 24) },
  names: { flex: 1, gap: size(4, 6) },
});
