using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The rates of one draw. Both the rates shown to players and the draws themselves use them.</summary>
sealed class GachaOdds(int[] rates, int[] pickUps)
{
    public const int TopRarity = 3;
    public const int FullDraw = 10;

    /// <summary>A pick-up character is this many times as likely as another one of the same rarity.</summary>
    const int PickUpWeight = 4;

    static readonly int[] rarities = [TopRarity, 2, 1];

    public int Draw(Chance chance) => chance.Pick(Pool(chance.Pick(rarities, RateOf)), WeightOf).Id;

    /// <param name="count">The number of the last draw to which these rates apply.</param>
    public GachaStepByDetails AsBand(int count) => new() { count = count, count_by_details = [.. rarities.Select(Block)] };

    GachaCountByDetails Block(int rarity)
    {
        Character[] pool = Pool(rarity);
        double percent = 100.0 * RateOf(rarity) / Chance.Certain;
        int weights = pool.Sum(WeightOf);
        return new GachaCountByDetails
        {
            rarity = rarity,
            rarity_rate = (float)percent,
            unit_list = [.. pool.OrderByDescending(WeightOf).Select(who => Row(who, percent * WeightOf(who) / weights))],
        };
    }

    GachaRateUnitList Row(Character who, double percent) =>
        new()
        {
            character_id = who.CharacterId,
            unit_id = who.Id,
            character_name = who.Name,
            unit_name = who.Nickname,
            rarity = who.Rarity,
            unit_illust_id = who.Id,
            pick_up_flg = pickUps.Contains(who.Id).AsFlag(),
            rate = (float)Math.Round(percent, 3),
        };

    int RateOf(int rarity) => rates[TopRarity - rarity];

    int WeightOf(Character who) => pickUps.Contains(who.Id) ? PickUpWeight : 1;

    static Character[] Pool(int rarity) => [.. CharacterTable.All.Where(who => who.Rarity == rarity)];
}
