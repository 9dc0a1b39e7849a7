/*
 * Checks that the sample messages agree with the rest of the sample data, and that the teacher's
 * side holds together. The first test takes one student's notices and replies and looks up the
 * target of each by its type. The second signs in as a teacher, compares the counts with the pages
 * behind them, and then lets a message arrive.
 */
import {imMessageApi} from '../src/services/imApi';
import {signInAs, useSchool, type TestSchool} from '../src/testing/school';
import {points, questions} from './bank/catalog';
import {classOf} from './classes';
import {errorReports} from './data/inbox';
import {courseOf, lessonOf} from './study/lessons';

const pageAt = async (school: TestSchool, address: string) => (await school.fetch(new Request(address, {headers: {'x-token': 'token-1004'}}))).text();
const pointOf = (questionID: number) => points.find(({id}) => id === questions.get(questionID)?.knowledgeID)!.name;

test('each message leads to what it names', async () => {
  const school = useSchool();
  const {notices, replies} = school.state.inboxes['1001']!;
  for (const {type, resource, content} of notices) {
    const live = school.state.lives.find(({id}) => id === resource);
    if (type <= 3) expect(content).toContain(courseOf(live?.courseID).title);
    // For this type the resource is the address of a page, and the title of that page has to occur
    // in the notice.
    if (type === 4) expect(content).toContain(/<title>(.+)<\/title>/.exec(await pageAt(school, String(resource)))?.[1]);
    if (type === 5) expect(errorReports[resource]?.quesContent).toContain(pointOf(errorReports[resource]!.questionID));
  }
  for (const {type, fk, fkSub, fkName, fkSubName} of replies) {
    if (type === 1) expect([fkName, fkSubName]).toEqual([lessonOf(fk).title, courseOf(fkSub).title]);
    if (type === 2) expect(fkName).toContain(pointOf(fk));
    if (type === 4) expect(fkSubName).toBe(classOf(fk).title);
  }
});

test('a teacher finds the questions that are counted, and his students write to him as students', async () => {
  const school = useSchool();
  signInAs(school, '1004');
  const {list} = await imMessageApi.getPartList();
  const pages = ['teacher', 'notification?type=teacher'].map((name) => pageAt(school, `http://localhost/i/im/qa/${name}`));
  // Splitting gives one piece more than there are cards, hence the - 1. The pages are asked for in
  // the order of the part list, since the counts are compared place by place.
  expect((await Promise.all(pages)).map((page) => page.split('class="card"').length - 1)).toEqual(list.map(({unReadNum}) => unReadNum));

  const write = new Request('http://localhost/im/client/receive', {method: 'POST', headers: {'x-token': 'token-1004'}});
  await school.fetch(write);
  // Receiving changes an entry where it stands and moves nothing, so the conversation has to be
  // the first one already.
  const [newest] = school.state.mailboxes['1004']!.conversations;
  expect([newest?.showName, newest?.lastMessageStr]).toEqual(['林小夏', expect.stringMatching(/^老师，/)]);
});
