/*
 * Shows one training course in full, with its picture, text sections, first options and the
 * buttons to contact the provider or to submit a review. The route gives the id, `useDetail` holds
 * the record, and the helpers of `course` decide what is shown of it. Sending a review patches the
 * record locally before it is loaded again, so the review button follows that record and not a
 * state of its own.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProviderLogo } from '@/components/providers';
import { FormButton, Label, Screen } from '@/components/ui';
import { Color, Dimension, known, sameId, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, useDetail, useUser } from '@/store';
import { DashedRule } from '../DashedRule';
import { mayReview, sectionsOf, shownOptionsOf } from './course';
import { CourseAndProviderRating } from './CourseAndProviderRating';
import { CourseSection } from './CourseSection';
import { IconLine } from './IconLine';

export function TrainingDetail() {
  const { elementId } = useParams(Routes.TRAINING_DETAIL);
  const user = useUser();
  const [isRating, setRating] = useState(false);
  const detail = useDetail({
    request: Actions.trainingFetchWatcher,
    payload: { elementId },
    recordOf: (reply) => reply.data?.element,
  });
  // Undefined until there is a record. The helpers accept that, so the page can already render its
  // frame with an empty description and no options, while the buttons and the rating wait for the
  // course.
  const course = detail.record;
  const options = shownOptionsOf(course);

  // Only an id of 0 lets the user review, so null hides the button without claiming to know the id
  // of the new review.
  function noteReview() {
    // The button goes at once, as the reload may be slow or fail.
    detail.patch({ training_user_review_id: null });
    // This must follow the patch, so that the server's answer replaces the provisional null and
    // not the other way round.
    detail.load();
  }

  // The contact button is left out for the owner of the course. The options have no id here, so
  // their index serves as the key, and a rule goes before each one but the first: two options get
  // one rule between them.
  return (
    <Screen scrolls load={detail.load} isFresh={detail.isFresh}>
      <ProviderLogo uri={course?.logo_url} style={styles.picture} />
      <View style={styles.card}>
        <Label role="heading" bolder color={Color.BLACK} fontSize={size(22, 34)}>
          {course?.trn_name}
        </Label>
        {sectionsOf(course).map(({ title, content }) => (
          <CourseSection key={title} title={title} content={content} />
        ))}
        {options.length > 0 && (
          <CourseSection
            title="Courses"
            customContent={options.map(({ trn_opt_name, trn_opt_price }, index) => (
              <Fragment key={index}>
                {index > 0 && <DashedRule />}
                <IconLine icon="sell" text={trn_opt_name} price={known`£ ${trn_opt_price}`} />
              </Fragment>
            ))}
          />
        )}
        {course && !sameId(course.trn_owner_id, user?.usr_id) && (
          <FormButton click={() => openRoute(Routes.TRAINING_CONTACT, { elementId })}>Contact us</FormButton>
        )}
        {course && mayReview(course) && (
          <FormButton outlined click={() => setRating(true)}>
            Submit Review
          </FormButton>
        )}
      </View>
      {course && (
        <CourseAndProviderRating
          courseId={course.trn_id}
          visible={isRating}
          onClose={() => setRating(false)}
          onSent={noteReview}
        />
      )}
    </Screen>
  );
}

/**
 * The card is pulled up over the picture by exactly its corner radius, so that the picture and not
 * the page shows behind the rounded corners. The margin and both corners must keep using the same
 * value.
 */
const RADIUS = size(22, 34);

const styles = StyleSheet.create({
  picture: { width: '100%', height: Dimension.relativeHeight(25) },
  card: {
    gap: size(12, 20),
    marginTop: -RADIUS,
    padding: size(18, 36),
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: Color.WHITE,
  },
});
