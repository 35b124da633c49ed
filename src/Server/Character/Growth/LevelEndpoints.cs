/*
 * Shows and performs training with experience items. Train turns the chosen items into experience
 * through Nourishment, lets CharacterTraining raise the level, and then describes the character
 * again. Both requests share Describe, which adds the list of levels within reach and the usable
 * items to her current values. Everything is computed from the OwnedCharacter that Train changes,
 * so the order of training first and describing afterwards matters.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Raises a character's level with items that give experience.</summary>
sealed class LevelEndpoints : IEndpoints
{
    static ExpCurve Curve => CharacterGrowth.Values.Exp;

    public void Add(EndpointTable table)
    {
        table.On<LvStrengthenRequestEntity, UnitLvStrengthenEntity>(ApiName.UnitStrengthenDetail, (call, request) =>
            Describe<UnitLvStrengthenEntity>(call, call.Owned(request.unit_id))
        );
        table.On<LvStrengthenExecRequestEntity, UnitLvStrengthenExecEntity>(ApiName.UnitStrengthenExec, Train);
    }

    static UnitLvStrengthenExecEntity Train(Call call, LvStrengthenExecRequestEntity request)
    {
        OwnedCharacter owned = call.Owned(request.unit_id);
        // Comes before the items are used: at the limit, GiveExp would drop all of the experience
        // and the items would be spent for nothing.
        if (owned.Level == owned.MaxLevel)
            throw Refusal.Notice("レベルが上限に達しています。");
        // The experience from the items goes straight to GiveExp, which climbs as many levels as
        // it covers and drops what is left over at MaxLevel.
        call.GiveExp(owned, Nourishment.Use(call, Nourishment.Values.Exp, request.mtrl_list));
        call.Did(DeedKind.CharacterTrained, owned.Id);

        // Read after the training, so that the rewritten unit data and the page below both hold
        // the new level.
        UnitEntity unit = call.Describe(owned);
        var result = Describe<UnitLvStrengthenExecEntity>(call, owned);
        result.rewrite_unit_data = new UnitRewriteDataEntity
        {
            lv = unit.lv,
            max_lv = unit.max_lv,
            total_exp = unit.total_exp,
            current_exp = unit.current_exp,
            max_exp = unit.max_exp,
            power = unit.power,
            team_hp = unit.team_hp,
            status_data = unit.status_data,
        };
        return result;
    }

    /// <summary>
    /// Generic because the answer to the training is the same page with rewrite_unit_data added by
    /// the caller.
    /// </summary>
    static T Describe<T>(Call call, OwnedCharacter owned)
        where T : UnitLvStrengthenEntity, new()
    {
        UnitEntity unit = call.Describe(owned);
        var page = new T
        {
            lv = unit.lv,
            lv_limit_count = unit.lv_limit_count,
            max_lv = unit.max_lv,
            total_exp = unit.total_exp,
            current_exp = unit.current_exp,
            max_exp = unit.max_exp,
            hp = (int)unit.status_data.base_data.hp,
            hp_love_bonus = (int)unit.status_data.add_love_lv.hp,
            attack = unit.status_data.base_data.attack,
            attack_love_bonus = unit.status_data.add_love_lv.attack,
            power = unit.power,
            lv_list = Levels(owned, unit.equip_data),
            mtrl_list = Nourishment.Describe<MaterialEntity>(call, Nourishment.Values.Exp),
        };
        (page.is_release_contents, page.contents_unlock_condition_text) = call.QuestLock(QuestKind.Patrol);
        return page;
    }

    /// <summary>The levels that she can still reach.</summary>
    static LvGrowthEntity[] Levels(OwnedCharacter owned, EquipListEntity[] worn)
    {
        // At level 10 with a limit of 40 there are 30 rows, for levels 11 to 40. At the limit the
        // list is empty.
        var rows = new LvGrowthEntity[owned.MaxLevel - owned.Level];
        StatusEntity before = owned.StatsWith(worn).Total();
        for (int i = 0; i < rows.Length; i++)
        {
            int level = owned.Level + 1 + i;
            // The with expression makes a copy that differs only in its level, so the player's
            // character isn't touched. The equipment is the same for every row, which leaves the
            // level as the only cause of a difference.
            StatusEntity after = (owned with { Level = level }).StatsWith(worn).Total();
            rows[i] = new()
            {
                lv = level,
                start_total_exp = Curve.Start(level),
                next_lv_exp = Curve.Width(level),
            };
            (rows[i].diff_hp, rows[i].diff_attack) = GrowthSteps.Gain(before, after);
            // Each row shows the gain over the level just below it, not over her current level.
            before = after;
        }
        return rows;
    }
}
