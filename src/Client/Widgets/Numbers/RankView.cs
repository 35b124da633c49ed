namespace VEM.Widgets;

/// <summary>The player's rank.</summary>
public class RankView : Component
{
    [FromTemplate]
    VEMTextLabel rank = null!;

    public void UpdateRank(int value) => rank.SetText($"{value}");
}
