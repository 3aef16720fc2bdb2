export const STRAPLINE = 'MARKETING FOR AESTHETICS PRACTICES';

export const INTRODUCTION =
  '"You look after your clients. We help new ones find you."\n\nOur marketing partner works with practitioners in the aesthetics trade, and can tell you about that experience on a first call.';

export const SERVICES = [
  ['Social media management', 'Branding', 'Influencer marketing', 'E-mail marketing'],
  ['Google marketing', 'Website building', 'Content days', 'Consultancy'],
];

export const PACKAGES = {
  'FREE DISCOVERY CALL':
    'Fifteen minutes with the founder, to talk about your practice and what you would like to reach.',
  CONSULTANCY: 'A look at how you market your practice today, with advice on what to do next.',
  'SOCIAL MEDIA MARKETING': 'Posts planned, made and published for your accounts.',
  BRANDING: 'A logo, colours and a tone of voice that suit your practice.',
  WEBSITE: 'A site that presents your treatments and tells clients how to book.',
};
