namespace VEM.Server;

/// <summary>Where a skill stands among those of its owner. A skill's id is its owner's, followed by two digits for its place.</summary>
public enum SkillPlace
{
    /// <summary>The first EX skill, or a sister's active one; the second follows it.</summary>
    Ex = 1,
    FirstAwakened = 3,
    SecondAwakened = 4,
    Burst = 5,
    Farewell = 6,

    /// <summary>The first ability, or a sister's support; the others follow it.</summary>
    Ability = 11,
    Special = 21,
    Break = 31,
}

public static class SkillPlaces
{
    /// <param name="index">Among the skills that follow each other from the place.</param>
    public static int Of(this SkillPlace place, int owner, int index = 0) => owner * 100 + (int)place + index;
}
