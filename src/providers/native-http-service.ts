import { inject, Injectable } from '@angular/core';
import { Http } from '../device/http';
import { environment } from '../environments/environment';
import { LocalStore } from './local-store';

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/**
 * The older client, kept for those that know it by name; new pages use the `MainServer`.
 * A thin wrapper that sets how long a request may take; the setting stays in force for every
 * later request. It fails with the client's failure, or with a parse error.
 */
@Injectable({ providedIn: 'root' })
export class NativeHttpServiceProvider {
  private readonly http = inject(Http);
  private readonly header = { Authorization: `Bearer ${inject(LocalStore).get('auth_token')}` };

  getData<T>(url: string, timeout: number, token: boolean): Promise<T> {
    return this.send('GET', url, timeout, token);
  }

  postData<T>(url: string, timeout: number, token: boolean): Promise<T> {
    return this.send('POST', url, timeout, token);
  }

  putData<T>(url: string, timeout: number, token: boolean): Promise<T> {
    return this.send('PUT', url, timeout, token);
  }

  deleteData<T>(url: string, timeout: number, token: boolean): Promise<T> {
    return this.send('DELETE', url, timeout, token);
  }

  private async send<T>(method: Method, url: string, timeout: number, token: boolean): Promise<T> {
    this.http.setRequestTimeout(timeout);
    const headers = token ? this.header : undefined;
    const { data } = await this.http.request(method, environment.origin + url, { headers });
    return JSON.parse(data) as T;
  }
}
