import { StyleSheet, View } from 'react-native';
import { ReviewRow } from '@/components/reviews';
import { Label } from '@/components/ui';
import { Color, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { PrescriberProfileRecord, PrescriberReviewRecord } from '@/store/prescribers/types';

/** What a `ReviewRow` shows of a review. */
export const reviewShown = ({ request_prescriber: author, rvw_rating, rvw_review }: PrescriberReviewRecord) => ({
  name: author?.full_name,
  picture: author?.profile_image,
  rating: rvw_rating,
  review: rvw_review,
});

export function LatestReviews({ profile }: { profile: PrescriberProfileRecord }) {
  return (
    <View>
      {profile.latest_reviews?.map((review, index) => (
        <ReviewRow key={index} {...reviewShown(review)} date={review.review_date} />
      ))}
      <View style={styles.heading}>
        <Label bolder role="heading" color={Color.BLACK} fontSize={size(18, 28)}>
          Reviews:
        </Label>
        <Label
          bolder
          fontSize={size(15, 24)}
          onPress={() => openRoute(Routes.PRESCRIBER_REVIEW, { elementId: profile.id })}
          style={styles.link}
        >
          See all
        </Label>
      </View>
      <Label color={Color.GREY} fontSize={size(15, 24)}>{`${profile.average_review ?? 0} Ratings`}</Label>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: size(6, 12) },
  link: { paddingVertical: 12, paddingLeft: 20 },
});
