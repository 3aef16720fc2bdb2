/*
 * Builds the consent form templates that an account with records starts with, and the categories
 * they belong to. Ids come from the position in each table, and the seeded treatments use those
 * numbers, so the order of the rows matters.
 */
import type { ConsentFormCategory, ConsentFormTemplateRecord } from '@/store/practice/templateTypes';

/**
 * Ids run from 1 for "Injectables" to 5 for "Beauty". A template with category 0, such as the
 * photography one, belongs to none of them.
 */
export const CATEGORIES: ConsentFormCategory[] = ['Injectables', 'Skin', 'Laser and light', 'Body', 'Beauty'].map(
  (cfc_name, index) => ({ cfc_id: index + 1, cfc_name }),
);

const ASKED_OF_ALL = ['Are you pregnant or breastfeeding?', 'Do you have any allergies?'];

/** Name, category, and the question that is its own. */
const TEMPLATES: [string, number, string][] = [
  ['Anti-Wrinkle Injections', 1, 'Do you have a muscle or nerve disorder?'],
  ['Chemical Peel', 2, 'Have you used retinoids in the last two weeks?'],
  ['Dermal Fillers', 1, 'Have you had fillers in this area before?'],
  ['Dermaplaning', 2, 'Do you have active acne?'],
  ['Fat Dissolving', 4, 'Do you have a liver or kidney condition?'],
  ['Laser Hair Removal', 3, 'Have you been in strong sun in the last month?'],
  ['Lip Augmentation', 1, 'Do you get cold sores?'],
  ['Microblading', 5, 'Have you had a patch test?'],
  ['Microneedling', 2, 'Does your skin form raised scars?'],
  ['Photography and Marketing', 0, 'May we show your photographs without your name?'],
  ['Skin Boosters', 1, 'Do you take blood-thinning medication?'],
  ['Tattoo Removal', 3, 'Do you take medication that makes you sensitive to light?'],
  ['Thread Lift', 1, 'Do you have an autoimmune condition?'],
  ['Vitamin B12 Injection', 4, 'Have you ever reacted to an injection?'],
];

/**
 * Spelled as in TEMPLATES; these are templates 4 and 12.
 */
const INACTIVE = ['Dermaplaning', 'Tattoo Removal'];

/**
 * Makes new records on each call, so editing one account's templates cannot alter another's. Each
 * gets four questions: the two common ones, its own, and the closing one.
 */
export const seedTemplates = () =>
  TEMPLATES.map(([name, category, question], index): ConsentFormTemplateRecord => ({
    con_frm_id: index + 1,
    con_frm_prnt_id: 0,
    con_frm_name: name,
    con_frm_content: `${name} has been explained to me, with its risks and alternatives. I know that results vary, and I give my consent.`,
    con_frm_status: INACTIVE.includes(name) ? 'inactive' : 'active',
    con_frm_category_id: category,
    consent_form_data: { questions: [...ASKED_OF_ALL, question, 'Have all your questions been answered?'] },
  }));
