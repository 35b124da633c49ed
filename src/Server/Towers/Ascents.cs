using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A player's progress in all towers, and the conditions for entering them.</summary>
public static class Ascents
{
    /// <summary>The progress in an extra tower is reset with every run.</summary>
    public static Ascent AscentOf(this Call call, Tower tower) =>
        call.Player.Get<TowerBook>().Towers.Of(tower.Id, tower.Extra is { } extra ? call.RunOf(extra.Period) : null, call.Today);

    /// <summary>The reason why a tower can't be entered; null if it can.</summary>
    public static string? WhyClosed(this Call call, Tower tower) =>
        !call.IsRunning(tower.Extra?.Period) ? $"イベント期間が{RefusalText.Ended}。"
        : call.AscentOf(TowerTable.Normal).Cleared() < tower.OpensAt ? $"{TowerTable.Normal.Name} {tower.OpensAt}F\nクリアで解放"
        : null;

    /// <exception cref="Refusal">The tower is closed.</exception>
    public static Ascent Enter(this Call call, Tower tower) =>
        call.WhyClosed(tower) is { } reason ? throw Refusal.Notice(reason) : call.AscentOf(tower);

    /// <exception cref="Refusal">There is no such floor, or the player has not unlocked it yet.</exception>
    public static TowerFloor EnterFloor(this Call call, long stage) =>
        TowerTable.FindFloor(stage) is { } floor && call.Enter(floor.Tower).IsOpen(floor)
            ? floor
            : throw Refusal.Notice("そのフロアにはまだ挑戦できません。");

    public static int ChallengesLeft(this Call call, Tower tower) =>
        tower.HasRanks ? 0 : Tower.Challenges - call.AscentOf(tower).Challenges.On(call.Today);

    /// <summary>For prepared accounts: records the next floors as cleared with these scores, without rewards.</summary>
    public static void Ascend(this Call call, Tower tower, params int[] scores)
    {
        Ascent ascent = call.AscentOf(tower);
        foreach (var (floor, score) in TowerTable.FloorsOf(tower).Skip(ascent.Cleared()).Zip(scores))
            ascent.Stages.Note(floor.Stage.Id, floor.RankOf(score), score);
    }
}
