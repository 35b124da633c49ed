namespace VEM.Team;

/// <summary>One thing that a stage's best rank asks for.</summary>
[FromTemplate]
public sealed class TeamTopTermsView : Component
{
    VEMTextLabel conditionsText = null!;

    /// <param name="condition">Without one the row is hidden.</param>
    public void UpdateView(string? condition)
    {
        Object.SetActive(condition is not null);
        conditionsText.SetText(condition ?? "");
    }
}
