namespace VEM.Missions;

public sealed class PopupTrophyDetailView : PopupViewBase
{
    const string LogoPath = "Assets/AssetBundles/Sprites/EventQuest/LOGO/event_logo_";

    [FromTemplate]
    SpriteView banner = null!;

    [FromTemplate]
    SceneObject listContent = null!;

    [FromTemplate]
    Template iconTemplate = null!;

    [FromTemplate]
    FinisEventTrophyDetailView finisView = null!;

    [FromTemplate]
    ScoreTrophyDetailView scoreView = null!;

    TrophyListItemDetailView[] icons = [];

    /// <summary>
    /// Raised when a trophy is tapped, with its position. Subscribe after <see cref="UpdateTrophyList"/>, which creates the trophies.
    /// </summary>
    public Observable<int> OnClickList => icons.Select(icon => icon.OnClick).Merge().Select(tap => tap.Id);
    public Observable<int> OnClickTab => scoreView.OnClickTab;

    /// <summary>Shows the event's logo and its trophies, the best first.</summary>
    public Task UpdateTrophyList(TrophyEventDataModel trophies)
    {
        icons = [.. trophies.Trophies.Select(_ => iconTemplate.Instantiate<TrophyListItemDetailView>(listContent))];
        Task[] pictures = [.. icons.Select((icon, position) => icon.Show(trophies.Trophies[^(position + 1)], name: "", position, type: 0))];
        Highlight(0);
        return Task.WhenAll([banner.UpdateRender($"{LogoPath}{trophies.BannerId}.png"), .. pictures]);
    }

    public void Highlight(int chosen)
    {
        foreach (var (position, icon) in icons.Index())
        {
            icon.SetActiveSelectEffect(position == chosen);
            icon.SetActiveStarEffect(position == chosen);
        }
    }

    public void UpdateTrophyDetailView(PopupTrophyDetailModel model)
    {
        bool isFinis = model.EventType == PopupTrophyDetailEventType.Finis;
        finisView.Object.SetActive(isFinis);
        scoreView.Object.SetActive(!isFinis);
        if (isFinis)
            finisView.UpdateView(model.Detail);
        else
            scoreView.UpdateView(model);
    }
}
