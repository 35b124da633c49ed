namespace VEM.Team;

/// <summary>The one rule by which a team may start and skip.</summary>
public sealed record Readiness(TeamModel Team, SortieCost Cost, StageDetailSkipData Skip)
{
    public bool HasMembers => Team.Members.Any();
    public bool HasProhibited => Team.Members.Any(unit => unit.IsProhibited);
    public bool HasUsed => Team.Members.Any(unit => unit.IsUsed) || Team.Sisters.Any(sister => sister.IsUsed);

    public bool CanStart => MayFight && CanBePaid;

    /// <summary>Also where all that it does is to say what is missing.</summary>
    public bool CanPressStart => CanStart || (MayFight && Cost.ShortageText.Length > 0);
    public bool CanSkip => Skip.IsSkip && Skip.UnlockSkip && HasMembers && (CanBePaid || Cost.Held >= Cost.SkipNeed);

    bool MayFight => HasMembers && !HasProhibited && !HasUsed;

    /// <summary>Stamina can be refilled on the spot.</summary>
    bool CanBePaid => Cost.IsEnough || Cost.Type == eStageCostType.Stamina;
}
