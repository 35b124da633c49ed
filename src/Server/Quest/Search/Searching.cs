namespace VEM.Server;

/// <summary>Rules for patrols and practices that battles, skips and the all-skip share.</summary>
public static class Searching
{
    public static SearchBook Searches(this Call call) => call.Player.Get<SearchBook>();

    /// <summary>
    /// Lets a sister with a released ability increase the drops of the all-skip, if there is room for her. Players seldom find the list in
    /// which they could add her themselves.
    /// </summary>
    public static void HelpSkips(this Call call, OwnedSister sister)
    {
        SearchBook book = call.Searches();
        if (sister.HasExtra && book.Sisters.Length < SearchRules.Values.MostSisters)
            book.Sisters = [.. book.Sisters, sister.Id];
    }

    public static int CountsLeft(this Call call, SearchKind kind) => call.Searches().Left(kind, call.Today);

    /// <summary>The condition that the player still has to meet; null for an open kind.</summary>
    public static string? LockOf(this Call call, SearchKind kind) =>
        call.LockOf(kind.Family) ?? (call.Player.Get<ProfileBook>().Rank < kind.Rank ? $"ランク{kind.Rank}で解放されます。" : null);

    /// <inheritdoc cref="LockOf(Call, SearchKind)"/>
    public static string? LockOf(this Call call, SearchStage stage) =>
        call.LockOf(stage.Kind)
        ?? (
            SearchTable.Find(stage.Id - 1) is { } before && !call.Searches().Stages.IsCleared(before.Id)
                ? $"{before.Stage.Name}をクリアすると解放されます。"
                : null
        );

    /// <param name="stage">May come straight from a request.</param>
    /// <exception cref="Refusal">There is no such stage, or it is locked.</exception>
    public static SearchStage EnterSearch(this Call call, long stage)
    {
        SearchStage found = (stage is > 0 and <= int.MaxValue ? SearchTable.Find((int)stage) : null)
            ?? throw Refusal.Notice("そのステージは見つかりません。");
        return call.LockOf(found) is { } text ? throw Refusal.Notice(text) : found;
    }

    /// <exception cref="Refusal">Not enough daily runs are left.</exception>
    public static void DemandCounts(this Call call, SearchKind kind, int runs)
    {
        if (call.CountsLeft(kind) < runs)
            throw Refusal.Notice("本日の残り回数が足りません。");
    }

    /// <summary>
    /// Uses the daily counts for some runs, and describes what is cleared. If there are fewer reward-ups than runs, they are averaged over
    /// all runs.
    /// </summary>
    /// <param name="day">The day for which they count; null for today.</param>
    public static StageWin CountRuns(this Call call, SearchStage stage, int rank, int runs = 1, DateOnly? day = null)
    {
        int counted = call.Searches().Use(stage.Kind, day ?? call.Today, runs);
        int rewardUp = stage.Kind.Limit == DailyLimit.RewardUps ? SearchRules.Values.RewardUp * counted / runs : 0;
        Boosts boosts = new([.. call.BoostsFor(stage.Kind.Family).Added, (Boost.Drops, rewardUp)]);
        return new StageWin(stage.Stage, call.Searches().Stages, rank, boosts) { Runs = runs, Ground = stage.Ground };
    }
}
