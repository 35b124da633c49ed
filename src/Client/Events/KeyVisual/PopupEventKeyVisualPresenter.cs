namespace VEM.Events;

/// <summary>Shows the key visual until it is touched, or has been seen long enough.</summary>
public sealed class PopupEventKeyVisualPresenter()
    : PopupPresenterBase<PopupEventKeyVisualModel, PopupEventKeyVisualView>(
        "Assets/Prefabs/Popup/Quest/Event/PopupEventKeyVisualView.prefab"
    )
{
    const int ShownMilliseconds = 4000;
    const int NoButton = -1;

    protected override async Task Setup(PopupEventKeyVisualModel model, PopupEventKeyVisualView view)
    {
        await view.UpdateSprite(model);
        CloseInTime().Forget();
    }

    async Task CloseInTime()
    {
        await Clock.Delay(ShownMilliseconds, Alive);
        Run(() =>
        {
            Answer(NoButton);
            return Task.CompletedTask;
        });
    }
}
