const build = import.meta.env;

/** Environment numbers of the development servers, in the order of their hosts. */
const DEVELOPMENT = [1.1, 1.2, 1.25, 1.3, 1.35, 1.5];

interface Servers {
  /** Without a "/" at the end: endpoint paths begin with one. */
  api: string;
  /** Ends in "/#": the H5 site's paths stand in the fragment. */
  h5: string;
}

/** An unknown number means production. */
export function serversOf(env: number): Servers {
  if (env === 0) return { api: location.origin, h5: `${location.origin}/h5/#` };
  const host = build.VITE_DEV_HOSTS.split(",")[DEVELOPMENT.indexOf(env)];
  if (host) {
    return {
      api: `http://${host}:${build.VITE_DEV_API_PORT}`,
      h5: `http://${host}:${build.VITE_DEV_H5_PORT}/#`,
    };
  }
  return env === 2
    ? { api: `https://${build.VITE_TEST_API_HOST}`, h5: `https://${build.VITE_TEST_H5_HOST}/#` }
    : { api: `https://${build.VITE_API_HOST}`, h5: `https://${build.VITE_H5_HOST}/#` };
}

const env = Number(build.VITE_APP_ENV);
const { api, h5 } = serversOf(env);
const pictureHost = env === 0 ? location.origin : `https://${build.VITE_PICTURE_HOST}`;
const socketHost = api.replace(/^http/, "ws");

export const envConfig = {
  env,
  pictureHost,
  /** Folder of the app's pictures. */
  imgUrl: `${pictureHost}/up/duvize/Image/`,
  /** Folder of the icons of share sheets and popups. */
  imgUrlJava: `${pictureHost}/up/gpFile/`,
  /** Mini-program that the share sheet's cards open. */
  weAppMpId: build.VITE_MINI_PROGRAM_ID,
  /** Mini-program of the cards that `$utils.share` sends. */
  cardMpId: build.VITE_CARD_MINI_PROGRAM_ID,
  /** The maker's web site. */
  webSite: build.VITE_WEB_SITE,
  /** The app's page in a store. */
  storePage: build.VITE_STORE_PAGE,
  /** Of the customer service. */
  servicePhone: build.VITE_SERVICE_PHONE,
  /** The membership that is offered to whom it is missing. */
  membershipProductId: build.VITE_MEMBERSHIP_PRODUCT,
  /** The article by which a BMI is judged. */
  bmiGuideline: build.VITE_BMI_GUIDELINE,
  baseUrl: () => api,
  h5Url: () => h5,
  /** Both socket addresses end in "/"; the token follows. */
  socketUrl: () => `${socketHost}/message-inform/linkChatWebSocket/`,
  socketUrlComm: () => `${socketHost}/message-inform/linkInformWebSocket/`,
};
