/*
 * Opens a minimal screen at Presenter.CharaDetail that hosts a stand-alone character detail. Open
 * sends the preview along as the elements of the navigation, TestPreviewHost reads it back from
 * the current presenter, and TestPreviewPresenter hosts the detail under the view's roots.
 */
namespace VEM.Tests;

public sealed record TestPreviewElements(DetailPreview Preview) : IPresenterElementsModel;

public sealed class TestPreviewScope : ScreenScope<TestPreviewHost, CharaRootView, TestPreviewPresenter>
{
    public static void Open(PlayHost play, DetailPreview preview)
    {
        const string Template = """
            <TestPreviewScope anchor="Stretch">
              <CharaRootView id="view" anchor="Stretch"><Group id="roots" anchor="Stretch"/></CharaRootView>
            </TestPreviewScope>
            """;
        ComponentTypes.Add(typeof(TestPreviewScope).Assembly);
        // The template has to be at this path before GoTo asks for the screen.
        play.Add(new Dictionary<string, string> { ["Assets/Prefabs/Presenter/CharaDetail.prefab"] = Template });
        play.GoTo(Presenter.CharaDetail, new TestPreviewElements(preview));
    }
}

/// <summary>A stand-in for a scene that shows the detail pages of characters whom the player doesn't own.</summary>
public sealed class TestPreviewHost : IModel, IPreviewHost
{
    /// <summary>
    /// Looked up anew at each read. Both casts need the current presenter to have been opened with
    /// TestPreviewElements, as Open does.
    /// </summary>
    public DetailPreview Preview => ((TestPreviewElements)SceneController.CurrentPresenter!.PresenterElementsModel!).Preview;
}

public sealed class TestPreviewPresenter(TestPreviewHost model, CharaRootView view)
    : RootPresenterBase<TestPreviewHost, CharaRootView>(model, view)
{
    protected override Task Setup() => Host(new ReactiveProperty<StandAloneDetail>(StandAloneDetail.Chara), view.roots);
}
