using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A battle as its family lays it out.</summary>
/// <param name="Cost">Stamina and items; it is paid for the family, unless the battle is for practice.</param>
public sealed record Engagement(string QuestName, string StageName, Opposition Opposition, BattleTeam Team, params Reward[] Cost)
{
    /// <summary>Adds what is the family's own to the set-up, such as a boost or a boss's wounds.</summary>
    public Action<BattleStartResultEntity>? Adjust { get; init; }
}

/// <summary>Stages of one kind, such as the main quest or a tower: it says what their battles cost and what they bring.</summary>
public interface IQuestFamily : IFeature
{
    /// <summary>Stage ids are unique over all families.</summary>
    bool Has(int stage);

    /// <summary>Checks that the player may enter, and takes the family's own price, such as one of the daily attempts.</summary>
    /// <exception cref="Refusal">The stage is locked, or cannot be fought this way.</exception>
    Engagement Admit(Call call, BattleStartRequestEntity order, bool isPractice);

    /// <summary>
    /// Gives what an ended battle brings, won or lost, and says it in the result. It is asked once for a battle, and never for practice;
    /// a scored battle is asked for each <see cref="EndedBattle.IsPreview"/> before that.
    /// </summary>
    void Settle(Call call, EndedBattle battle, BattleEndBattleResultDataEntity result);

    /// <summary>Whether a lost battle has its worth too, as against a boss who keeps the wounds. Then it has its full price.</summary>
    bool PaysDefeats(int stage) => false;

    /// <summary>Takes what some runs without a fight cost, and says what they clear.</summary>
    /// <exception cref="Refusal">The stage cannot be skipped, or not so often.</exception>
    Clearing Skip(Call call, BattleSkipRequestEntity order) => throw Refusal.Notice("このステージはスキップできません。");
}
