namespace VEM.Rules.Battle;

/// <summary>Replaces the player's input in a battle without a screen.</summary>
public sealed record PlayerInput
{
    public Timing Tap { get; init; } = Timing.OK;

    /// <summary>Must answer the request. If it is null, the battle runs in auto mode.</summary>
    public Action<CommandRequest>? Command { get; init; }
    public Action<SkillOffer>? PickSkill { get; init; }
}
