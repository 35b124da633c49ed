namespace VEM.Team;

/// <summary>One condition of a stage's best rank.</summary>
[FromTemplate]
public sealed class TeamTopTermsView : Component
{
    VEMTextLabel conditionsText = null!;

    /// <param name="condition">The text; null hides the row.</param>
    public void UpdateView(string? condition)
    {
        Object.SetActive(condition is not null);
        conditionsText.SetText(condition ?? "");
    }
}
