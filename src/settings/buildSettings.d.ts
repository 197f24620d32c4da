interface ViteTypeOptions {
  strictImportMetaEnv: unknown;
}

/** The settings in `.env`. */
interface ImportMetaEnv {
  readonly VITE_APP_ENV: string;
  readonly VITE_DEV_HOSTS: string;
  readonly VITE_DEV_API_PORT: string;
  readonly VITE_DEV_H5_PORT: string;
  readonly VITE_TEST_API_HOST: string;
  readonly VITE_TEST_H5_HOST: string;
  readonly VITE_API_HOST: string;
  readonly VITE_H5_HOST: string;
  readonly VITE_PICTURE_HOST: string;
  readonly VITE_MINI_PROGRAM_ID: string;
  readonly VITE_CARD_MINI_PROGRAM_ID: string;
  readonly VITE_WEB_SITE: string;
  readonly VITE_STORE_PAGE: string;
  readonly VITE_SERVICE_PHONE: string;
  readonly VITE_MEMBERSHIP_PRODUCT: string;
  readonly VITE_BMI_GUIDELINE: string;
}
