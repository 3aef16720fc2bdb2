import { StyleSheet } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { FormButton, Screen, useField } from '@/components/ui';
import { CommonStyle, type Id, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { closeTo } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { SortableQuestion } from './SortableQuestion';
import { rowsOf, withRowMoved } from './templateValues';
import { useTemplateForm } from './useTemplateForm';

export function RearrangeCFQuestions() {
  const { elementId } = useParams(Routes.REARRANGE_CONSENT_FORM_QUESTIONS);
  // The route can be opened again for another template, which must inherit nothing.
  return <Editor key={elementId} elementId={elementId} />;
}

function Editor({ elementId }: { elementId: Id }) {
  const { form, screen, deleteQuestion, saveConsentForm } = useTemplateForm(elementId);
  const [questions, setQuestions] = useField(form, 'questions');
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const rows = rowsOf(questions);

  const move = (from: number, to: number) => setQuestions(withRowMoved(form.read().questions, from, to));

  return (
    <Screen {...screen}>
      <Animated.ScrollView ref={scroller}>
        <Sortable.Grid
          data={rows}
          keyExtractor={({ key }) => String(key)}
          renderItem={({ item, index }) => (
            <SortableQuestion
              text={item.text}
              index={index}
              count={rows.length}
              onMove={(to) => move(index, to)}
              onDelete={() => deleteQuestion(item)}
            />
          )}
          onDragEnd={({ fromIndex, toIndex }) => move(fromIndex, toIndex)}
          scrollableRef={scroller}
          customHandle
          dragActivationDelay={0}
          enableActiveItemSnap={false}
          overDrag="vertical"
          // The row grows by itself, with a bounce.
          activeItemScale={1}
        />
      </Animated.ScrollView>
      <FormButton
        click={() => saveConsentForm(() => closeTo(Routes.CONSENT_FORM_LIST))}
        style={[CommonStyle.column, styles.save]}
      >
        SAVE
      </FormButton>
    </Screen>
  );
}

const styles = StyleSheet.create({ save: { paddingVertical: size(16, 40) } });
