/*
 * Opens the school as a program, on a second port if the first is taken, then prints its address
 * and each sample account's mobile number and password for whoever runs it.
 */
import {celebrate} from './data/festival.ts';
import {remind} from './data/popups.ts';
import {students} from './data/students.ts';
import {openSchool} from './open.ts';

const open = (port: number) =>
  openSchool({
    port,
    prepare(state) {
      remind(state);
      if (process.env.FESTIVAL) celebrate(state);
    },
  });

/**
 * An unset PORT becomes NaN and so gives 8080. If that port is in use, port 0 lets the system
 * choose a free one; other failures end the start.
 */
export const {address, state} = await open(Number(process.env.PORT) || 8080).catch((failure: {code?: string}) => {
  if (failure.code !== 'EADDRINUSE') throw failure;
  return open(0);
});

const accounts = students();
const titles: Record<keyof typeof accounts, string> = {everything: '什么都有的学员', fresh: '新学员', teacher: '老师', partner: '合作机构学员'};

// While you write, the app has an address of its own beside the school's.
console.log(`\nPelimor  ${process.env.APP_ADDRESS ?? address}\n`);
for (const [name, {info, password}] of Object.entries(accounts)) {
  console.log(`  ${info.mobile}  ${password}  ${titles[name as keyof typeof accounts]}`);
}
console.log('\n任意短信验证码都可以登录。iPhone: ?platform=ios  节日: FESTIVAL=1  结束: Ctrl+C\n');
