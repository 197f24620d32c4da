import { $baseUrl } from "@/api/baseUrl";
import { bmiClassOf } from "@/common/bmiStandards";
import { on } from "../../api";
import { bmiTables } from "../bodyMassIndex";
import { calculate, findRecord } from "./records";

export const handlers = [
  on($baseUrl.getBMIStandard).forAnyone(({ data }) => {
    const place = data.bmi ? bmiClassOf(Number(data.bmi)) : undefined;
    const rows = bmiTables[0]?.bmiList ?? [];
    return rows.map((row, index) => ({ ...row, isChose: index === place }));
  }),

  on($baseUrl.getBMICalculate).forAnyone(({ member, data }) =>
    calculate("BMICalculate", data, member),
  ),

  on($baseUrl.BMIProfessionalCalculator).forMember(({ member, data }) =>
    calculate("Professional", data, member),
  ),

  on($baseUrl.getBMIRecordById).forMember(({ member, data }) =>
    findRecord(data.type === "Professional" ? data.type : "BMICalculate", data.id, member),
  ),
];
