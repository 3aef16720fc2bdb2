import { useEffect, useState } from 'react';
import { type ImageProps, Pressable, StyleSheet, View } from 'react-native';
import { Color, size } from '@/constants';
import { Photo } from '../media/Photo';
import { useIsOnTop } from '@/navigation/hooks';
import { Pager } from './Pager';

type Props = Pick<ImageProps, 'resizeMode'> & {
  /** Their addresses. One alone stands still, and none takes no room. */
  pictures: string[];
  /** What a picture is called, for screen readers: "Banner" gives "Banner 2 of 4". */
  label: string;
  height: number;
  onPress?: (index: number) => void;
};

const SLIDE_TIME = 4000;

/** Pictures that follow each other by themselves, or by a swipe, in an endless loop. */
export function Carousel({ pictures, label, height, resizeMode, onPress }: Props) {
  const [page, setPage] = useState(0);
  const count = pictures.length;
  const isPlaying = useIsOnTop() && count > 1;
  const indexOf = (turned: number) => ((turned % count) + count) % count;

  useEffect(() => {
    if (!isPlaying) return;
    const timer = setTimeout(() => setPage(page + 1), SLIDE_TIME);
    return () => clearTimeout(timer);
  }, [page, isPlaying]);

  function slide(turned: number, isTap = () => true) {
    const index = indexOf(turned);
    const name = `${label} ${index + 1} of ${count}`;
    const picture = (
      <Photo
        source={{ uri: pictures[index] }}
        label={onPress ? undefined : name}
        resizeMode={resizeMode}
        style={{ height }}
      />
    );
    if (!onPress) return picture;
    return (
      <Pressable role="button" aria-label={name} onPress={() => isTap() && onPress(index)}>
        {picture}
      </Pressable>
    );
  }

  if (count < 2) return count === 1 && slide(0);
  return (
    <View>
      <Pager page={page} onTurn={setPage} style={{ height }}>
        {slide}
      </Pager>
      <View style={styles.dots}>
        {pictures.map((_, index) => (
          <View key={index} style={[styles.dot, index === indexOf(page) && styles.current]} />
        ))}
      </View>
    </View>
  );
}

const DOT = size(7, 11);

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    bottom: DOT,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: DOT,
    pointerEvents: 'none',
  },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: Color.PRIMARY_LIGHT1 },
  current: { backgroundColor: Color.PRIMARY_SHOP },
});
