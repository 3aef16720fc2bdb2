import { View } from 'react-native';
import { size } from '@/constants';
import { InputText, type InputTextProps } from '../inputs/InputText';
import type { ChoiceFieldProps } from './useChoiceField';

type Props = Pick<InputTextProps, 'value' | 'prefix' | 'extraLabel' | 'onPress'> & { of: ChoiceFieldProps<unknown> };

/** The closed field of a choice. Without `onPress` it is disabled. */
export function ChoiceField({ of: { label, error, style, onLayout, ref }, ...input }: Props) {
  return (
    <View ref={ref} collapsable={false} onLayout={onLayout} style={style}>
      <InputText
        {...input}
        label={label}
        error={error}
        editable={false}
        iconName={input.onPress ? 'keyboard-arrow-down' : 'lock-outline'}
        fontSize={size(14, 24)}
        iconSize={size(25, 40)}
      />
    </View>
  );
}
