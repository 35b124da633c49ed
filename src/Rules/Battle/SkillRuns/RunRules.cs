namespace VEM.Rules.Battle;

/// <summary>Steps of the effect loop that only some kinds of skills need.</summary>
[Flags]
enum RunRules
{
    None = 0,

    /// <summary>Checks the effect's chance and condition for each target.</summary>
    ChecksApply = 1,

    /// <summary>Overwrite effects change the effect whose number they contain.</summary>
    Overwrites = 2,

    /// <summary>The loop ends after an effect that saves the rest of the skill for later.</summary>
    StopsAtFollowUp = 4,

    /// <summary><see cref="Target.Target1"/> means the targets of the first effect.</summary>
    RemembersTargets = 8,
}
