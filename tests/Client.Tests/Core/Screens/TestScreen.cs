using Microsoft.Extensions.DependencyInjection;

namespace VEM.Tests;

/// <summary>A screen of a few lines: it asks a question and shows the answer.</summary>
public sealed class TestScreenModel : IModel
{
    public ReactiveProperty<string> Answer { get; } = new("?");
}

public sealed class TestScreenView : Component, IView
{
    [FromTemplate]
    public ButtonWrapper ask = null!;

    [FromTemplate]
    public VEMTextLabel answer = null!;
}

public sealed class TestScreenPresenter(TestScreenModel model, TestScreenView view)
    : RootPresenterBase<TestScreenModel, TestScreenView>(model, view)
{
    /// <summary>Whether test screens are the first behind their footer button.</summary>
    public static bool IsTop { get; set; }

    public override bool IsTopPresenter() => IsTop;

    protected override void GotoTitlePopup() => OpenDialogPopup(view, "確認", "タイトルへ戻りますか？", null).Forget();

    public override void PostInitialize()
    {
        subTutorialType = SubTutorialSceneType.Gacha;
        model.Answer.Subscribe(view.answer.SetText).AddTo(disposerRP);
        SubscribeTriggers(view);
        HeaderController.InjectData(!IsTop, TextType.NONE, true, true);
        OpenScene().Forget();
    }

    protected override void SubscribeTriggers(Component screen)
    {
        base.SubscribeTriggers(screen);
        SetBackButton(screen);
        view.ask.OnClick.Subscribe(_ => Ask().Forget()).AddTo(disposer);
    }

    Task Ask()
    {
        disposer.Clear();
        return CheckDialogPopup(view, "質問", "旅に出ますか？", TakeAnswer);
    }

    void TakeAnswer(IPopupData answer)
    {
        model.Answer.Value = $"答え {answer.BtnId}";
        SubscribeTriggers(view);
    }
}

public sealed class TestScreenScope : LifetimeScope
{
    protected override void Configure(IServiceCollection builder)
    {
        builder.AddSingleton<TestScreenModel>();
        builder.AddSingleton(Object.GetInChildren<TestScreenView>()!);
        RegisterEntryPoint<TestScreenPresenter>(builder);
    }
}
