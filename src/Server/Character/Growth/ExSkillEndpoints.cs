/*
 * Answers two requests: Show lists what each EX skill is now and what every remaining level would
 * bring and cost, and Raise pays for levels and adds them. Both build their lists with Describe,
 * which reads the levels stored in the OwnedCharacter, so Raise calls it only after changing them.
 * The position of a skill in skill_data is its slot, and the slot decides which of the two stored
 * levels is raised. The remaining steps are a slice of the shared SkillCosts, so both skills cost
 * the same at the same level.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Raises a character's two EX skills. Both are paid for together, or neither.</summary>
sealed class ExSkillEndpoints : IEndpoints
{
    static CharacterGrowth Growth => CharacterGrowth.Values;

    public void Add(EndpointTable table)
    {
        table.On<ExSkillStrengthenDataRequestEntity, ExSkillStrengthenDataResultEntity>(ApiName.ExSkillStrengthenData, Show);
        table.On<ExSkillStrengthenExecRequestEntity, ExSkillStrengthenExecResultEntity>(ApiName.ExSkillStrengthenExec, Raise);
    }

    static ExSkillStrengthenDataResultEntity Show(Call call, ExSkillStrengthenDataRequestEntity request)
    {
        var page = new ExSkillStrengthenDataResultEntity { skill_data_list = Describe(call, call.Owned(request.unit_id)) };
        (page.is_release_contents, page.contents_unlock_condition_text) = call.QuestLock(QuestKind.Practice);
        return page;
    }

    static ExSkillStrengthenExecResultEntity Raise(Call call, ExSkillStrengthenExecRequestEntity request)
    {
        OwnedCharacter owned = call.Owned(request.unit_id);
        // Taken before any level changes, since the answer needs the old values of the raised
        // skill. The loop also reads ids, locks and current levels from here.
        SkillEntity[] before = SkillsOf(owned);
        // With each id at most once, the levels in the snapshot are still right when the loop gets
        // to a later entry. An empty list is refused too, so the loop runs at least once.
        GrowthSteps.RequireDistinct(request.exec_strengthen_list, step => step.ex_skill_id);
        // Declared outside the loop because exec_data in the answer shows the slot of the last
        // entry.
        int slot = 0;
        foreach (ExSkillStrengthenRequestEntity step in request.exec_strengthen_list)
        {
            // An id that she doesn't have and a skill that is still locked both give -1, and are
            // refused before anything is paid for that entry.
            slot = Array.FindIndex(before, skill => skill.skill_id == step.ex_skill_id && skill.is_unlock == 1);
            if (slot < 0)
                throw GrowthSteps.Wrong();
            Reward[][] left = StepsLeft(before[slot]);
            GrowthSteps.RequireCount(step.exec_count, left.Length);
            // Going from level 3 to 5 takes the first two remaining steps, and their prices are
            // flattened into a single payment.
            call.Pay(left.Take(step.exec_count).SelectMany(cost => cost));
            if (slot == 0)
                owned.FirstSkillLevel += step.exec_count;
            else
                owned.SecondSkillLevel += step.exec_count;
            call.Did(DeedKind.ExSkillRaised, owned.Id, step.exec_count);
        }
        // Read again after the loop, so these are the new levels. The order of the slots is the
        // same as in the snapshot, so one index fits both.
        ExSkillData[] after = [.. SkillsOf(owned).Select(AsData)];
        return new()
        {
            skill_data_list = Describe(call, owned),
            exec_data = { before_skill_data = AsData(before[slot]), after_skill_data = after[slot] },
            rewrite_unit_data = { skill_data = after },
        };
    }

    static SkillEntity[] SkillsOf(OwnedCharacter owned) => owned.AsEntity().skill_data;

    /// <summary>
    /// Entry 0 is the price of going from level 1 to 2. At level 3 the slice starts at entry 2, the
    /// price of level 4. A skill whose level is one above the number of entries has no steps left,
    /// and the slice is empty.
    /// </summary>
    static Reward[][] StepsLeft(SkillEntity skill) => Growth.SkillCosts[(skill.lv - 1)..];

    /// <summary>
    /// Each remaining step becomes a row for the level that it leads to: at level 3, index 0
    /// describes the skill at level 4, with the price of getting there. The materials are gathered
    /// from all remaining steps, with each item once.
    /// </summary>
    static ExSkillDataListEntity[] Describe(Call call, OwnedCharacter owned) =>
        [
            .. SkillsOf(owned)
                .Select(
                    (skill, slot) =>
                        new ExSkillDataListEntity
                        {
                            ex_skill_id = skill.skill_id,
                            ex_skill_name = skill.skill_name,
                            detail = skill.skill_detail,
                            icon_id = skill.icon_id,
                            cost_ex_gauge = skill.cost_ex_gauge,
                            ex_skill_lv = skill.lv,
                            ex_skill_max_lv = skill.max_lv,
                            is_unlock = skill.is_unlock,
                            specific_skill_name = skill.specific_skill_name,
                            specific_skill_detail = skill.specific_skill_detail,
                            specific_skill_cost_ex_gauge = skill.specific_skill_cost_ex_gauge,
                            ex_skill_lv_list =
                            [
                                .. StepsLeft(skill)
                                    .Select((cost, index) => Row(CharacterSkills.Of(owned.Id).ExSkill(slot, skill.lv + index + 1), cost)),
                            ],
                            mtrl_list = call.MaterialsOf<ExSkillMtrlListEntity>(StepsLeft(skill).SelectMany(cost => cost)),
                        }
                ),
        ];

    /// <summary>
    /// The texts and values are those of the level after the step, while the cost is for that one
    /// step alone, not the sum from her current level.
    /// </summary>
    static ExSkillLvListEntity Row(SkillEntity raised, Reward[] cost) =>
        new()
        {
            ex_skill_lv = raised.lv,
            ex_skill_name = raised.skill_name,
            detail = raised.skill_detail,
            icon_id = raised.icon_id,
            cost_ex_gauge = raised.cost_ex_gauge,
            specific_skill_name = raised.specific_skill_name,
            specific_skill_detail = raised.specific_skill_detail,
            specific_skill_cost_ex_gauge = raised.specific_skill_cost_ex_gauge,
            cost_item_list = cost.AsCosts<ExSkillCostItemListEntity>(),
        };

    static ExSkillData AsData(SkillEntity skill) =>
        new()
        {
            skill_data_type = skill.skill_data_type,
            skill_id = skill.skill_id,
            skill_name = skill.skill_name,
            skill_detail = skill.skill_detail,
            icon_id = skill.icon_id,
            lv = skill.lv,
            max_lv = skill.max_lv,
            cost_ex_gauge = skill.cost_ex_gauge,
            is_unlock = skill.is_unlock,
            unlock_condition = skill.unlock_condition,
        };
}
