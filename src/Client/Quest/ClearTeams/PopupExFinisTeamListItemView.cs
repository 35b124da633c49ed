/*
 * Draws one team as a row: Draw hands the characters and the sisters to Show, which fills the
 * icons place by place, then sets the rank, total power and stars.
 */
namespace VEM.Quest;

/// <summary>A team in one line. Members that the player doesn't own are dark. Only the use button can be touched.</summary>
[FromTemplate]
public sealed class PopupExFinisTeamListItemView : ListItemViewBase<PopupExFinisTeamListItemModel>
{
    const int FirstRank = 101;
    static readonly SKColor missing = new(0x68, 0x68, 0x80);

    CommonIconView[] mainUnits = [];
    CommonIconView[] sisterUnits = [];
    VEMTextLabel lvText = null!;
    VEMTextLabel powerText = null!;
    SceneObject[] stars = [];

    protected override void Draw(PopupExFinisTeamListItemModel team)
    {
        Show(mainUnits, team.UnitModels);
        Show(sisterUnits, team.SisterModels);
        lvText.SetText(team.Level > 0 ? $"<size=16>RANK </size>{team.Level}" : "");
        powerText.SetText($"{team.Power}");
        // Turns on at most one star object: rank 101 matches place 0, rank 102 place 1. A rank of
        // 0 matches none.
        foreach (var (place, star) in stars.Index())
            star.SetActive(team.Rank == FirstRank + place);
    }

    static void Show(CommonIconView[] icons, IReadOnlyList<RosterEntry> members)
    {
        foreach (var (place, icon) in icons.Index())
        {
            // The loop runs over the icons, so places past the last member get null and a white
            // tint, and members past the last icon are not shown.
            RosterEntry? member = members.ElementAtOrDefault(place);
            icon.ShowMember(member);
            CanvasGroup look = icon.Object.GetOrAdd<CanvasGroup>();
            (look.Tint, look.CatchesHits) = (member is IMaybeOwned { IsHave: false } ? missing : SKColors.White, false);
        }
    }
}
