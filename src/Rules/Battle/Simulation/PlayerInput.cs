namespace VEM.Rules.Battle;

/// <summary>What stands in for the player's hands in a battle without a screen.</summary>
public sealed record PlayerInput
{
    public Timing Tap { get; init; } = Timing.OK;

    /// <summary>Must answer the request. Without it the battle is played on auto.</summary>
    public Action<CommandRequest>? Command { get; init; }
    public Action<SkillOffer>? PickSkill { get; init; }
}
