/*
 * Answers the requests that list, show, save and switch an account's consent form templates, and
 * gives the fixed categories. The templates live in one list per account together with a
 * restriction text, which the list answer reports beside the rows. Saving and switching change the
 * stored records in place, so the next list or detail request shows the result.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { type Id, sameId } from '@/constants/values';
import type { ElementOf } from '@/services/envelope';
import type {
  ConsentFormTemplateList,
  ConsentFormTemplateQuery,
  ConsentFormTemplateRecord,
  ConsentFormTemplateSavePayload,
} from '@/store/practice/templateTypes';
import { app, type Area, byId, endpoint, id, matches, ok, pageOf, perAccount, refuse } from '../area';
import type { Account } from '../Backend';
import { hasRecords } from '../seed';
import { CATEGORIES, seedTemplates } from './templateSeed';

export const templatesOf = perAccount((account) => ({
  templates: hasRecords(account) ? seedTemplates() : [],
  /** With a text here, the account may not fill forms. */
  restriction: '',
}));

/**
 * The record returned is the stored one: the save and status handlers write straight into it.
 */
export const findTemplate = (account: Account, templateId: Id) =>
  templatesOf(account).templates.find((it) => sameId(it.con_frm_id, templateId));

const NOT_FOUND = refuse('Consent form not found.');

/**
 * The three cases exclude one another, and the order decides. Templates asked for by id are listed
 * even when inactive, so a form that already uses one can still get it; the filter gives active
 * ones only; otherwise the name is searched.
 */
function isListed(template: ConsentFormTemplateRecord, query: ConsentFormTemplateQuery) {
  // An empty form_ids still counts as given and lists nothing.
  if (query.form_ids) return query.form_ids.some((it) => sameId(it, template.con_frm_id));
  if (query['request-from'] === 'filter-consent-forms') return template.con_frm_status === 'active';
  return matches(template.con_frm_name, query.search);
}

/**
 * The blank record is in the list before it has a name, so the caller must have finished its
 * refusals first and must fill it in.
 */
function addTemplate(account: Account) {
  const { templates } = templatesOf(account);
  // One above the highest id, so 15 after the fourteen seeded templates and 1 in an empty list.
  const template: ConsentFormTemplateRecord = {
    con_frm_id: Math.max(0, ...templates.map((it) => it.con_frm_id)) + 1,
    con_frm_prnt_id: 0,
    con_frm_name: '',
    con_frm_content: '',
    con_frm_status: 'active',
    con_frm_category_id: 0,
  };
  templates.push(template);
  return template;
}

export const templates: Area = {
  endpoints: [
    endpoint({
      path: API_URL.GET_CONSENT_FORM_CATEGORIES,
      body: z.strictObject({ limit: z.literal(-1) }),
      // The categories are the same for every account.
      answer: ({ body }) => ok(pageOf(CATEGORIES, body)),
    }),

    endpoint<ConsentFormTemplateQuery, ConsentFormTemplateList>({
      path: API_URL.GET_CONSENT_FORM_LIST,
      body: z.union([
        z.strictObject({ page: z.number().min(1), search: z.string(), 'request-from': app }),
        z.strictObject({
          limit: z.literal(-1),
          sortBy: z.literal('con_frm_name'),
          sortOrder: z.literal('ASC'),
          'request-from': z.literal('filter-consent-forms').optional(),
          form_ids: z.array(id).optional(),
        }),
      ]),
      answer({ account, body }) {
        const { templates, restriction } = templatesOf(account);
        // The filter result is a new array, so sorting it below does not disturb the stored order.
        const listed = templates.filter((it) => isListed(it, body));
        // Sorts by name for both shapes, although the paged one carries no sort fields.
        listed.sort((a, b) => a.con_frm_name.localeCompare(b.con_frm_name));
        // The flag and the message come from the same text, so they cannot contradict each other.
        return ok({
          ...pageOf(listed, body),
          'allow-consent-form-fill': !restriction,
          'consent-form-restriction-message': restriction,
        });
      },
    }),

    endpoint<{ elementId: Id }, ElementOf<ConsentFormTemplateRecord>>({
      path: API_URL.GET_CONSENT_FORM_QUESTIONS_DETAILS,
      body: byId,
      answer({ account, body }) {
        const element = findTemplate(account, body.elementId);
        return element ? ok({ element }) : NOT_FOUND;
      },
    }),

    endpoint<ConsentFormTemplateSavePayload>({
      path: API_URL.ADD_CONSENT_FORM_QUESTION,
      body: z.strictObject({
        elementId: id.optional(),
        name: z.string().min(1),
        content: z.string().min(1),
        questions: z.array(z.string()).min(1),
        category_id: id.optional(),
      }),
      answer({ account, body: { elementId, name, content, questions, category_id } }) {
        // Stands before the lookup because addTemplate would otherwise leave a nameless template
        // behind.
        if (!name.trim()) return refuse('The name field is required.');
        // Only a missing elementId adds a template. An id of 0 counts as given and is looked up.
        const template = elementId === undefined ? addTemplate(account) : findTemplate(account, elementId);
        if (!template) return NOT_FOUND;
        template.con_frm_name = name;
        template.con_frm_content = content;
        // Without a category_id an edited template keeps its category, and a new one stays at 0.
        template.con_frm_category_id = category_id ?? template.con_frm_category_id;
        // The questions are replaced as a whole, so the request must carry the full list and not
        // just the changed ones.
        template.consent_form_data = { questions };
        return ok({}, 'Consent form saved successfully.');
      },
    }),

    endpoint<{ elementId: Id }, ElementOf<ConsentFormTemplateRecord>>({
      path: API_URL.CONSENT_FORM_STATUS,
      body: z.strictObject({ elementId: id, 'request-from': app }),
      answer({ account, body }) {
        const element = findTemplate(account, body.elementId);
        if (!element) return NOT_FOUND;
        // The request names no wanted status: each call flips it, and a second call brings the
        // first status back.
        element.con_frm_status = element.con_frm_status === 'active' ? 'inactive' : 'active';
        return ok({ element }, 'Consent form status updated successfully.');
      },
    }),
  ],
};
