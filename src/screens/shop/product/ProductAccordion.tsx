// The folding sections of the product page.
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReviewRow, Stars } from '@/components/reviews';
import { Collapsible, FormButton, Icon, Label } from '@/components/ui';
import { Color, joined, size } from '@/constants';
import { useMoney } from '@/store';
import type { ProductPriceBand, ProductReviewRecord, ProductReviewSummary, StarCount } from '@/store/shop/types';

const ProductAccordion = ({ title, children }: { title: string; children: ReactNode }) => (
  <Collapsible
    style={styles.frame}
    headerStyle={styles.header}
    header={(isOpen) => (
      <>
        <Label bolder color={Color.DARK_GREY} fontSize={size(16, 25)}>
          {title}
        </Label>
        <Icon name={isOpen ? 'expand-less' : 'expand-more'} color={Color.PRIMARY_SHOP} size={size(24, 36)} />
      </>
    )}
  >
    <View style={styles.body}>{children}</View>
  </Collapsible>
);

const Plain = (props: Parameters<typeof Label>[0]) => (
  <Label color={Color.DARK_GREY} fontSize={size(14, 22)} {...props} />
);

export function Pricing({ bands }: { bands?: ProductPriceBand[] | null }) {
  const money = useMoney();
  if (!bands?.length) return null;
  return (
    <ProductAccordion title="Pricing">
      <View style={styles.bands}>
        {bands.map((band, index) => (
          <View key={index} style={[styles.band, index % 3 > 0 && styles.divided]}>
            <Plain align="center" fontSize={size(12.5, 22)}>
              {joined(' : ', joined(' - ', band.prd_prc_min, band.prd_prc_max), money(band.price_with_markup))}
            </Plain>
          </View>
        ))}
      </View>
    </ProductAccordion>
  );
}

export const Description = ({ text }: { text?: string | null }) => (
  <ProductAccordion title="Description">
    <Plain style={styles.prose}>{text}</Plain>
  </ProductAccordion>
);

export const ProductReview = ({ review }: { review: ProductReviewRecord }) => (
  <ReviewRow
    name={review.user_name}
    picture={review.user_image}
    date={review.added_date}
    rating={review.prd_rvw_rating}
    review={review.prd_rvw_review}
  />
);

const STAR_COUNTS: StarCount[] = ['five', 'four', 'three', 'two', 'one'];

type ReviewsProps = { summary: ProductReviewSummary; onSeeAll: () => void; onAdd: () => void };

export function Reviews({ summary, onSeeAll, onAdd }: ReviewsProps) {
  const total = Number(summary.total_count) || 0;
  const percentOf = (name: StarCount) => (total && (Number(summary[name]) / total) * 100) || 0;
  return (
    <ProductAccordion title="Reviews">
      <View style={styles.line}>
        <Stars rating={summary.average} starSize={size(24, 36)} />
        <Plain>{`${total} reviews`}</Plain>
      </View>
      {STAR_COUNTS.map((name, index) => (
        <View key={name} style={styles.line}>
          <Plain style={styles.stars}>{`${5 - index} Star`}</Plain>
          <View style={styles.track}>
            <View style={[styles.fill, { width: `${percentOf(name)}%` }]} />
          </View>
          <Plain align="right" style={styles.count}>
            {summary[name]}
          </Plain>
        </View>
      ))}
      <View>
        {summary.reviews?.map((review, index) => (
          <ProductReview key={index} review={review} />
        ))}
      </View>
      {total > 3 && (
        <Plain align="center" color={Color.PRIMARY_SHOP} onPress={onSeeAll} style={styles.link}>
          {`See all ${total} reviews`}
        </Plain>
      )}
      <FormButton outlined center height={size(44, 62)} click={onAdd}>
        Add Review
      </FormButton>
    </ProductAccordion>
  );
}

const SIDE = size(14, 24);
const BAR = size(8, 12);

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderStyle: 'dotted', borderColor: Color.BORDER_COLOR, borderRadius: size(10, 14) },
  header: {
    justifyContent: 'space-between',
    paddingHorizontal: SIDE,
    paddingVertical: size(11, 16),
    borderRadius: size(10, 14),
  },
  body: { gap: size(6, 10), paddingHorizontal: SIDE, paddingBottom: SIDE },
  prose: { lineHeight: Math.round(size(21, 32)) },
  bands: { flexDirection: 'row', flexWrap: 'wrap', rowGap: size(10, 16) },
  band: { width: '33.3%', paddingHorizontal: 2 },
  divided: { borderLeftWidth: 1, borderStyle: 'dotted', borderColor: Color.BORDER_COLOR },
  line: { flexDirection: 'row', alignItems: 'center', gap: size(10, 16) },
  stars: { minWidth: size(42, 66) },
  count: { minWidth: size(18, 30) },
  track: { flex: 1, height: BAR, borderRadius: BAR / 2, overflow: 'hidden', backgroundColor: Color.DISABLE_COLOR },
  fill: { height: BAR, backgroundColor: Color.ORANGE },
  link: { paddingVertical: size(12, 16) },
});
