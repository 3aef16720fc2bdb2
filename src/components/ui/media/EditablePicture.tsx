import { Pressable, StyleSheet } from 'react-native';
import { Color, CommonStyle, Shadow, size } from '@/constants';
import { Icon } from '../basics/Icon';
import { choosePicture, type PictureChoice } from './choose';
import { CircleImageView, type ImageViewProps } from './ImageView';

type Props = Omit<PictureChoice, 'isRound'> & Pick<ImageViewProps, 'source' | 'uri' | 'style'>;

/** The large round picture at the top of a profile, a clinic or a client. A tap offers to change it. */
export function EditablePicture({ title, onPicked, onRemove, style, ...picture }: Props) {
  const change = () => choosePicture({ title, isRound: true, onPicked, onRemove });
  return (
    <CircleImageView
      {...picture}
      size={size(120, 180)}
      borderWidth={2}
      bordered
      label={title}
      onPress={change}
      style={[styles.picture, style]}
    >
      {/* It does what the picture does, so screen readers and the keyboard pass over it. */}
      <Pressable aria-hidden tabIndex={-1} onPress={change} style={[CommonStyle.contentCenter, styles.badge]}>
        <Icon name="edit" size={size(18, 28)} />
      </Pressable>
    </CircleImageView>
  );
}

const BADGE = size(34, 50);

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    backgroundColor: Color.WHITE,
    boxShadow: Shadow.RAISED,
  },
});
