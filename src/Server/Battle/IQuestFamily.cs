using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The settings for a battle, from its quest family.</summary>
/// <param name="Cost">Stamina and items, which are charged automatically unless the battle is for practice.</param>
public sealed record BattlePlan(string QuestName, string StageName, EncounterAtLevel Opposition, BattleTeam Team, params Reward[] Cost)
{
    /// <summary>Adds the family's own data to the set-up, such as a boost or the remaining HP of a boss.</summary>
    public Action<BattleStartResultEntity>? Adjust { get; init; }
}

/// <summary>A family of stages, such as the main quest or a tower. It determines the costs and the rewards of their battles.</summary>
public interface IQuestFamily : IFeature
{
    /// <summary>Returns whether a stage belongs to this family. Stage ids are unique across all families.</summary>
    bool Has(int stage);

    /// <summary>
    /// Checks whether the player can start the battle, and charges the family's own price, such as one of the daily attempts.
    /// </summary>
    /// <exception cref="Refusal">The stage is locked, or cannot be fought this way.</exception>
    BattlePlan EnterStage(Call call, BattleStartRequestEntity order, bool isPractice);

    /// <summary>
    /// Gives the rewards of a finished battle, won or lost, and adds them to the result. It is called once for each battle, but not for
    /// practice. For a scored battle, it is also called for each <see cref="BattleReport.IsPreview"/> before that.
    /// </summary>
    void Settle(Call call, BattleReport battle, BattleEndBattleResultDataEntity result);

    /// <summary>
    /// Whether lost battles also have rewards, for example because a boss keeps the damage. Then they have the full price.
    /// </summary>
    bool RewardsDefeats(int stage) => false;

    /// <summary>How much of the stamina is lost when a battle is given up. It must be what the client's question says.</summary>
    int StaminaForGivingUp => 1;

    /// <summary>Returns what <see cref="EnterStage"/> has charged by itself, because the battle was given up.</summary>
    void GiveBack(Call call, OpenBattle battle) { }

    /// <summary>Charges the price of some skipped runs, and returns what they clear.</summary>
    /// <exception cref="Refusal">The stage cannot be skipped, or not so often.</exception>
    StageWin Skip(Call call, BattleSkipRequestEntity order) => throw Refusal.Notice("このステージはスキップできません。");
}
