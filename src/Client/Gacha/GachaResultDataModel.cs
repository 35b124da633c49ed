namespace VEM.Gacha;

/// <summary>What a draw has brought, and how the player can go on.</summary>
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

    /// <summary>The first one's first trade draws again; there is none when that is used up.</summary>
    public GachaModel[] GachaRepeatModels { get; }
    public GachaResultGachaPointModel GachaPoint { get; }

    /// <summary>Null unless the draw has pushed a stamp.</summary>
    public GachaStampCardDataModel? StampCardDataModel { get; }

    /// <summary>The player has seen its cards, its stamp and its bonus.</summary>
    public bool IsRevealed { get; set; }
}

/// <summary>Both counts are -1 for a gacha without points.</summary>
public sealed record GachaResultGachaPointModel(int BeforePoint, int AfterPoint, string? IconPath);
