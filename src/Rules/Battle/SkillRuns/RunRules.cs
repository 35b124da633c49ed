namespace VEM.Rules.Battle;

/// <summary>The steps of the effect loop that not every kind of skill takes.</summary>
[Flags]
enum RunRules
{
    None = 0,

    /// <summary>Each target must pass the effect's chance and condition.</summary>
    ChecksApply = 1,

    /// <summary>Overwrite effects change the effect whose number they name.</summary>
    Overwrites = 2,

    /// <summary>The loop ends after an effect that keeps the rest of the skill for later.</summary>
    StopsAtFollowUp = 4,

    /// <summary><see cref="Target.Target1"/> means the targets of the first effect.</summary>
    RemembersTargets = 8,
}
