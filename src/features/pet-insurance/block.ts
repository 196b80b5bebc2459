import type { PetPlanPage } from '@/navigation/routes'

/** What each block of the section is given: the plan page that it stands on, or none on the first page. */
export type BlockProps = { currentPage?: PetPlanPage | undefined }
