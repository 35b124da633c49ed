namespace VEM.Server;

/// <summary>The possible themes. The numbers are the protocol's <c>theme_type</c>.</summary>
public enum ThemeTrait
{
    Camp = 0,
    Affiliation = 1,
    Weapon = 2,
    Sign = 3,
    SchoolYear = 4,
    Character = 5,
    Attribute = 6,
    Role = 7,
}

/// <summary>One trait of a theme, with the bonus for characters who have it.</summary>
/// <param name="Attack">In hundredths of a percent; the same for <paramref name="Hp"/>.</param>
public sealed record ThemeTag(ThemeTrait Trait, int Value, string Text, int Attack = 0, int Hp = 0)
{
    public bool Fits(Character who) =>
        Trait switch
        {
            ThemeTrait.Camp => who.Camps.Contains((Camp)Value),
            ThemeTrait.Affiliation => (int)who.Affiliation == Value,
            ThemeTrait.Weapon => (int)who.Attack == Value,
            ThemeTrait.Sign => who.Profile.Sign == Value,
            ThemeTrait.SchoolYear => who.Profile.Year == Value,
            ThemeTrait.Character => who.CharacterId == Value,
            ThemeTrait.Attribute => (int)who.Attribute == Value,
            _ => (int)who.Role == Value,
        };
}
