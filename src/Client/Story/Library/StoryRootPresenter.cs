namespace VEM.Story;

public sealed class StoryRootLifetimeScope : ScreenScope<StoryRootModel, StoryRootView, StoryRootPresenter>;

/// <summary>The library, where the player can read all stories: its background, its music and its guide.</summary>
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
