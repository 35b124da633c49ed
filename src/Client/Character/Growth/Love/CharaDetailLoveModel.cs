using VEM.Rules.Stats;

namespace VEM.Character;

/// <summary>The player's choice among the character's three gifts, the weakest first.</summary>
public sealed class CharaDetailLoveModel(LoveLvUpDataResultEntity data, UnitModel unit) : ExpTabModel(ChoiceOf(data), unit)
{
    readonly StatusModel present = unit.LoveStatus;

    public override StatusModel TempStatus
    {
        get
        {
            var bonus = LoveBonus.Of(data.love_lv_list.Take(Choice.After.Level + 1));
            return Status.Add(
                new StatusModel
                {
                    Hp = Bonus.OfLove(bonus.Hp, data.base_hp) - present.Hp,
                    Attack = Bonus.OfLove(bonus.Attack, data.base_attack) - present.Attack,
                    Critical = bonus.Critical - present.Critical,
                }
            );
        }
    }

    /// <summary>The total bonuses of the love levels that the character would gain from the chosen gifts.</summary>
    public LoveBonus Gain => LoveBonus.Of(data.love_lv_list.Skip(data.love_lv + 1).Take(Choice.Reached.Length));

    /// <summary>
    /// Chooses gifts that lead to the highest possible level. Uses the strongest first, but no more than needed, and fills the rest with
    /// the weakest. If there are too few weak ones, adds one stronger gift.
    /// </summary>
    public override void SetUseCountsAuto()
    {
        MaterialModel[] gifts = [.. Choice.Materials.Reverse()];
        int[] counts = new int[gifts.Length];
        int rest = Math.Max(0, Choice.CapTotalExp - Choice.Now.TotalExp);
        foreach ((int index, MaterialModel gift) in gifts.Index())
        {
            int shortOfIt = rest > 0 ? (rest - 1) / gift.EffValue : 0;
            counts[index] = Math.Min(gift.GetHaveCount(), gift == gifts[^1] ? shortOfIt + 1 : shortOfIt);
            rest -= counts[index] * gift.EffValue;
        }
        int spare = Enumerable.Range(0, gifts.Length).LastOrDefault(index => counts[index] < gifts[index].GetHaveCount(), -1);
        if (rest > 0 && spare >= 0)
            counts[spare]++;

        Choice.ResetUseCount();
        foreach ((MaterialModel gift, int count) in gifts.Zip(counts))
            gift.SetUseCount(Math.Min(count, Choice.CanUseCount(gift)));
    }

    static ExpPreview ChoiceOf(LoveLvUpDataResultEntity data) =>
        new(
            new ExpStanding(data.love_lv, data.max_love_lv, data.total_love_exp, data.current_love_exp, data.max_love_exp),
            [
                .. data
                    .love_lv_list.Skip(data.love_lv + 1)
                    .Select(row => new ExpLevel(row.love_lv, row.start_total_love_exp, row.next_lv_love_exp)),
            ],
            [.. data.mtrl_list.Select(gift => MaterialModel.Of(gift))]
        );
}
