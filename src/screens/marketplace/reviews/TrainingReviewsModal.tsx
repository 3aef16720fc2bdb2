import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApiLoader, Icon, Label, Sheet, SheetHeading } from '@/components/ui';
import { Color, type Id, size } from '@/constants';
import { useIsLoading } from '@/store';
import { ReviewList, useReviews } from './ReviewList';

type Props = {
  visible: boolean;
  trainingId: Id;
  trainingName: string;
  trainingProvider: string;
  hideModal: () => void;
};

export const TrainingReviewsModal = ({ visible, trainingId, trainingName, trainingProvider, hideModal }: Props) => (
  <Sheet
    label="Reviews"
    visible={visible}
    onClose={hideModal}
    style={styles.sheet}
    heading={
      <>
        <Icon name="reviews" size={size(36, 56)} style={styles.picture} />
        <SheetHeading title={trainingName} icon="close" iconLabel="Close" onPress={hideModal}>
          <View style={styles.provider}>
            <Icon name="person" color={Color.GREY} size={size(16, 26)} />
            <Label color={Color.GREY} fontSize={size(14, 22)} style={styles.name}>
              {trainingProvider}
            </Label>
          </View>
        </SheetHeading>
      </>
    }
  >
    <Reviews courseId={trainingId} />
  </Sheet>
);

/** A hidden sheet drops its content, so each opening loads afresh. */
function Reviews({ courseId }: { courseId: Id }) {
  const list = useReviews(courseId);
  const isLoading = useIsLoading();
  const { reload } = list;
  useEffect(() => reload(), [reload]);

  return (
    <View style={styles.list}>
      <ReviewList list={list} />
      {isLoading && list.showsLoader && <ApiLoader />}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { height: '80%' },
  picture: { alignSelf: 'center', marginTop: size(16, 24), marginBottom: -size(6, 12) },
  provider: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  name: { flexShrink: 1 },
  list: { flex: 1 },
});
