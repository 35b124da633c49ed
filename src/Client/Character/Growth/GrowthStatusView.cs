namespace VEM.Character;

/// <summary>Her seven figures as a step would leave them; those that it changes are green.</summary>
public sealed class GrowthStatusView : Component
{
    const string UsualColor = "#3f4961";

    /// <summary>By <see cref="TeamStatusType"/>.</summary>
    [FromTemplate]
    VEMTextLabel[] figures = [];

    public string ChangedColor { get; set; } = "#4eb98b";

    public void UpdateView(StatusModel now, StatusModel after)
    {
        foreach ((int index, VEMTextLabel label) in figures.Index())
        {
            var type = (TeamStatusType)index;
            string figure = TextOf(after, type);
            label.SetText($"<color={(figure == TextOf(now, type) ? UsualColor : ChangedColor)}>{figure}</color>{UnitOf(type)}");
        }
    }

    static string TextOf(StatusModel status, TeamStatusType type) =>
        type == TeamStatusType.Weight ? $"{status.Weight}" : status.GetStatusTypeText(type);

    static string UnitOf(TeamStatusType type) =>
        type switch
        {
            TeamStatusType.Wait => "<size=-4>CT</size>",
            TeamStatusType.Critical => "<size=-4>%</size>",
            _ => "",
        };
}
