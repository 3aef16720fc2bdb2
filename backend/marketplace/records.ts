/*
 * Builds a fixed catalogue of training courses and, for one account, the reviews and enquiries
 * that belong to it. Ids come from places in the lists, and the parts refer to each other by those
 * numbers. Code that adds or removes a review changes the object trainingOf returns, so it depends
 * on getting the same object at each call for an account.
 */
import { type Id, sameId } from '@/constants/values';
import type { InquiryMessageRecord, TrainingReviewRecord } from '@/store/marketplace/types';
import { perAccount } from '../area';

/**
 * A category's id is its place here plus one, so a name added in the middle renumbers the later
 * categories and their courses.
 */
export const CATEGORIES = [
  'Anti-Wrinkle',
  'Business Skills',
  'Chemical Peels',
  'Complications',
  'Dermal Fillers',
  'First Aid',
  'Laser Treatments',
  'Microneedling',
  'Phlebotomy',
  'Skin Boosters',
  'Thread Lifts',
];

/**
 * The first category takes all eleven levels and the others only the first two, so course 12 is
 * Business Skills Foundation and course 13 Business Skills Advanced.
 */
const LEVELS = [
  'Foundation',
  'Advanced',
  'Masterclass',
  'Refresher',
  'Mentoring',
  'Theory Day',
  'Model Day',
  'Weekend',
  'Evening Class',
  'Diploma',
  'Case Review',
];

export const PROVIDER = { id: 900, name: 'Northlight Academy' };

/** Courses 1 to 11 are those of the first category; every other category has two. */
export const COURSES = CATEGORIES.flatMap((category, index) =>
  LEVELS.slice(0, index ? 2 : undefined).map((level) => ({ categoryId: index + 1, name: `${category} ${level}` })),
).map((course, index) => ({ ...course, id: index + 1, status: index === 1 ? 'edit-submitted' : 'approved' }));

export const findCourse = (id: Id) => COURSES.find((course) => sameId(course.id, id));

export type Review = TrainingReviewRecord & { courseId: number };
export type Enquiry = { id: number; courseId: number; date: string; unread: number; messages: InquiryMessageRecord[] };

const REVIEWERS = 'Hannah Sofia Megan Zara Lucy Imogen Nadia Erin Tara Bethan Carys Leila'.split(' ');
const OPINIONS = [
  'Small groups and plenty of hands-on time with models. The trainer went through every step twice, answered all our questions, and was there for support in the weeks after the course.',
  'Clear, friendly and well organised.',
];

/** What one account sees of reviews and enquiries. Its own reviews of courses 2 to 4 are each in another state. */
export const trainingOf = perAccount(({ user }) => {
  // The id is 100 plus the course, clear of the ids 1 to 12 used below: course 3 gives 103.
  const own = (courseId: number, trn_rvw_status: string): Review => ({
    courseId,
    trn_rvw_id: 100 + courseId,
    trn_rvw_usr_id: user.usr_id,
    trn_rvw_status,
    trn_rvw_entity_rating: 4,
    trn_rvw_entity_review: 'Worth the journey.',
    user: { usr_name: user.usr_name, usr_profile_img: user.usr_profile_img },
  });
  // Ratings alternate between 5 and 4, with the long text beside each 5, so these twelve average
  // 4.5.
  const others = REVIEWERS.map((usr_name, index): Review => ({
    courseId: 1,
    trn_rvw_id: index + 1,
    trn_rvw_usr_id: 800 + index,
    trn_rvw_status: 'approved',
    trn_rvw_entity_rating: 5 - (index % 2),
    trn_rvw_entity_review: OPINIONS[index % 2],
    user: { usr_name },
  }));

  // The enquiries share this one object, so a change to it would show in all of them.
  const question = { msg_id: 1, msg_from_id: user.usr_id, msg_content: 'When is the next course?' };
  const answer = { msg_id: 2, msg_from_id: PROVIDER.id, msg_content: 'We have two places left next month.' };
  // One enquiry for each level keeps courseId within 1 to 11, the first category. The dates run
  // back from 25 to 15 March.
  const enquiries = LEVELS.map((_, index): Enquiry => ({
    id: index + 1,
    courseId: index + 1,
    date: `${25 - index} Mar 2025`,
    unread: index ? 0 : 1,
    messages: index < 2 ? [question, answer] : [question],
  }));

  return { reviews: [...others, own(2, 'approved'), own(3, 'submitted'), own(4, 'rejected')], enquiries };
});
