/*
 * Builds the records of characters. AsEntity does the work that needs no call: it introduces the
 * character, then adds her stats, levels and skills, which is why Previews can use it for
 * characters that nobody owns. Describe starts from that record with the equipment worn, and adds
 * what depends on the player, above all the flags of PayableSteps. CharacterGrowth supplies the
 * limits and prices for both paths.
 */
using VEM.Network.Domain;
using VEM.Rules.Stats;

namespace VEM.Server;

/// <summary>Creates the records of characters for all answers.</summary>
public static class UnitEntities
{
    static CharacterGrowth Growth => CharacterGrowth.Values;

    /// <summary>One of the player's characters, with her equipment and the growth steps that the player can currently pay for.</summary>
    public static UnitEntity Describe(this Call call, OwnedCharacter owned)
    {
        UnitEntity unit = owned.AsEntity(call.WornBy(owned));
        // The same object goes into the record and is read again below for the batch flags, so the
        // two can't disagree.
        StrengthenFlagEntity steps = unit.strengthen_flag_list = PayableSteps(call, owned);
        // Set here and not in AsEntity, so previews go without the link.
        unit.exclusive_exchange_shop_data = ShopEntities.LinkToOwnEquipment(owned.Id);
        unit.tab_batch_data = new TabCharaDetailBatchDataEntity
        {
            ex_skill_stren_batch = steps.ex_skill_stren_flag,
            lv_limit_batch = steps.lv_limit_flag,
            limit_break_batch = steps.limit_break_flag | steps.core_lv_flag,
        };
        return unit;
    }

    /// <summary>Describes any character, including previews and borrowed ones.</summary>
    public static UnitEntity AsEntity(this OwnedCharacter owned, params EquipListEntity[] worn)
    {
        // One calculation with the worn equipment feeds the power, the team's HP and the status,
        // which keeps the three consistent.
        CharacterStats stats = owned.StatsWith(worn);
        UnitEntity unit = Introduce(owned.Who);
        unit.u_unit_id = owned.Serial;
        unit.notice_flg = owned.IsNew.AsFlag();
        unit.power = stats.Power();
        unit.team_hp = (int)stats.Total().hp;
        unit.status_data = stats.Status;
        // Comes from BareStatus, which isn't given the worn items, whereas status_data above is
        // calculated with them.
        unit.base_status_data.base_data = AsBase(owned.BareStatus());
        unit.equip_data = worn;
        AddLevels(unit, owned);
        CharacterSkills.Of(owned.Id).Describe(unit, owned);
        return unit;
    }

    /// <summary>
    /// Two records for each character, as obtained and at maximum growth. The player may not own them. Throws a refusal for an unknown one.
    /// </summary>
    public static UnitEntity[] Previews(params IEnumerable<int> ids) =>
        [
            .. ids.SelectMany(id =>
                CharacterTable.Find(id) is null
                    ? throw new Refusal("キャラクターが見つかりません。")
                    : new[] { OwnedCharacter.Fresh(id).AsEntity(), OwnedCharacter.FullyGrown(id).AsEntity() }
            ),
        ];

    /// <summary>
    /// Fills in only what is the same for everyone who has this character; levels and stats are
    /// added by AsEntity. The single camp is the first of the list, so a character without any camp
    /// would throw here.
    /// </summary>
    static UnitEntity Introduce(Character who) =>
        new()
        {
            unit_id = who.Id,
            character_id = who.CharacterId,
            unit_illust_id = who.Id,
            character_name = who.Name,
            character_name_kana = who.Reading,
            unit_name = who.Nickname,
            full_name = who.Name,
            attr_type = (int)who.Attribute,
            role = (int)who.Role,
            camp = (int)who.Camps[0],
            camp_list = [.. who.Camps.Select(camp => (int)camp)],
            affiliation = (int)who.Affiliation,
            sp_equip_types = [(int)who.Attack],
            resist_data = who.Resist.AsEntity(),
            birthday = who.Profile.Birthday,
            constellation = who.Profile.Sign,
            guardian_star = who.Profile.Star,
            school_year = who.Profile.Year,
            committee = who.Profile.Committee,
            club = who.Profile.Club,
            hobby = who.Profile.Hobby,
            cv = who.Profile.Voice,
            profile = who.Profile.Text,
        };

