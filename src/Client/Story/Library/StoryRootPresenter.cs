namespace VEM.Story;

public sealed class StoryRootLifetimeScope : ScreenScope<StoryRootModel, StoryRootView, StoryRootPresenter>;

/// <summary>The library, in which all stories are kept: its room, its music and its guide.</summary>
public sealed class StoryRootPresenter(StoryRootModel model, StoryRootView view)
    : RootPresenterBase<StoryRootModel, StoryRootView>(model, view)
{
    public const string Music = "BGM_H004";

    protected override async Task Setup()
    {
        await Task.WhenAll(
            ScreenMusic.Play(Music),
            BackGroundController.UpdateBackGround(BackGroundType.Story),
            view.Guide.Show(StoryRootModel.Chara)
        );
        model.Enter(SceneController.CurrentPresenter?.PresenterElementsModel as StoryPresenterElementsModel);
        await Host(model.Type, view.roots);
    }
}
