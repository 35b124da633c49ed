namespace VEM.Team;

/// <summary>One bonus of a theme event: what it raises, and by how much.</summary>
public sealed class TeamTopCharaThemeEffect : Component
{
    [FromTemplate(Optional = true)]
    VEMTextLabel? themeEffTitle;

    [FromTemplate(Optional = true)]
    VEMTextLabel? themeEffValue;

    public void SetText(string title, string value)
    {
        themeEffTitle?.SetText(title);
        themeEffValue?.SetText(value);
    }
}
