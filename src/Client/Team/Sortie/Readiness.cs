namespace VEM.Team;

/// <summary>Decides whether a team can start a stage or skip it.</summary>
public sealed record Readiness(TeamModel Team, SortieCost Cost, StageDetailSkipData Skip)
{
    public bool HasMembers => Team.Members.Any();
    public bool HasProhibited => Team.Members.Any(unit => unit.IsProhibited);
    public bool HasUsed => Team.Members.Any(unit => unit.IsUsed) || Team.Sisters.Any(sister => sister.IsUsed);

    public bool CanStart => MayFight && CanBePaid;

    /// <summary>Whether the start button can be pressed, even if it only shows what is missing.</summary>
    public bool CanPressStart => CanStart || (MayFight && Cost.ShortageText.Length > 0);
    public bool CanSkip => Skip.IsSkip && Skip.UnlockSkip && HasMembers && (CanBePaid || Cost.Held >= Cost.SkipNeed);

    bool MayFight => HasMembers && !HasProhibited && !HasUsed;

    /// <summary>Whether the player can pay. Missing stamina doesn't matter, because the player can refill it.</summary>
    bool CanBePaid => Cost.IsEnough || Cost.Type == eStageCostType.Stamina;
}
