/*
 * Joins the reducers and effects of documents, folders and uploads into one feature, with uploads
 * in a slice of their own.
 */
import type { Feature } from '@/store/core/feature';
import { documentEffects } from './effects';
import { folderEffects } from './folders';
import { documentsReducer } from './reducer';
import { uploadEffects, uploadFileReducer } from './upload';

export const documents: Feature = {
  slices: { documents: documentsReducer, uploadFile: uploadFileReducer },
  effects: services => [...documentEffects(services), ...folderEffects(services), ...uploadEffects(services)],
};
