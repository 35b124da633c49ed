namespace VEM.Character;

/// <summary>A character's seven status values, and what a step would add to them.</summary>
[FromTemplate]
public sealed class GrowthStatusView : Component
{
    /// <summary>One text for each <see cref="TeamStatusType"/>.</summary>
    VEMTextLabel[] figures = [];

    public void UpdateView(StatusModel now, StatusModel after)
    {
        foreach ((int index, VEMTextLabel label) in figures.Index())
            label.SetText(StatusChange.Text((TeamStatusType)index, now, after));
    }
}
