/*
 * Draws the help texts as collapsible headings on two levels: a section such as Finance, and
 * inside it subjects such as Clinic. The screen holds no state of its own; titles, keys and order
 * come straight from the text objects, so changing the help means changing those objects. The
 * shape of a subject's content decides its look: an array becomes a list of separate questions, a
 * record becomes one running paragraph.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { cardStyles, Collapsible, Icon, Label, Screen } from '@/components/ui';
import { Color, size } from '@/constants';
import { financeFaq } from './texts/finance';
import { generalFaq } from './texts/general';
import { merchantFaq, shopFaq } from './texts/shop';
import type { FaqEntry, FaqParagraph } from './texts/types';

/**
 * The keys are the headings that users read, and they appear in the order written here. Each one
 * is also the React key of its section.
 */
const SECTIONS = { Finance: financeFaq, General: generalFaq, Merchant: merchantFaq, Shop: shopFaq };

export function FAQ() {
  // For the first section `index > 0` gives `false`, which React Native ignores as a style, so
  // Finance has no line above it and the later sections do. Array.isArray has to decide at run
  // time, since a section may mix both kinds of content.
  return (
    <Screen scrolls style={styles.page}>
      <View style={cardStyles.card}>
        {Object.entries(SECTIONS).map(([section, subjects], index) => (
          <Collapsible
            key={section}
            header={headerOf(section, Color.PRIMARY_DARK, size(22, 29))}
            style={index > 0 && styles.divided}
            headerStyle={styles.section}
          >
            <View style={styles.subjects}>
              {Object.entries(subjects).map(([subject, content]) => (
                <Collapsible
                  key={subject}
                  header={headerOf(subject, Color.BLACK, size(18, 26))}
                  headerStyle={styles.inset}
                >
                  {Array.isArray(content) ? <Entries entries={content} /> : <Paragraph answers={content} />}
                </Collapsible>
              ))}
            </View>
          </Collapsible>
        ))}
      </View>
    </Screen>
  );
}

/**
 * Called with the title it returns a second function, which takes the open state and draws the
 * header for it, so the arrow can change while title, colour and size stay bound. FAQ may use it
 * above this line because it runs only at render, after the module has been evaluated.
 */
const headerOf = (title: string, color: string, fontSize: number) => (isOpen: boolean) => (
  <>
    <Label bolder color={color} fontSize={fontSize} style={styles.title}>
      {title}
    </Label>
    <Icon name={isOpen ? 'expand-less' : 'expand-more'} color={color} size={size(24, 36)} />
  </>
);

/** Our fonts lack the large bullet, and not every device has one that stands in. */
const withSmallBullets = (text: string) => text.replaceAll('●', '•');

/**
 * The question is the key of its item, so it must be unique within one list. Answers with bullets
 * belong in this form, because Paragraph shows its text without swapping the bullets.
 */
const Entries = ({ entries }: { entries: FaqEntry[] }) => (
  <View role="list">
    {entries.map(({ que, ans }) => (
      <View key={que} role="listitem" style={[styles.inset, styles.entry]}>
        <Label bolder color={Color.BLACK} fontSize={size(16, 26)}>
          {que}
        </Label>
        <Label style={styles.answer}>{withSmallBullets(ans)}</Label>
      </View>
    ))}
  </View>
);

/**
 * The labels are nested in one outer label, so the text flows on instead of starting a new block
 * for each question. The spaces around the answer are the only separators: without them "Where is
 * the shop?" would run into "Tap PHARMACY", and that answer into the next question.
 */
const Paragraph = ({ answers }: { answers: FaqParagraph }) => (
  <Label style={[styles.inset, styles.answer]}>
    {Object.entries(answers).map(([question, answer]) => (
      <Fragment key={question}>
        <Label bolder style={styles.answer}>
          {question}
        </Label>
        {` ${answer} `}
      </Fragment>
    ))}
  </Label>
);

/**
 * `section` and `inset` use the same horizontal padding, size(15, 30), which keeps section titles,
 * subject titles and answers on one left edge. Change the two together.
 */
const styles = StyleSheet.create({
  page: { padding: size(15, 30), paddingBottom: 20 },
  divided: { borderTopWidth: 1, borderColor: Color.WHITE_GREY },
  section: { padding: size(15, 30) },
  subjects: { paddingBottom: size(10, 20) },
  inset: { paddingHorizontal: size(15, 30), paddingVertical: size(5, 10) },
  title: { flex: 1 },
  entry: { gap: size(4, 8), marginBottom: size(6, 10) },
  answer: { color: Color.BLACK, fontSize: size(14, 24), lineHeight: size(21, 35) },
});
