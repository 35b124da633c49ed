namespace VEM.Server;

/// <summary>
/// The position of a skill among those of its owner. A skill's id is that of its owner, followed by two digits for the position.
/// </summary>
public enum SkillPlace
{
    /// <summary>The first EX skill, or the active skill of a sister. The second one follows.</summary>
    Ex = 1,
    FirstAwakened = 3,
    SecondAwakened = 4,
    Burst = 5,
    Farewell = 6,

    /// <summary>The first ability, or the support skill of a sister. The others follow.</summary>
    Ability = 11,
    Special = 21,
    Break = 31,
}

public static class SkillPlaces
{
    /// <param name="index">The index among the skills that start at this position.</param>
    public static int Of(this SkillPlace place, int owner, int index = 0) => owner * 100 + (int)place + index;
}
