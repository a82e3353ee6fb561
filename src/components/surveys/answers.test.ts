import { choose, noAnswers, pagesDone } from './answers';

test('a survey counts the answered pages, and lets an answer be cleared', () => {
  let answers = noAnswers(2);
  expect(pagesDone(answers, 0)).toBe(0);
  answers = choose(answers, 0, 12);
  expect([pagesDone(answers, 0), pagesDone(answers, 1)]).toEqual([1, 1]);
  answers = choose(choose(answers, 1, 16), 1, 17);
  expect([answers.ratings, pagesDone(answers, 1), pagesDone(answers, 2)]).toEqual([[12, 17], 2, 3]);
  answers = choose(answers, 0, '12');
  expect([answers.ratings, pagesDone(answers, 0)]).toEqual([[null, 17], 0]);
});
