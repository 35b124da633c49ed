using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>One result of a draw.</summary>
/// <param name="Pieces">What the player gets instead when they own the character already; null for a new character.</param>
public sealed record Drawn(int Character, Reward? Pieces)
{
    /// <summary>The chance that the movie begins like that of a lower rarity, and the star changes its colour late.</summary>
    const int LateChange = Chance.Certain / 3;

    /// <summary>What the player would get for these characters. Nothing is given yet.</summary>
    internal static Drawn[] Foresee(Call call, int[] characters)
    {
        HashSet<int> owned = [.. call.Player.Get<CharacterBook>().Characters.Select(each => each.Id)];
        return [.. characters.Select(id => new Drawn(id, owned.Add(id) ? null : Holding.Of(RewardKind.Character).Instead(id)))];
    }

    internal static Drawn[] Give(Call call, IEnumerable<int> characters) =>
        [.. call.Grant(characters.Select(Reward.Character)).Rows.Select(row => new Drawn(row.Reward.Id, row.Instead))];

    /// <summary>The part of the response that is the same for every kind of draw.</summary>
    /// <param name="again">The trades with which the player can draw again.</param>
    internal static GachaExecutionResultEntity Tell(Call call, Drawn[] results, OpenGacha? gacha = null, params GachaTrade[] again) =>
        new()
        {
            emission_list = [.. results.Select(result => result.AsEntity())],
            repeat_data = gacha is null || again.Length == 0 ? [] : [call.Describe(gacha, again)],
            cost_item_list = call.CostItems<GachaRepeatCostItemEntity>(again),
            gacha_movie_data = Movie(call.Chance, results.Max(result => CharacterTable.Get(result.Character).Rarity)),
            footer_gacha_data = { gacha_badge = call.HasFreeDraw().AsFlag(), gacha_tooltip_file_name = call.Hint() },
        };

    /// <summary>The movie never promises a higher rarity than the best result has.</summary>
    static GachaMovieDataEntity Movie(Chance chance, int best)
    {
        int first = best > 1 && chance.Happens(LateChange) ? best - 1 : best;
        return new GachaMovieDataEntity
        {
            file_list = ["cut1.mp4", $"cut2_{first}.mp4", $"cut3_{best}.mp4"],
            cut_in_pattern = chance.Between(Math.Max(0, best - 2), best - 1),
        };
    }

    GachaEmissionEntity AsEntity()
    {
        Character who = CharacterTable.Get(Character);
        Entrance entrance = CharacterTable.Get(Character).Entrance;
        Item? piece = Pieces is null ? null : ItemTable.Get(Pieces.Id);
        return new GachaEmissionEntity
        {
            unit_id = who.Id,
            character_name = who.Name,
            unit_name = who.Nickname,
            attr_type = (int)who.Attribute,
            rarity = who.Rarity,
            unit_illust_id = $"{who.Id}",
            is_new = (piece is null).AsFlag(),
            item_id = piece?.Id ?? 0,
            item_count = Pieces?.Count ?? 0,
            item_rarity = piece?.Rarity ?? 0,
            item_illust_id = piece?.Illust ?? "",
            direct_dialogue = entrance.Line,
            direct_cut_in_pattern = entrance.Pattern,
        };
    }
}
