namespace VEM.Story;

/// <summary>The base of the library's sub-screens.</summary>
public abstract class StorySubPresenter<TModel, TView>(TModel model, TView view, StoryRootModel root, StoryRootView rootView)
    : PresenterBase<TModel, TView>(model, view)
    where TModel : class, IModel
    where TView : SubViewBase
{
    protected StoryRootModel Library => root;
    protected GuideView Guide => rootView.Guide;
    protected abstract StoryModeType Mode { get; }

    protected override Task Open()
    {
        Guide.Say(StoryRootModel.BalloonText(Mode));
        return OpenScene(isCharaWait: true, headerForce: true, footerForce: true);
    }

    protected override Task AfterOpen() => ShowSubTutorial();

    protected void ShowHeader(TextType name)
    {
        subTutorialType = SubTutorialSceneType.Story;
        ShowBars(name, FooterBtnType.Story);
    }

    /// <summary>Fetches the list of a sub-screen. If the server refuses, the library's main screen opens instead.</summary>
    protected async Task<T> FetchList<T>(ApiName name)
        where T : class, IResult
    {
        T? answer = await TryFetch<T>(name);
        if (answer is null)
        {
            root.Show(StoryModeType.None);
            Abandon();
        }
        return answer!;
    }

    protected internal override HistoryModel CreateHeaderHistoryModel() => new(Presenter.Story, root.WayBack(Mode));

    /// <summary>Returns to the previous screen, or to the library's main screen if there is none.</summary>
    protected override async Task BackbuttonAction()
    {
        if (SceneController.GetLastHistory() is not null)
        {
            await FadeOut();
            await GoBack();
        }
        root.Show(StoryModeType.None);
    }
}
