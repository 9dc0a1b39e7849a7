/** The look of what the phone itself draws; its colours follow the theme that `theme` gives to the whole page. */
export const css = `
.phone-page, .phone-alert, .phone-toast {font: 15px/1.6 -apple-system, 'PingFang SC', 'Noto Sans CJK SC', sans-serif; color: light-dark(#2b2b2b, #e6e6e6)}
.phone-page {position: fixed; inset: 0; z-index: 900; display: flex; flex-direction: column; background: light-dark(#f5f6fa, #141414); animation: phone-page .24s ease-out}
.phone-page > header {display: flex; align-items: center; background: light-dark(#fff, #1f1f1f)}
.phone-page > header > h1 {flex: 1; margin: 0; font-size: 17px; text-align: center; overflow: hidden; white-space: nowrap; text-overflow: ellipsis}
.phone-page > header > button {width: 48px; height: 46px; border: 0; background: none; color: inherit; cursor: pointer}
.phone-page > header::after {content: ''; width: 48px}
.phone-page > iframe {flex: 1; border: 0}
.phone-shade {position: fixed; inset: 0; z-index: 950; display: flex; align-items: center; justify-content: center; background: #0008}
.phone-alert {width: 280px; border-radius: 14px; overflow: hidden; text-align: center; background: light-dark(#fff, #2a2a2a)}
.phone-alert > h2 {margin: 22px 20px 6px; font-size: 17px}
.phone-alert > p {margin: 0 20px 20px; color: light-dark(#7a818d, #a6a6a6)}
.phone-alert > div {display: flex; border-top: 1px solid light-dark(#ebedf2, #3a3a3a)}
.phone-alert button {flex: 1; height: 46px; border: 0; background: none; font: inherit; font-size: 16px; color: light-dark(#7a818d, #a6a6a6); cursor: pointer}
.phone-alert button + button {border-left: 1px solid light-dark(#ebedf2, #3a3a3a); font-weight: 600; color: #3a74ff}
.phone-toast {position: fixed; left: 50%; transform: translateX(-50%); z-index: 1000; box-sizing: border-box; width: max-content; max-width: 80%; padding: 9px 16px; border-radius: 20px; font-size: 14px; color: #fff; background: #000c; pointer-events: none}
.phone-note {margin: auto; padding: 0 40px 120px; text-align: center; color: light-dark(#7a818d, #a6a6a6)}
.phone-note > svg {display: block; margin: 0 auto 14px; color: #3a74ff}
.phone-send {display: block; margin: 24px auto 0; padding: 0 44px; height: 42px; border: 0; border-radius: 21px; font: inherit; color: #fff; background: #3a74ff; cursor: pointer}
.phone-stage {position: relative; display: flex; align-items: center; justify-content: center; aspect-ratio: 16 / 9; color: #fff; background: linear-gradient(135deg, #22325c, #0d1430)}
.phone-stage > span {position: absolute; left: 12px; top: 12px; padding: 1px 8px; border-radius: 4px; font-size: 12px; background: #f75345}
.phone-lesson {margin: 12px; padding: 14px 16px; border-radius: 10px; background: light-dark(#fff, #1f1f1f)}
.phone-lesson > p {margin: 2px 0 0; font-size: 13px; color: light-dark(#7a818d, #a6a6a6)}
.phone-rating {display: flex; align-items: center; margin: 0 12px; padding: 10px 16px; border-radius: 10px; background: light-dark(#fff, #1f1f1f)}
.phone-rating > button {width: 34px; height: 34px; border: 0; background: none; font-size: 20px; color: light-dark(#9a6700, #feba1f); cursor: pointer}
.phone-talk {flex: 1; display: flex; flex-direction: column; gap: 12px; padding: 16px; overflow: auto}
.phone-talk > p {max-width: 76%; margin: 0; padding: 9px 13px; border-radius: 4px 14px 14px; background: light-dark(#fff, #2a2a2a)}
.phone-talk > p.own {align-self: flex-end; border-radius: 14px 4px 14px 14px; color: #fff; background: #3a74ff}
.phone-setting {text-align: right}
.phone-setting > button {height: 40px; padding: 0 16px; border: 0; font: inherit; font-size: 14px; color: light-dark(#2f62d9, #7ba2ff); background: none; cursor: pointer}
.phone-write {display: flex; gap: 8px; padding: 10px 12px calc(20px + env(safe-area-inset-bottom)); background: light-dark(#fff, #1f1f1f)}
.phone-write > input {flex: 1; min-width: 0; height: 38px; padding: 0 14px; border: 0; border-radius: 19px; font: inherit; color: inherit; background: light-dark(#f0f2f7, #2a2a2a)}
.phone-write > button {padding: 0 18px; border: 0; border-radius: 19px; font: inherit; color: #fff; background: #3a74ff}
@keyframes phone-page {from {transform: translateX(100%)}}
`;
