namespace VEM.SceneManagement;

// The overlay and the fade. Nobody has to take them away: they go when the action ends, or when it asks the player something.
public abstract partial class ActionPresenter
{
    protected const float fadeTime = 0.3f;

    /// <summary>Whether the cover that stands is this presenter's to take away.</summary>
    private protected virtual bool OwnsCover => Gate.HasCovered;

    /// <summary>The task ends when the screen is covered.</summary>
    /// <param name="isSimple">The small overlay, not the full one.</param>
    protected Task ShowLoading(bool isSimple) =>
        Cover(() => LoadingController.Show(new LoadingModel(isSimple ? LoadingType.Simple : LoadingType.Full)));

    /// <summary>Covers the picture with black; the task ends when it is covered.</summary>
    protected Task FadeOut(FadeColor color = FadeColor.black, float seconds = fadeTime) =>
        Cover(() =>
        {
            FadeManager.Instance.FadeOut(seconds, color);
            return Clock.Until(() => FadeManager.Instance.FadingState != FadeState.fadeOut);
        });

    async Task Cover(Func<Task> show)
    {
        CancellationToken alive = Alive;
        StopIfOver(alive);
        Gate.HasCovered = true;
        await show();
        StopIfOver(alive);
    }

    /// <summary>For an action that goes on in plain sight.</summary>
    protected Task HideLoading() => IsOver(Alive) ? Task.CompletedTask : LoadingController.Hide();

    void OnGateOpen()
    {
        if (OwnsCover && !IsOver(Alive))
            Uncover();
    }

    void Uncover()
    {
        Gate.HasCovered = false;
        if (FadeManager.Existing is { IsFade: true } fade)
            fade.FadeIn(fadeTime, fade.CurrentFadeColor);
        LoadingController.Hide().Forget();
    }
}
