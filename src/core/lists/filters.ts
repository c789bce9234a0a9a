import { HttpClient } from '../http/httpClient';
import { path } from '../http/path';
import type { ViewTemplate, ViewTemplateFields } from '../records/viewTemplate';

/** The requests for the saved views of the user's lists. */
export const Filters = {
  getTemplates: () => HttpClient.get<{ objects: ViewTemplate[] }>('/user/view-templates/'),

  getTemplate: async (id: number) =>
    HttpClient.get<ViewTemplate>(path`/user/view-templates/${id}/`),

  createTemplate: (body: ViewTemplateFields) =>
    HttpClient.post<ViewTemplate>('/user/view-templates/', body),

  updateTemplate: async (id: number, body: ViewTemplateFields) =>
    HttpClient.patch<ViewTemplate>(path`/user/view-templates/${id}/`, body),

  deleteTemplate: async (id: number) => HttpClient.delete(path`/user/view-templates/${id}/`),
};
