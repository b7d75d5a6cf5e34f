import { type FieldRule, validate } from './validate';

test.each<[FieldRule, passing: (string | undefined)[], failing: (string | undefined)[]]>([
  ['email', ['Budi.S+toko@mail.co.id'], ['budi@mail.c', 'budi@mail', 'budi s@mail.com', undefined]],
  ['phone_number', ['08', '081234567890'], ['6281234567890', '0812-345']],
  ['full_name', ['Budi Santoso', "H. Ma'ruf Al-Amin, S.E."], [' Budi', 'Budi 2', '']],
  ['password', ['x'.repeat(6), 'x'.repeat(99)], ['x'.repeat(5), 'x'.repeat(100)]],
  ['address', ['Jl. Ma\'ruf No. 5-7, RT 01/02\n("Ruko") “A', ''], ['Blok #5', 'A & B']],
  ['postal_code', ['10730'], ['1073', '107300', '1073a']],
  ['phone_min', ['0812345678'], ['081234567', undefined]],
  ['phone_max', ['0812345678901', undefined], ['08123456789012']],
])('%s', (rule, passing, failing) => {
  expect([...passing, ...failing].filter((value) => validate(rule, value))).toEqual(passing);
});
