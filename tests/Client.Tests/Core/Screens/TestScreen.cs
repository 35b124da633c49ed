namespace VEM.Tests;

/// <summary>The model of a minimal screen, which asks a question and shows the answer.</summary>
public sealed class TestScreenModel : IModel
{
    public ReactiveProperty<string> Answer { get; } = new("?");
}

[FromTemplate]
public sealed class TestScreenView : Component, IView
{
    public ButtonWrapper ask = null!;
    public VEMTextLabel answer = null!;
}

public sealed class TestScreenPresenter(TestScreenModel model, TestScreenView view)
    : RootPresenterBase<TestScreenModel, TestScreenView>(model, view)
{
    /// <summary>Whether test screens count as the main screen of a footer button. Such a screen has no back button.</summary>
    public static bool IsTop { get; set; }

    public override bool IsTopPresenter() => IsTop;

    protected override Task GotoTitlePopup() => OpenDialogPopup("確認", "タイトルへ戻りますか？");

    protected override Task Setup()
    {
        subTutorialType = SubTutorialSceneType.Gacha;
        Bind(model.Answer, view.answer.SetText);
        HeaderController.InjectData(!IsTop, TextType.NONE, true, true);
        return Task.CompletedTask;
    }

    protected override void SubscribeTriggers() => On(view.ask.OnClick, AskToLeave);

    async Task AskToLeave()
    {
        IPopupData answer = await Ask<PopupDialogCheckPresenter>(Dialog("質問", "旅に出ますか？", TextType.NO, TextType.YES));
        model.Answer.Value = $"答え {answer.BtnId}";
    }
}

public sealed class TestScreenScope : LifetimeScope
{
    protected override IPostInitializable CreatePresenter() =>
        new TestScreenPresenter(new TestScreenModel(), Object.GetInChildren<TestScreenView>()!);
}
