/*
 * Makes a shareable poster from a recorded meal and returns the kept picture together with the id
 * of the meal's share relation.
 */
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../../api";
import { keepPicture, pictureData } from "../../pictures";
import { poster } from "../../pictures/poster";
import { refuse } from "../../refusal";
import { relationOf } from "../shares";
import { mealOf } from "./days";

export const handlers = [
  on($baseUrl.createMealPlanPoster).forMember(async ({ member, data }) => {
    const meal = mealOf(member, data.mealPlanId, data.itemsV2Id);
    // Refused before any picture is loaded, since the poster needs at least one photo.
    if (meal.clockInPathList.length === 0) throw refuse("还没有照片");
    // Uses the first two photos at the most, in their recorded order.
    const images = await Promise.all(meal.clockInPathList.slice(0, 2).map(pictureData));
    return {
      poster: keepPicture(
        poster(0, { title: `我的${meal.name}打卡`, desc: meal.clockInDesc, images }),
      ),
      rmdId: relationOf(member, meal.id, "MealPlan").id,
    };
  }),
];
