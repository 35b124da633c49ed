namespace VEM.Gacha;

/// <summary>The result of a gacha draw, and the options to draw again.</summary>
public sealed class GachaResultDataModel
{
    public GachaResultDataModel(GachaExecutionResultEntity draw)
    {
        EmissionModels = [.. draw.emission_list.Select(GachaEmissionModel.Of)];
        GachaMovieData = GachaMovieData.Of(draw.gacha_movie_data);
        ExtraModels = [.. draw.extra_list.Select(GachaItems.Extra)];
        StampCardDataModel = draw.gacha_stamp_card.stamp_list.Length > 0 ? GachaStampCardDataModel.Of(draw.gacha_stamp_card) : null;
        var purse = new GachaPurse(draw.cost_item_list);
        GachaRepeatModels = [.. draw.repeat_data.Select(gacha => new GachaModel(gacha, purse, StampCardDataModel))];
        ExecutionGachaPointData points = draw.gacha_point_data;
        GachaPoint = new(points.before_gacha_point, points.after_gacha_point, GachaItems.IconPath(points.gacha_point_illust_id));
    }

    public GachaEmissionModel[] EmissionModels { get; }
    public GachaMovieData GachaMovieData { get; }
    public RewardDetail[] ExtraModels { get; }

    /// <summary>
    /// The gachas from which the player can draw again; empty if there are none. The result screen offers the first option of the first
    /// gacha.
    /// </summary>
    public GachaModel[] GachaRepeatModels { get; }
    public GachaResultGachaPointModel GachaPoint { get; }

    /// <summary>The stamp card with the new stamp; null if the draw gave none.</summary>
    public GachaStampCardDataModel? StampCardDataModel { get; }

    /// <summary>Whether the player has seen the cards, the stamp and the bonus of this draw.</summary>
    public bool IsRevealed { get; set; }
}

/// <summary>The player's points before and after a gacha draw. Both are -1 for a gacha without points.</summary>
public sealed record GachaResultGachaPointModel(int BeforePoint, int AfterPoint, string? IconPath);
