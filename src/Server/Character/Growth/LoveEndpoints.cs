/*
 * Shows and performs the giving of gifts. Give turns the gifts into love through Nourishment, lets
 * CharacterTraining raise the love level, and then copies the page from Describe into its answer.
 * The gifts are looked up for each character, so their worth can depend on who gets them. Describe
 * lists every love level of Growth.Love, not only those still ahead, with the bonuses, voices and
 * episodes that belong to it.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Raises a character's love level with gifts.</summary>
sealed class LoveEndpoints : IEndpoints
{
    static CharacterGrowth Growth => CharacterGrowth.Values;

    public void Add(EndpointTable table)
    {
        table.On<LoveLvUpDataRequestEntity, LoveLvUpDataResultEntity>(ApiName.LoveLevelData, (call, request) =>
            Describe(call, call.Owned(request.unit_id))
        );
        table.On<LoveLvUpExecRequestEntity, LoveLvUpExecResultEntity>(ApiName.LoveLevelExec, Give);
    }

    static LoveLvUpExecResultEntity Give(Call call, LoveLvUpExecRequestEntity request)
    {
        OwnedCharacter owned = call.Owned(request.unit_id);
        // Comes before the gifts are used, since GiveLove would drop all of the love at the
        // highest level.
        if (owned.LoveLevel == Growth.MaxLoveLevel)
            throw Refusal.Notice("親愛LVが最大に達しています。");
        call.GiveLove(owned, Nourishment.Use(call, Nourishment.Values.GiftsFor(owned.Id), request.mtrl_list));
        // Records the number of gifts given, not the number of kinds: 3 of one gift and 2 of
        // another count as 5.
        call.Did(DeedKind.GiftGiven, owned.Id, request.mtrl_list.Sum(gift => gift.use_count));

        LoveLvUpDataResultEntity page = Describe(call, owned);
        // Only the bonus from her love level, read after the gifts have raised it.
        StatusEntity bonus = call.StatsOf(owned).Status.add_love_lv;
        var done = new LoveLvUpExecResultEntity { love_lv_list = page.love_lv_list, mtrl_list = page.mtrl_list };
        // The same object that the answer holds, so filling it in fills in the answer. Each
        // assignment below sets a value both in the answer and in its unit data.
        LoveLvRewriteEntity unit = done.rewrite_unit_data;
        unit.love_lv = done.love_lv = page.love_lv;
        unit.max_love_lv = done.max_love_lv = page.max_love_lv;
        unit.total_love_exp = done.total_love_exp = page.total_love_exp;
        unit.current_love_exp = done.current_love_exp = page.current_love_exp;
        unit.max_love_exp = done.max_love_exp = page.max_love_exp;
        unit.status_data = new()
        {
            hp = (int)bonus.hp,
            attack = bonus.attack,
            critical = bonus.critical,
        };
        return done;
    }

    static LoveLvUpDataResultEntity Describe(Call call, OwnedCharacter owned)
    {
        // The two sets differ by what her equipment adds: a bare HP of 1000 and an own HP of 1200
        // give an ability bonus of 200.
        UnitEntity unit = call.Describe(owned);
        (UnitBaseStatusEntity bare, StatusEntity own) = (unit.base_status_data.base_data, unit.status_data.base_data);
        return new LoveLvUpDataResultEntity
        {
            love_lv = unit.love_lv,
            max_love_lv = unit.max_love_lv,
            total_love_exp = unit.total_love_exp,
            current_love_exp = unit.current_love_exp,
            max_love_exp = unit.max_love_exp,
            base_hp = bare.hp,
            base_attack = bare.attack,
            // The love bonus doesn't include the enchants of her equipment.
            ability_hp_bonus = (int)own.hp - bare.hp,
            ability_attack_bonus = own.attack - bare.attack,
            love_lv_list = [.. Growth.Love.Select((step, level) => Row(owned.Id, step, level))],
            mtrl_list = Nourishment.Describe<LoveLvMtrlListEntity>(call, Nourishment.Values.GiftsFor(owned.Id)),
        };
    }

    /// <summary>
    /// The level is the index in Growth.Love. The total at which level 3 starts is the sum of the
    /// widths of levels 0, 1 and 2, and level 0 starts at 0. Lines that need no love are left out
    /// of the voices of level 0, since they aren't unlocked by love.
    /// </summary>
    static LoveLvListEntity Row(int character, CharacterGrowth.LoveLevel step, int level) =>
        new()
        {
            love_lv = level,
            start_total_love_exp = Growth.Love.Take(level).Sum(lower => lower.Exp),
            next_lv_love_exp = step.Exp,
            status =
            {
                hp_bonus_rate = (int)step.Hp,
                attack_bonus_rate = (int)step.Attack,
                critical_bonus_rate = (int)step.Critical,
            },
            unlock_voice_list =
            [
                .. from line in HomeTable.Values.Greetings.Concat(HomeTable.Values.Touches)
                where level > 0 && line.Love == level
                select new LoveLvUnlockVoiceListEntity
                {
                    voice_id = $"vo_c{character}_{line.Line:0000}",
                    voice_name = $"ボイス「{line.Name}」",
                },
            ],
            unlock_adv_list =
            [
                .. from episode in EpisodeTable.OfCharacter(character)
                where episode.Love == level
                select new LoveLvUnlockAdvListEntity { adv_id = episode.Id, adv_name = $"エピソード「{episode.Title}」" },
            ],
        };
}
