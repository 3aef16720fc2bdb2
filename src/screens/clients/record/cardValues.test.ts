import { runChecks } from '@/components/ui';
import type { Stored } from './basics';
import { cardChecks, cardRequestOf, cardValuesOf } from './cardValues';

const stored: Stored = { cl_dt_title: 'ms', cl_dt_name: 'Ana Maria Cruz', cl_dt_email: 'ana@example.com' };

test.each<[Stored, string | undefined]>([
  [{}, undefined],
  [{ cl_dt_title: 'dr', cl_dt_name: '' }, 'Please select name prefix.'],
  [{ cl_dt_name: null }, 'Please enter first name.'],
  [{ cl_dt_name: 'R2 Cruz' }, 'Please enter valid first name.'],
  [{ cl_dt_name: 'Cher' }, 'Please enter last name.'],
  [{ cl_dt_name: 'Ana 2' }, 'Please enter valid last name.'],
  [{ cl_dt_email: '' }, 'Please enter email.'],
  [{ cl_dt_email: 'ana@home' }, 'Please enter valid email.'],
  [{ cl_dt_mobile: '1234567' }, 'Please enter valid mobile no.'],
  [{ readable_dob: '01-01-2999' }, 'Please enter valid dob.'],
  [{ cl_dt_kin_name: '4' }, 'Please enter valid kin name.'],
  [{ cl_dt_kin_email: 'x', cl_dt_prc_name: '4' }, 'Please enter valid kin email.'],
  [{ cl_dt_kin_mobile: '1' }, "Please enter valid kin's mobile no."],
  [{ cl_dt_prc_name: '4' }, 'Please enter valid GP name.'],
  [{ cl_dt_prc_email: 'x' }, 'Please enter valid GP email.'],
  [{ cl_dt_prc_mobile: '1' }, "Please enter valid GP's mobile no."],
])('%j stops the save with %j', (change, message) => {
  expect(runChecks(cardChecks, cardValuesOf({ ...stored, ...change })).first).toBe(message);
});

test('a stored client goes back as it came, without the pictures of the medical form', () => {
  const values = cardValuesOf({
    ...stored,
    cl_dt_latitude: 53.8,
    cl_dt_kin_phone_country: '353',
    cl_dt_kin_country_code: 'ie',
    usr_profile_img: 'https://example.com/face.png',
    client_file: [
      { cl_fl_file_type: 'medical', client_file_img: 'https://example.com/scan.png' },
      { cl_fl_file_type: 'normal', client_file_img: 'https://example.com/arm.png' },
    ],
  });
  values.pictures.push({ uri: 'file:///new.jpg', base64: 'bmV3' });
  expect(cardRequestOf(7, values)).toMatchObject({
    fname: 'Ana',
    lname: 'Maria Cruz',
    name: 'Ana Maria Cruz',
    latitude: 53.8,
    longitude: '',
    country_code: 'gb',
    kin_phone_no_country: '353',
    kin_country_code: 'ie',
    profile: null,
    'normal-files': ['https://example.com/arm.png', 'bmV3'],
  });
});
