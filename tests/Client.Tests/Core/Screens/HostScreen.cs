/*
 * Provides a screen with switchable pages whose behaviour a test sets from outside. The scope
 * takes its HostScreenModel from the current presenter's elements model, so the test and the pages
 * share one object. The host presenter shows the page named by Type, and each TestPagePresenter
 * gets the same model as root, calls its delegates and writes its steps to Log. An undisturbed
 * page logs "setup", "open", "press" and "done" for a tap, and "end" when it is disposed.
 */
namespace VEM.Tests;

public enum TestPage
{
    List,
    Detail,

    /// <summary>A page that uses the same view as <see cref="Detail"/>.</summary>
    Skills,

    /// <summary>A page whose template is missing.</summary>
    Broken,
}

/// <summary>The model of a screen that contains pages. Tests set what the pages do.</summary>
public sealed class HostScreenModel : IModel, IPresenterElementsModel
{
    /// <summary>
    /// Setting the value switches the page; it starts at List, the enum's first member.
    /// </summary>
    public ReactiveProperty<TestPage> Type { get; } = new();

    /// <summary>What the pages have done, in order.</summary>
    public List<string> Log { get; } = [];

    /// <summary>
    /// Gets the page as well as the presenter, so one delegate can delay or fail a single page and
    /// let the others through.
    /// </summary>
    public Func<TestPagePresenter, TestPage, Task> OnSetup { get; set; } = (_, _) => Task.CompletedTask;
    public Func<TestPagePresenter, Task> OnButton { get; set; } = _ => Task.CompletedTask;
}

public sealed class HostScreenView : Component, IView;

public sealed class HostScreenPresenter(HostScreenModel model, HostScreenView view)
    : RootPresenterBase<HostScreenModel, HostScreenView>(model, view)
{
    protected override Task Setup() => Host(model.Type, view.Object);
}

public sealed class HostScreenScope : LifetimeScope
{
    /// <summary>
    /// The screen must be entered with a HostScreenModel as its elements model; a model of another
    /// type fails at the cast.
    /// </summary>
    protected override IPostInitializable CreatePresenter() =>
        new HostScreenPresenter(
            (HostScreenModel)SceneController.CurrentPresenter!.PresenterElementsModel!,
            Object.GetInChildren<HostScreenView>()!
        );
}

[FromTemplate]
public sealed class TestPageView : SubViewBase
{
    public ButtonWrapper button = null!;
}

/// <summary>
/// Detail and Skills share one template and so one view, but each has a presenter of its own, which
/// logs its own "end".
/// </summary>
[SubScreen(TestPage.List, ListTemplate)]
[SubScreen(TestPage.Detail, DetailTemplate)]
[SubScreen(TestPage.Skills, DetailTemplate)]
[SubScreen(TestPage.Broken, "Assets/Prefabs/View/Test/Missing.prefab")]
public sealed class TestPagePresenter(TestScreenModel model, TestPageView view, HostScreenModel root)
    : PresenterBase<TestScreenModel, TestPageView>(model, view)
{
    public const string ListTemplate = "Assets/Prefabs/View/Test/List.prefab";
    public const string DetailTemplate = "Assets/Prefabs/View/Test/Detail.prefab";

    TestPage page;

    protected override async Task Setup()
    {
        // Kept in a field because root.Type moves on while this presenter lives. With Skills
        // showing, the first page still logs "end List".
        page = root.Type.Value;
        root.Log.Add($"setup {page}");
        HeaderController.InjectData(useBackBtn: true, TextType.NONE, useHeaderElements: true, isHelpButton: true);
        // The entry above is written before this wait, so a set-up that hangs or fails leaves
        // "setup" without "open".
        await root.OnSetup(this, page);
    }

    protected override void SubscribeTriggers() => On(view.button.OnClick, async () =>
        {
            root.Log.Add($"press {page}");
            await root.OnButton(this);
            root.Log.Add("done");
        });

    protected override Task AfterOpen()
    {
        root.Log.Add($"open {page}");
        return Task.CompletedTask;
    }

    /// <summary>
    /// Only List leaves the screen. Detail and Skills lead back to List by changing the shared
    /// Type.
    /// </summary>
    protected override async Task BackbuttonAction()
    {
        if (page == TestPage.List)
            await GoBack();
        else
            root.Type.Value = TestPage.List;
    }

    public override void Dispose()
    {
        root.Log.Add($"end {page}");
        base.Dispose();
    }

    // The actions that a test can run on the page.

    public Task Call() => Fetch<InfoNewCheckRepository>(ApiName.InfoNewCheck);

    public Task Cover() => Task.WhenAll(ShowLoading(isSimple: false), FadeOut());

    public Task Question() => CheckDialogPopup("質問", "旅に出ますか？");

    /// <summary>
    /// Shows a menu that stays open as long as the handler returns true. Yes runs the entry and
    /// keeps the menu; another button returns false and ends it, which completes the task.
    /// </summary>
    public Task Menu(Func<Task> entry) =>
        ShowWhile<PopupDialogPresenter>(
            new PopupDialogModel(
                PopupLayer.First,
                ["やめる", "えらぶ"],
                "メニュー",
                "どうしますか？",
                PopupButtons.CrossNoYes,
                autoHide: false
            ),
            async pressed =>
            {
                if (pressed.BtnId == DialogButton.Yes)
                    await entry();
                return pressed.BtnId == DialogButton.Yes;
            }
        );

    public Task<Sprite?> Picture(string path) => Load<Sprite>(path);

    public Task Detail(RewardDetail reward) => OpenRewardDetail(reward);

    public Task Leave(PresenterModel next) => ChangeScene(next, history: null);

    /// <summary>
    /// Passing inner as well gives the nested pages that model as their root, so they log there and
    /// not in the outer model.
    /// </summary>
    public Task Nest(HostScreenModel inner) => Host(inner.Type, view.Object, inner);

    public void Later(Func<Task> action) => Run(action);
}
