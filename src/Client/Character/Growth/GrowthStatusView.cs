namespace VEM.Character;

/// <summary>Her seven figures, and what a step would add to them.</summary>
[FromTemplate]
public sealed class GrowthStatusView : Component
{
    /// <summary>By <see cref="TeamStatusType"/>.</summary>
    VEMTextLabel[] figures = [];

    public void UpdateView(StatusModel now, StatusModel after)
    {
        foreach ((int index, VEMTextLabel label) in figures.Index())
            label.SetText(StatusChange.Text((TeamStatusType)index, now, after));
    }
}
