namespace VEM.Server;

/// <summary>A gacha with one player's current progress.</summary>
/// <param name="run">Null for a permanent gacha.</param>
sealed class OpenGacha(Call call, Gacha gacha, Run? run, GachaProgress progress)
{
    public Gacha Gacha => gacha;
    public GachaProgress Progress => progress;

    /// <summary>From 0. After its last step, a step-up gacha stays on that step.</summary>
    public int StepIndex => Math.Min(progress.Used.Values.Sum(), gacha.Steps.Length - 1);
    public GachaStep Step => gacha.Steps[StepIndex];
    public int[] PickUps => gacha.Choice > 0 ? progress.Chosen : gacha.PickUps;
    public StampCard? Card => gacha.StampCard is { } id ? StampCard.Find(id) : null;
    public bool HasFreeDraw => Step.Trades.Any(trade => trade.IsFree && !IsUsedUp(trade));

    /// <summary>-1 for a gacha without points.</summary>
    public int Points => gacha.Points is { } points ? call.Held(points.Item) : -1;

    public int Used(GachaTrade trade) => progress.Used.GetValueOrDefault(trade.Id);

    public int UsedToday(GachaTrade trade) => progress.UsedDaily.GetValueOrDefault(trade.Id)?.On(call.Today) ?? 0;

    public bool IsUsedUp(GachaTrade trade) =>
        Reaches(UsedToday(trade), trade.DailyLimit) || Reaches(Used(trade), trade.Limit) || Reaches(Used(trade), trade.Stock);

    static bool Reaches(int count, int limit) => limit != GachaTrade.Unlimited && count >= limit;

    public void Use(GachaTrade trade)
    {
        progress.Used[trade.Id] = Used(trade) + 1;
        progress.UsedDaily.TryAdd(trade.Id, new DailyCount());
        progress.UsedDaily[trade.Id].Add(call.Today);
    }

    string ShownName => $"gacha {gacha.Id}";

    public void MarkShown() => call.MarkShown(ShownName, run);

    public void RequireShown() => call.RequireShown(ShownName, run);

    public void RequireChoice()
    {
        if (progress.Chosen.Length >= gacha.Choice)
            return;
        // The player may still see the characters whom she has chosen in the last run.
        RequireShown();
        throw Refusal.Notice("セレクト設定が完了していません。");
    }

    /// <param name="number">The number of the draw within a trade, from 1.</param>
    public GachaOdds OddsOf(GachaStep step, int number) =>
        new(number == GachaOdds.FullDraw ? step.TenthRates ?? step.Rates : step.Rates, PickUps);

    /// <summary>Draws the characters for a trade of this step. Nothing is given to the player yet.</summary>
    public int[] Roll(GachaTrade trade) => [.. Enumerable.Range(1, trade.Count).Select(number => OddsOf(Step, number).Draw(call.Chance))];
}
