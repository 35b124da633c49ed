namespace VEM.Story;

/// <summary>The base of the lists of stories. A tap on a story opens the list of its episodes.</summary>
public abstract partial class StoryListPresenterBase<TModel, TView>(TModel model, TView view, StoryRootModel root, StoryRootView rootView)
    : StorySubPresenter<TModel, TView>(model, view, root, rootView)
    where TModel : StoryListModel
    where TView : StoryListViewBase
{
    /// <summary>The id of the episode whose battle the player has just won; null for none.</summary>
    int? won;

    protected abstract (TextType Stories, TextType Episodes) Headings { get; }
    protected abstract string Caption { get; }

    protected abstract Task<StoryModel[]> FetchStories();

    protected virtual void DrawStories(bool fromTop) => view.UpdateStoryList(Caption, model.StoryModels, fromTop);

    protected override async Task Setup()
    {
        StoryPresenterElementsModel? start = Library.TakeStart();
        await ShowStories(fromTop: true);
        if (model.Find(start?.StoryId) is { } story)
            ShowEpisodes(story);
        won = model.Selected is not null && start!.IsClear ? start.ScenarioId : null;
    }

    protected override void SubscribeTriggers()
    {
        On(view.OnClickStoryListItem, id => OpenStory(model.Find(id)!), Se.Decide);
        // Ignore the tap if the player has closed the list with the back key meanwhile: a row reports its tap with a delay.
        On(
            view.OnClickDetailListItem.Select(index => model.Selected?.ScenarioList.ElementAtOrDefault(index)).WhereNotNull(),
            SelectScenario,
            Se.Decide
        );
    }

    protected override async Task AfterOpen()
    {
        await base.AfterOpen();
        if (won is not { } episode)
            return;
        PlayStoryEntity played = await FetchPlay(episode);
        UpdateEpisodes(played.scenario_list);
        await PlayEndAdv(played);
    }

    protected async Task ShowStories(bool fromTop = false)
    {
        model.StoryModels = await FetchStories();
        model.Selected = null;
        ShowHeader(Headings.Stories);
        DrawStories(fromTop);
    }

    void ShowEpisodes(StoryModel story)
    {
        model.Selected = story;
        ShowHeader(Headings.Episodes);
        view.UpdateDetailList(story, fromTop: true);
    }

    protected void UpdateEpisodes(ScenarioDetailEntity[] episodes)
    {
        model.Selected!.SetScenarioList(episodes);
        view.UpdateDetailList(model.Selected, fromTop: false);
        HeaderController.Refresh();
    }

    async Task OpenStory(StoryModel story)
    {
        if (story.UnlockCondition is { } condition)
            await OpenReleaseConditionPopup(condition, story);
        else
            ShowEpisodes(story);
    }

    protected virtual Task OpenLockedEpisode(StoryDetailModel episode) =>
        OpenReleaseConditionPopup(episode.UnlockCondition, model.Selected!);

    Task OpenReleaseConditionPopup(string condition, StoryModel story) =>
        Ask<PopupStoryReleaseConditionPresenter>(new PopupStoryReleaseConditionModel(condition, story.PicturePath));

    protected internal override HistoryModel CreateHeaderHistoryModel() =>
        new(Presenter.Story, Library.WayBack(Mode, model.Selected?.StoryId ?? -1));

    /// <summary>
    /// Returns to the previous screen. If that is the mission screen, or if there is none, the back button first leads from the episodes to
    /// the stories.
    /// </summary>
    protected sealed override Task BackbuttonAction() =>
        SceneController.GetLastHistory() is { Presenter: not Presenter.Mission } ? base.BackbuttonAction()
        : model.Selected is not null ? ShowStories()
        : LeaveStories();

    protected virtual Task LeaveStories() => base.BackbuttonAction();
}
