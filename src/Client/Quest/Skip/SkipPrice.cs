namespace VEM.Quest;

/// <summary>The price of skipping runs, and how many runs the player can pay for.</summary>
/// <param name="Limit">The largest number of runs in one skip.</param>
public sealed record SkipPrice(string Name, int Held, int PerRun, int Limit)
{
    public string Question { get; private init; } = $"{Name}を消費してクエストをスキップします ";
    public bool IsStamina { get; private init; }

    /// <summary>The path of the picture of the item that is spent; "" for none.</summary>
    public string ItemPath { get; private init; } = "";

    public int MostRuns => Held < 1 || PerRun < 1 ? 0 : Math.Min(Held / PerRun, Limit);

    /// <summary>
    /// Returns the price for a stage: stamina if it costs any, otherwise a ticket if the stage has one, otherwise the day's challenges.
    /// </summary>
    /// <param name="itemText">The name of the ticket; "" for "チケット".</param>
    public static SkipPrice Of(QuestStageDetailResultEntity stage, StageDetailSkipData skip, int challengesLeft, string itemText = "")
    {
        if (stage.cost_stamina > 0)
            return new("スタミナ", HeaderController.GetModel().Stamina.GetCountValue(), stage.cost_stamina, skip.SkipLimit)
            {
                IsStamina = true,
            };
        if (skip is { CostCount: >= 0, IllustId.Length: > 0 })
            return new(itemText.Length > 0 ? itemText : "チケット", skip.HaveCount, skip.CostCount, skip.SkipLimit)
            {
                ItemPath = PathOf(skip.IllustId),
            };
        return new("挑戦回数", challengesLeft, PerRun: 1, skip.SkipLimit);
    }

    /// <summary>Returns the price in a solo raid, where each run uses up one of the clears that are left today.</summary>
    public static SkipPrice OfDailyClears(int left, int most) =>
        new("残りクリア可能回数", left, PerRun: 1, most) { Question = "選択したステージをスキップします" };

    /// <summary>Returns the price in a camp, where each run costs one item.</summary>
    public static SkipPrice OfCampItem(int held, string illustId) =>
        new("残り挑戦可能回数", held, PerRun: 1, held) { Question = "本日クリア済みのためスキップしますか？", ItemPath = PathOf(illustId) };

    static string PathOf(string illustId) => ItemModel.GetPath(illustId, (int)ItemType.Item, (int)ItemThumbType.L);
}
