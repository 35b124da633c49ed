namespace VEM.SceneManagement;

// The loading overlay and the fade to black or white. Both are removed automatically when the action ends or opens a popup.
public abstract partial class ActionPresenter
{
    protected const float fadeTime = 0.3f;

    /// <summary>Whether this presenter removes the loading overlay or the fade that covers the screen now.</summary>
    private protected virtual bool OwnsCover => Gate.HasCovered;

    /// <summary>Shows the loading overlay. The task ends when the screen is covered.</summary>
    /// <param name="isSimple">Whether to show the small overlay instead of the full one.</param>
    protected Task ShowLoading(bool isSimple) =>
        Cover(() => LoadingController.Show(new LoadingModel(isSimple ? LoadingType.Simple : LoadingType.Full)));

    /// <summary>Fades the screen out. The task ends when the screen is covered.</summary>
    protected Task FadeOut(FadeColor color = FadeColor.black, float seconds = fadeTime) =>
        Cover(() =>
        {
            FadeManager.Instance.FadeOut(seconds, color);
            return Clock.Until(() => FadeManager.Instance.FadingState != FadeState.fadeOut);
        });

    /// <summary>Covers the screen with whatever the function shows.</summary>
    private protected async Task Cover(Func<Task> show)
    {
        CancellationToken gone = Gone;
        StopIfOver(gone);
        Gate.HasCovered = true;
        await show();
        StopIfOver(gone);
    }

    /// <summary>Removes the overlay while the action is still running.</summary>
    protected Task HideLoading() => IsOver(Gone) ? Task.CompletedTask : LoadingController.Hide();

    void OnGateOpen()
    {
        if (OwnsCover && !IsOver(Gone))
            Uncover();
    }

    /// <summary>Removes the overlay and the fade, without waiting for the end of the action.</summary>
    private protected void Uncover()
    {
        Gate.HasCovered = false;
        if (FadeManager.Existing is { IsFade: true } fade)
            fade.FadeIn(fadeTime, fade.CurrentFadeColor);
        LoadingController.Hide().Forget();
    }
}
