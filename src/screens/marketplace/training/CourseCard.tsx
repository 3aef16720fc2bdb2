import { StyleSheet, View } from 'react-native';
import { ProviderLogo } from '@/components/providers';
import { Stars } from '@/components/reviews';
import { Card, Icon, Label, Ripple } from '@/components/ui';
import { Color, known, size, TOUCH_TARGET } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { TrainingCourseRecord } from '@/store/marketplace/types';
import { DashedRule } from '../DashedRule';
import { providerOf, reviewStateOf, shownOptionsOf } from './course';
import { IconLine } from './IconLine';

type Props = { course: TrainingCourseRecord; onReviews: () => void; onRate: () => void };

export function CourseCard({ course, onReviews, onRate }: Props) {
  const { button, text } = reviewStateOf(course);
  const options = shownOptionsOf(course);
  const count = course.entity_rating_count ?? 0;

  return (
    <Card aria-label={course.trn_name ?? undefined} style={styles.card}>
      <View style={styles.head}>
        <ProviderLogo uri={course.logo_url} resizeMode="cover" style={styles.logo} />
        <View style={styles.facts}>
          <IconLine isTitle icon="school" text={course.trn_name} />
          <IconLine icon="place" text={course.trn_location || 'N/A'} />
          <IconLine icon="person" text={`Provider : ${providerOf(course)}`} />
        </View>
      </View>
      <DashedRule />
      <View style={styles.rating}>
        <Ripple aria-label={`Reviews, ${count}`} onPress={onReviews} style={styles.action}>
          <Stars rating={course.average_entity_rating} />
          <Label color={Color.GREY} fontSize={FONT}>
            {count}
          </Label>
        </Ripple>
        {button ? (
          <Ripple onPress={onRate} style={styles.action}>
            <Label bolder fontSize={FONT}>
              {button}
            </Label>
          </Ripple>
        ) : (
          <Label color={Color.GREY} fontSize={FONT}>
            {text}
          </Label>
        )}
      </View>
      {options.length > 0 && (
        <>
          <DashedRule />
          <View style={styles.options}>
            {options.map(({ trn_opt_name, trn_opt_price }, index) => (
              <IconLine key={index} icon="sell" text={trn_opt_name} price={known`£${trn_opt_price}`} />
            ))}
          </View>
        </>
      )}
      <DashedRule />
      <Ripple onPress={() => openRoute(Routes.TRAINING_DETAIL, { elementId: course.trn_id })} style={styles.action}>
        <Icon name="info-outline" size={size(18, 28)} />
        <Label bolder fontSize={size(15, 24)}>
          Course Detail
        </Label>
      </Ripple>
    </Card>
  );
}

const FONT = size(14, 22);
const PADDING = size(14, 24);

const styles = StyleSheet.create({
  card: { flexDirection: 'column', paddingHorizontal: PADDING },
  head: { flexDirection: 'row', alignItems: 'center', gap: PADDING, paddingVertical: PADDING },
  logo: { width: size(80, 130), height: size(80, 130), borderRadius: size(8, 12) },
  facts: { flex: 1, gap: size(6, 10) },
  rating: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  options: { gap: size(8, 12), paddingVertical: size(12, 18) },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(6, 10),
    minHeight: size(TOUCH_TARGET, 64),
  },
});
