namespace VEM.Gacha;

/// <summary>The draw's movie, the characters' entrances and the result, of which one shows at a time.</summary>
[FromTemplate]
public sealed class GachaExecutionView : SubViewBase
{
    public const string Template = "Assets/Prefabs/View/Gacha/GachaExecutionView.prefab";

    public GachaVideoPlayerView playerView = null!;
    public GachaCharaGetAnimView charaGetAnimView = null!;
    public GachaResultView gachaResultView = null!;
    ButtonWrapper skipButton = null!;

    public Observable<Unit> OnClickSkipButton => skipButton.OnClick;

    public override void Initialize() => charaGetAnimView.ChangeSkipBtnStatus += skipButton.Object.SetActive;

    /// <summary>The scene's cover hides its coming.</summary>
    public override Task Show() => Task.CompletedTask;

    /// <summary>Takes away what does not belong to a step; each step shows its own part.</summary>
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
