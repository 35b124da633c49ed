namespace VEM.Gacha;

/// <summary>
/// The view that presents a gacha draw: a movie, the characters' entrances and the result. Only one of them is visible at a time.
/// </summary>
[FromTemplate]
public sealed class GachaExecutionView : SubViewBase
{
    public const string Template = "Assets/Prefabs/View/Gacha/GachaExecutionView.prefab";

    public GachaVideoPlayerView playerView = null!;
    public GachaCharaGetAnimView charaGetAnimView = null!;
    public GachaResultView gachaResultView = null!;
    ButtonWrapper skipButton = null!;

    /// <summary>The second half of a double click would skip the next character, too.</summary>
    public Observable<Unit> OnClickSkipButton => skipButton.OnClick.WithoutDoubles();

    // Ignore taps that come before the player can have read the result, which a popup may have covered until now.
    public Observable<Unit> OnClickResult(GachaResultButtonType button) => gachaResultView.OnClick(button).Where(_ => Guard.CanHaveRead);

    public override void Initialize() => charaGetAnimView.ChangeSkipBtnStatus += skipButton.Object.SetActive;

    /// <summary>Leaves out the usual fade, because the scene's white cover hides the change.</summary>
    public override Task Show() => Task.CompletedTask;

    /// <summary>Prepares the view for a step of the presentation. The step's own content is shown elsewhere.</summary>
    public void ChangeView(GachaExcSequence step)
    {
        skipButton.Object.SetActive(step is GachaExcSequence.GachaMoviePlay or GachaExcSequence.GachaChara);
        if (step != GachaExcSequence.GachaChara)
            charaGetAnimView.Close();
        if (step is GachaExcSequence.PreStert or GachaExcSequence.Return)
            gachaResultView.Object.SetActive(false);
    }

    public void OnSkip(GachaExcSequence step)
    {
        if (step == GachaExcSequence.GachaMoviePlay)
            playerView.SkipAction();
        else if (step == GachaExcSequence.GachaChara)
            charaGetAnimView.SkipAction();
    }
}
