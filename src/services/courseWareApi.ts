import {xhr} from '../utils/request/clients';
import {get, type Ids} from '../utils/request/service';

/** A lesson's handout. */
export interface CourseWare {
  fileName: string;
  /** Bytes. */
  fileSize: number;
  fileUrl: string;
}

export const courseWareApi = {
  /** By the lesson's id. */
  courseWare: get<CourseWare | undefined, Ids<'id'>>(xhr, '/edu/course/:id/courseWare'),
};
