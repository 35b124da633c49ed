namespace VEM.Server;

/// <summary>The rules that a battle, a skip and the all-skip of a patrol or a practice share.</summary>
public static class Searching
{
    public static SearchBook Searches(this Call call) => call.Player.Get<SearchBook>();

    public static int CountsLeft(this Call call, SearchKind kind) => call.Searches().Left(kind, call.Today);

    /// <summary>What the player has to do first; null for a kind that is open.</summary>
    public static string? SearchLock(this Call call, SearchKind kind) =>
        call.LockOf(kind.Family) ?? (call.Player.Get<ProfileBook>().Rank < kind.Rank ? $"ランク{kind.Rank}で解放されます。" : null);

    /// <inheritdoc cref="SearchLock(Call, SearchKind)"/>
    public static string? SearchLock(this Call call, SearchStage stage) =>
        call.SearchLock(stage.Kind)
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
        return call.SearchLock(found) is { } text ? throw Refusal.Notice(text) : found;
    }

    /// <exception cref="Refusal">Not enough daily runs are left.</exception>
    public static void DemandCounts(this Call call, SearchKind kind, int runs)
    {
        if (call.CountsLeft(kind) < runs)
            throw Refusal.Notice("本日の残り回数が足りません。");
    }

    /// <summary>
    /// Takes the counts for some runs, and says what they clear. Reward-ups that do not last for all are spread over them.
    /// </summary>
    public static Clearing CountRuns(this Call call, SearchStage stage, int rank, int runs = 1)
    {
        int counted = call.Searches().Use(stage.Kind, call.Today, runs);
        int rewardUp = stage.Kind.Limit == DailyLimit.RewardUps ? SearchRules.Values.RewardUp * counted / runs : 0;
        Boosts boosts = new([.. call.BoostsFor(stage.Kind.Family).Added, (Boost.Drops, rewardUp)]);
        return new Clearing(stage.Stage, call.Searches().Stages, rank, boosts) { Runs = runs, Ground = stage.Ground };
    }
}
