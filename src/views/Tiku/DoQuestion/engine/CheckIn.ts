import {Entry} from '../../../../services/questionEnums';
import {studyPlanApi, type CheckRemind} from '../../../../services/studyPlanApi';
import {harmless} from '../../../../utils/harmless';
import {Store} from '../../../../utils/Store';
import type {DoQuestionParams} from '../../params';

/** What a task of the study plan is about, by the numbers of `getCheckRemind`. */
export enum ResourceType {
  KnowledgeQuestion = 1,
  KnowledgeRecordedLesson = 2,
  LiveLesson = 3,
  LiveHomework = 4,
  ExamMock = 6,
}

/** The resource behind a list; nothing for those that no plan has. */
function resourceOf({entry, id, knowledgeID}: DoQuestionParams): {resourceID: number; resourceType: ResourceType} | undefined {
  if (entry === Entry.Knowledge) return {resourceID: Number(knowledgeID), resourceType: ResourceType.KnowledgeQuestion};
  if (entry === Entry.ExamMock) return {resourceID: Number(id), resourceType: ResourceType.ExamMock};
  if (entry === Entry.ClassHomework) return {resourceID: Number(id), resourceType: ResourceType.LiveHomework};
  return undefined;
}

/** What the student began goes on a moment after the dialog. */
const PAUSE = 200;
const nothing = () => undefined;

/** Offers, once, to check in the plan's task when the student leaves, hands in or moves on. */
export class CheckIn extends Store<{info?: CheckRemind['remindInfo']}> {
  /** What the student was about to do. */
  next: () => void = nothing;
  private isWaived = false;

  constructor() {
    super({});
  }

  async ask(params: DoQuestionParams): Promise<void> {
    const resource = resourceOf(params);
    const answer = resource && (await studyPlanApi.getCheckRemind(resource).catch(harmless));
    if (answer?.needRemind && !this.isWaived) this.set({info: answer.remindInfo});
  }

  get isDue(): boolean {
    return Boolean(this.state.info);
  }

  /** From now on the student passes, also if the reminder is still on its way. */
  readonly waive = (): void => {
    this.isWaived = true;
    this.set({info: undefined});
  };

  /** The student has said what he thinks of it. */
  readonly goOn = (): void => {
    this.waive();
    setTimeout(this.next, PAUSE);
    this.next = nothing;
  };
}
