using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Something that the main quest unlocks. If it is a quest family, its name is that of the <see cref="QuestKind"/>.</summary>
/// <param name="Stage">The stage whose clear unlocks it.</param>
/// <param name="Title">The text with which the stage list announces it; null for no announcement.</param>
/// <param name="Link">Where the announcement's button leads; null for nowhere.</param>
/// <param name="Rank">The player rank that unlocks it, for one without a stage.</param>
public sealed record Unlock(
    string Name,
    [KeyOf(typeof(MainQuestTable))] int Stage = 0,
    string? Title = null,
    Link? Link = null,
    int Rank = 0
)
{
    public string LockText =>
        Stage == 0 ? $"ランク{Rank}で解放" : $"メインクエスト\n第{MainQuestTable.Find(Stage)!.Chapter.Number}任務クリアで解放";

    public ContentsUnlockListEntity AsEntity() =>
        new()
        {
            name = Title ?? "",
            move_type = (int)(Link?.Move ?? MoveType.None),
            move_value_1 = Link?.Id ?? 0,
            move_value_2 = Link?.Stage ?? 0,
            move_value_3 = Link?.Kind ?? 0,
        };

    internal bool IsOpen(Player player) =>
        Stage == 0 ? player.Get<ProfileBook>().Rank >= Rank : player.Get<MainQuestBook>().Stages.IsCleared(Stage);
}

/// <summary>
/// Which clear unlocks what, from <c>content/World/Quest/Unlocks</c>. Buttons, banners, campaigns and quest families all use it.
/// </summary>
public static class Unlocks
{
    public const string Hard = "hard";
    public const string Vote = "vote";
    public const string Trophies = "trophies";

    static readonly IReadOnlyDictionary<string, Unlock> rows = Tables.ReadRows("World/Quest/Unlocks", (Unlock row) => row.Name);

    public static IEnumerable<Unlock> All => rows.Values;

    public static Unlock? Find(string name) => rows.GetValueOrDefault(name);

    /// <returns>Null for a kind that is never locked.</returns>
    public static Unlock? Of(QuestKind kind) => Find(kind.ToString().ToLowerInvariant());

    /// <summary>The condition that the player still has to meet; null if it is open. Anything without a row is open.</summary>
    public static string? LockOf(this Call call, Unlock? unlock) => unlock is null || unlock.IsOpen(call.Player) ? null : unlock.LockText;

    /// <inheritdoc cref="LockOf(Call, Unlock?)"/>
    public static string? LockOf(this Call call, QuestKind? kind) => call.LockOf(kind is null ? null : Of(kind.Value));

    /// <summary>Returns the open unlocks that the player has not been shown yet, and marks them as shown.</summary>
    internal static Unlock[] TakeNewUnlocks(this Call call, HashSet<string> told, IEnumerable<Unlock> unlocks) =>
        [.. unlocks.Where(unlock => call.LockOf(unlock) is null && told.Add(unlock.Name))];
}
