namespace VEM.Character;

/// <summary>A character's seven status values, and how much each would rise with the next step of growth.</summary>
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
