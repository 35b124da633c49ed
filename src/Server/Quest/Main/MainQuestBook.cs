using System.Text.Json.Serialization;

namespace VEM.Server;

/// <summary>A player's progress in the main quest.</summary>
[Document("quest.main")]
public sealed class MainQuestBook
{
    [JsonPropertyName("Book")]
    public StageResults Stages { get; set; } = new();

    /// <summary>The condition that the player still has to meet; null for an open stage.</summary>
    public string? LockOf(MainStage stage) =>
        Array.Find(stage.After, before => !Stages.IsCleared(before.Id)) is { } missing
            ? $"{missing.Label}をクリアすると解放されます。"
            : null;

    /// <param name="stage">May come straight from a request.</param>
    /// <exception cref="Refusal">There is no such stage, or it is locked.</exception>
    public MainStage Enter(long stage)
    {
        MainStage found = (stage is > 0 and <= int.MaxValue ? MainQuestTable.Find((int)stage) : null)
            ?? throw Refusal.Notice("そのステージは見つかりません。");
        return LockOf(found) is { } text ? throw Refusal.Notice(text) : found;
    }
}

public static class MainQuestClearing
{
    /// <summary>Describes a win on a main stage, with the campaigns that apply to it.</summary>
    public static StageWin WinOf(this Call call, MainStage stage, int rank) =>
        new(
            stage.Stage,
            call.Player.Get<MainQuestBook>().Stages,
            rank,
            call.BoostsFor(QuestKind.Main, stage.Difficulty, stage.Chapter.Number)
        );
}

/// <summary>Gives the seasoned start its progress in the main quest.</summary>
sealed class MainQuestStart : IStartPart
{
    sealed record StartTable([KeyOf(typeof(MainQuestTable), Keys = true)] Dictionary<int, int> Ranks, Reward[] Things);

    static readonly StartTable seasoned = Tables.Read<StartTable>("World/Starts/Seasoned/MainQuest");

    public void Prepare(Call call, Start start)
    {
        if (start != Start.Seasoned)
            return;
        foreach (var (stage, rank) in seasoned.Ranks)
            call.Player.Get<MainQuestBook>().Stages.Note(stage, rank, score: 0);
        call.Grant(seasoned.Things);
    }
}
