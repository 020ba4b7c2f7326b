import { Decrypt, Encrypt, PhoneNoFomat } from './profileLookup';

test.each([
  ['+27 (0)82 555 0100', '0825550100'],
  ['+27825550100', '+27825550100'],
  ['(082) 555\t0100\n', '0825550100'],
  ['', ''],
  [undefined, ''],
  [null, ''],
])('the number %j becomes "%s"', async (phone, number) => expect(await PhoneNoFomat(phone)).toBe(number));

test('a record comes back as it was sealed', async () => {
  const record = { firstName: 'Zoë', email: 'a@b.c' };
  for (const phone of ['1', '12']) {
    // The first one fills whole blocks.
    expect(await Decrypt(await Encrypt(JSON.stringify({ ...record, phone })))).toEqual({ ...record, phone });
  }
});

test.each([undefined, 'no Base64!', 'AAAAAAAAAAAAAAAAAAAAAA=='])('%j gives an empty record', async (message) => {
  expect(await Decrypt(message)).toEqual({});
});
