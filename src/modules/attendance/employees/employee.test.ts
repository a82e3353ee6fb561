import { employeeBody, employeeFormOf, isEmployeeComplete, newPin, planOf } from './employee';

const days = [
  { id: 1, name: 'Monday' },
  { id: 2, name: 'Tuesday' },
  { id: 3, name: 'Wednesday' },
];
const stored = {
  id: 7,
  name: 'Agus',
  department: 'Bar',
  photo: 'https://service.test/employee/agus%20s.jpg?v=2',
  use_advance_shift: 1 as const,
  advance_shift: [{ day_id: 2, day_name: 'Tuesday', shift: [{ shift_id: 5, name: 'Late' }] }],
};

it('offers the whole week, and saves back what was stored and what was chosen', () => {
  const planned = { '3': [{ id: 4, name: 'Early' }] };
  const plan = planOf(days, stored.advance_shift, planned);
  expect(plan.map(({ name, shifts }) => [name, shifts.length])).toEqual([
    ['Monday', 0],
    ['Tuesday', 1],
    ['Wednesday', 1],
  ]);
  const form = { ...employeeFormOf(stored), planned };
  expect(employeeBody(form, { isPersonnel: false, days }, stored)).toEqual({
    name: 'Agus',
    pin: '',
    department: 'Bar',
    file_name: 'agus s.jpg',
    use_advance_shift: 1,
    advance_shift: [
      { day_id: 2, shift_id: [5] },
      { day_id: 3, shift_id: [4] },
    ],
  });
});

it('keeps a stored plan when the days of the week could not be read', () =>
  expect(planOf([], stored.advance_shift)).toEqual([
    { id: 2, name: 'Tuesday', shifts: [{ shift_id: 5, name: 'Late' }] },
  ]));

it('has a PIN of six digits', () => expect(newPin()).toMatch(/^\d{6}$/));

it.each([
  ['', false, undefined, 'a PIN needs no account', true],
  ['12345', true, undefined, 'a new account needs six characters', false],
  ['123456', true, undefined, 'which these are', true],
  ['12345', true, stored, 'a stored one leaves that to the service', true],
])('with the password "%s" (personnel: %s, stored: %j): %s', (password, isPersonnel, before, _why, isReady) =>
  expect(
    isEmployeeComplete(
      { ...employeeFormOf(stored), email: 'agus@contoh.test', password },
      isPersonnel,
      before,
    ),
  ).toBe(isReady),
);

it('needs a department, unless it was stored without one', () => {
  const without = { ...stored, department: null };
  const isReady = [undefined, stored, without].map((before) =>
    isEmployeeComplete(employeeFormOf(without), false, before),
  );
  expect(isReady).toEqual([false, false, true]);
  expect(employeeBody(employeeFormOf(without), { isPersonnel: false, days }, without).department).toBeNull();
});