    /// <summary>
    /// Pairs each level with its limit. Experience is stored as progress within the present level,
    /// so the totals have to be worked out from the growth tables.
    /// </summary>
    static void AddLevels(UnitEntity unit, OwnedCharacter owned)
    {
        (unit.rarity, unit.max_rarity) = (owned.Stars, Growth.MaxStars);
        unit.unit_view_type = owned.Form;
        (unit.core_lv, unit.max_core_lv) = (owned.CoreLevel, Growth.MaxCoreLevel);
        unit.lv = owned.Level;
        unit.max_lv = owned.MaxLevel;
        unit.lv_limit_count = owned.Releases;
        (unit.current_exp, unit.max_exp) = (owned.Exp, Growth.Exp.Width(owned.Level));
        // Start of the present level plus the progress in it: if a level starts at 500 and 20 are
        // gathered, the total is 520.
        unit.total_exp = Growth.Exp.Start(owned.Level) + owned.Exp;
        (unit.love_lv, unit.max_love_lv) = (owned.LoveLevel, Growth.MaxLoveLevel);
        (unit.current_love_exp, unit.max_love_exp) = (owned.LoveExp, Growth.Love[owned.LoveLevel].Exp);
        // Adds the entries below the index of the present level, then the progress. At love level
        // 3 these are entries 0, 1 and 2, while entry 3 is the one being filled. The table
        // therefore needs an entry at the present level, also at the highest one.
        unit.total_love_exp = Growth.Love.Take(owned.LoveLevel).Sum(level => level.Exp) + owned.LoveExp;
    }

    /// <summary>
    /// Copies the fields one by one, because the base values have a record type of their own.
    /// </summary>
    static UnitBaseStatusEntity AsBase(StatusEntity status) =>
        new()
        {
            hp = (int)status.hp,
            attack = status.attack,
            critical = status.critical,
            init_ex_gauge = status.init_ex_gauge,
            max_ex_gauge = status.max_ex_gauge,
            ex_gauge_rate = status.ex_gauge_rate,
            min_wt = status.min_wt,
            max_wt = status.max_wt,
        };

    /// <summary>
    /// Works out which growth steps are open and payable now, without paying. Stars and core levels
    /// share the price from BreakCost: below the maximum of stars it counts for the next star, at
    /// the maximum for the core level, so at most one of these two flags is set. A new level limit
    /// is offered only at the present one.
    /// </summary>
    static StrengthenFlagEntity PayableSteps(Call call, OwnedCharacter owned)
    {
        bool canBreak = Growth.BreakCost(owned) is { } pieces && call.CanPay(pieces);
        // One payable skill is enough. The second counts only if she has it, so its price isn't
        // looked up otherwise.
        bool canTrain =
            CanPay(Growth.SkillCost(owned.FirstSkillLevel)) || (owned.HasSecondSkill && CanPay(Growth.SkillCost(owned.SecondSkillLevel)));
        return new StrengthenFlagEntity
        {
            ex_skill_stren_flag = canTrain.AsFlag(),
            lv_limit_flag = (owned.Level == owned.MaxLevel && CanPay(Growth.ReleaseCost(owned.Who, owned.Releases))).AsFlag(),
            limit_break_flag = (canBreak && owned.Stars < Growth.MaxStars).AsFlag(),
            core_lv_flag = (canBreak && owned.Stars == Growth.MaxStars).AsFlag(),
        };

        // A null price means that there is no such step, which has to give false and not count as
        // free.
        bool CanPay(Reward[]? cost) => cost is not null && call.CanPay(cost);
    }
}
