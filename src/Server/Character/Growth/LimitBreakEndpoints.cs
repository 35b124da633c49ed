/*
 * Shows and performs the raising of stars and, once those are at the maximum, of core levels, all
 * paid for with the character's own pieces. Break changes the OwnedCharacter step by step and then
 * describes it anew with the same Describe that answers the plain request. Describe previews the
 * steps by comparing copies of the character, through Step, and adds the second EX skill and
 * ability through Skill and Ability. Each preview uses the equipment that she wears now.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Raises a character's stars with her pieces, and after the last star her core level.</summary>
sealed class LimitBreakEndpoints : IEndpoints
{
    /// <summary>The slot of the EX skill and the ability that the last star unlocks.</summary>
    const int Second = 1;

    static CharacterGrowth Growth => CharacterGrowth.Values;

    public void Add(EndpointTable table)
    {
        table.On<RarityUpDataRequestEntity, RarityUpDataResultEntity>(ApiName.RarityUp, (call, request) =>
            Describe<RarityUpDataResultEntity>(call, call.Owned(request.unit_id))
        );
        table.On<RarityUpExecRequestEntity, RarityUpExecResultEntity>(ApiName.RarityUpExec, Break);
    }

    static RarityUpExecResultEntity Break(Call call, RarityUpExecRequestEntity request)
    {
        OwnedCharacter owned = call.Owned(request.unit_id);
        // Decided once for the whole request, before the loop changes her stars. It picks the
        // limit, the value to raise and the deed to record.
        bool isCore = owned.Stars == Growth.MaxStars;
        // One request can't go from stars on to core levels. With 3 of 5 stars, a count of 3 is
        // refused, although a core level could follow the last star.
        GrowthSteps.RequireCount(request.exec_count, isCore ? Growth.MaxCoreLevel - owned.CoreLevel : Growth.MaxStars - owned.Stars);
        for (int step = 0; step < request.exec_count; step++)
        {
            // The price depends on her current stars and core level, so it is asked for again in
            // each step, and before the value goes up.
            call.Pay(Growth.BreakCost(owned)!);
            if (isCore)
                owned.CoreLevel++;
            else
                owned.Stars++;
        }
        call.Did(isCore ? DeedKind.CoreLevelGained : DeedKind.StarGained, owned.Id, request.exec_count);

        UnitEntity unit = call.Describe(owned);
        // Comes after the loop, so the list of steps starts from her new stars or core level.
        var result = Describe<RarityUpExecResultEntity>(call, owned);
        result.rewrite_unit_data = new()
        {
            rarity = unit.rarity,
            max_rarity = unit.max_rarity,
            power = unit.power,
            team_hp = unit.team_hp,
        };
        return result;
    }

    static T Describe<T>(Call call, OwnedCharacter owned)
        where T : RarityUpDataResultEntity, new()
    {
        EquipListEntity[] worn = call.WornBy(owned);
        // Her own values and the love bonus are sent apart here, while the gains in the rows of
        // rarity_list are computed from the totals.
        UnitStatusEntity status = owned.StatsWith(worn).Status;
        (StatusEntity own, StatusEntity love) = (status.base_data, status.add_love_lv);
        Entrance entrance = owned.Who.Entrance;
        // In rarity_list, 3 of 5 stars give the steps 3 to 4 and 4 to 5. Growth.Stars is indexed
        // by the star that is reached, so the first of them reads entry 4. Growth.Cores is indexed
        // by the core level that she has: at core level 2 the next step reads entry 2. When no
        // entry is left, there is no row for a core level.
        return new T
        {
            rarity = owned.Stars,
            max_rarity = Growth.MaxStars,
            core_lv = owned.CoreLevel,
            max_core_lv = Growth.MaxCoreLevel,
            unique_skill_lv = owned.CoreLevel,
            max_unique_skill_lv = Growth.MaxCoreLevel,
            hp = (int)own.hp,
            hp_love_bonus = (int)love.hp,
            attack = own.attack,
            attack_love_bonus = love.attack,
            critical = own.critical,
            critical_love_bonus = love.critical,
            init_ex_gauge = own.init_ex_gauge,
            max_ex_gauge = own.max_ex_gauge,
            min_wt = own.min_wt,
            max_wt = own.max_wt,
            ex_gauge_rate = own.ex_gauge_rate,
            shop_id = CharacterShops.PieceShopId,
            dialogue = entrance.Line,
            cut_in_pattern = entrance.Pattern,
            unique_skill_data_list = [Ability(owned)],
            skill_data = [Skill(owned)],
            rarity_list =
            [
                .. Enumerable
                    .Range(owned.Stars, Growth.MaxStars - owned.Stars)
                    .Select(stars => owned with { Stars = stars })
                    .Select(before =>
                        Step(before, before with { Stars = before.Stars + 1 }, worn, Pieces(before, Growth.Stars[before.Stars + 1]))
                    ),
                // After the last star, these are the values of the next core level.
                .. Growth
                    .Cores.Skip(owned.CoreLevel)
                    .Take(owned.HasSecondSkill ? 1 : 0)
                    .Select(cost => Step(owned, owned with { CoreLevel = owned.CoreLevel + 1 }, worn, Pieces(owned, cost))),
            ],
            mtrl_list = call.MaterialsOf<RarityUpMtrlEntity>([Reward.Item(owned.Who.Piece)]),
        };
    }

    /// <summary>
    /// The gauge and wait values are those after the step, but HP and attack are differences
    /// between the two copies. For a core level, both copies have the same stars, so the rarity in
    /// the row stays as it is.
    /// </summary>
    static RarityListEntity Step(OwnedCharacter before, OwnedCharacter after, EquipListEntity[] worn, RarityUpCostItemEntity[] cost)
    {
        StatusEntity own = after.StatsWith(worn).Status.base_data;
        var row = new RarityListEntity
        {
            rarity = after.Stars,
            init_ex_gauge = own.init_ex_gauge,
            max_ex_gauge = own.max_ex_gauge,
            min_wt = own.min_wt,
            max_wt = own.max_wt,
            ex_gauge_rate = own.ex_gauge_rate,
            cost_item_list = cost,
        };
        (row.diff_hp, row.diff_attack) = GrowthSteps.Gain(before.StatsWith(worn).Total(), after.StatsWith(worn).Total());
        return row;
    }

    /// <summary>
    /// Asked for as not open whatever her stars are, because the answer carries the condition for
    /// unlocking it.
    /// </summary>
    static RaritySkillEntity Skill(OwnedCharacter owned)
    {
        SkillEntity skill = CharacterSkills.Of(owned.Id).ExSkill(Second, owned.SecondSkillLevel, isOpen: false);
        return new RaritySkillEntity
        {
            skill_data_type = skill.skill_data_type,
            skill_id = skill.skill_id,
            skill_name = skill.skill_name,
            icon_id = skill.icon_id,
            unlock_rarity = Growth.MaxStars,
            lock_text = skill.unlock_condition,
        };
    }

    static UniqueSkillDataEntity Ability(OwnedCharacter owned)
    {
        CharacterSkills skills = CharacterSkills.Of(owned.Id);
        // Gives the id, the name and the unlock condition. The texts for the single core levels
        // come from TextAt.
        UnitUniqueSkillData locked = skills.UniqueSkill(Second, coreLevel: 0, isOpen: false);
        return new UniqueSkillDataEntity
        {
            skill_id = locked.skill_id,
            unlock_rarity = Growth.MaxStars,
            lock_text = locked.unlock_condition,
            skill_lv_list = [.. Growth.Cores.Select(Row)],
        };

        string TextAt(int coreLevel) => skills.UniqueSkill(Second, coreLevel).detail;

        // The index counts the core levels before the step, so the first row is level 1 and costs
        // the pieces of Cores[0]. With the second skill unlocked its text is that of core level 1,
        // otherwise that of core level 0, and the later rows are shifted in the same way.
        UniqueSkillLvEntity Row(CharacterGrowth.Step step, int done) =>
            new()
            {
                lv = done + 1,
                skill_name = locked.skill_name,
                // Before the last star, the page uses the first row for what that star unlocks: the ability without a core level.
                detail = TextAt(owned.HasSecondSkill ? done + 1 : done),
                cost_item_list = Pieces(owned, step),
            };
    }

    /// <summary>
    /// A step costs one kind of item, the character's own piece. Only the count comes from the
    /// step, so stars and core levels can share this.
    /// </summary>
    static RarityUpCostItemEntity[] Pieces(OwnedCharacter owned, CharacterGrowth.Step step) =>
        [new() { item_id = owned.Who.Piece, cost_count = step.Pieces }];
}
