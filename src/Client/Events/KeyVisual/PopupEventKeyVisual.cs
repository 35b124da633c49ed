namespace VEM.Events;

/// <summary>An event's large picture, with its logo.</summary>
public sealed class PopupEventKeyVisualModel(EventDataModel data) : PopupModel(PopupLayer.First, [], autoHide: true)
{
    public string StillPath { get; } = data.GetStillPath();
    public string LogoPath { get; } = data.GetLogoPath();

    /// <summary>The position of the logo; null for a picture without it.</summary>
    public Vector2? LogoPlace { get; } = data.LogoPlace;
    public override bool IsShownOnce => true;
}

[FromTemplate]
public sealed class PopupEventKeyVisualView : PopupViewBase
{
    SpriteView KvSprite = null!;
    SpriteView LogoSprite = null!;
    Place logoRoot = null!;
    TimelinePlayer settling = null!;

    public async Task UpdateSprite(PopupEventKeyVisualModel model)
    {
        logoRoot.Object.SetActive(model.LogoPlace is not null);
        logoRoot.LocalPosition = new(model.LogoPlace ?? default, 0);
        await Task.WhenAll(
            KvSprite.UpdateRender(model.StillPath),
            LogoSprite.UpdateRender(model.LogoPlace is null ? null : model.LogoPath)
        );
        if (!Gone.IsCancellationRequested)
            settling.Play();
    }
}

/// <summary>Shows the key visual for a few seconds, or until it is touched.</summary>
public sealed class PopupEventKeyVisualPresenter()
    : PopupPresenterBase<PopupEventKeyVisualModel, PopupEventKeyVisualView>(
        "Assets/Prefabs/Popup/Quest/Event/PopupEventKeyVisualView.prefab"
    )
{
    const int ShownMilliseconds = 4000;
    const int NoButton = -1;

    protected override async Task Setup(PopupEventKeyVisualModel model, PopupEventKeyVisualView view)
    {
        // The picture hides the event's screen, so a second click can't be meant for what lies there.
        view.StartedHide = () => PopupController.LastPress = GameLoop.Current.Input.LastPress;
        await view.UpdateSprite(model);
        CloseInTime().Forget();
    }

    async Task CloseInTime()
    {
        await Clock.Delay(ShownMilliseconds, Gone);
        Run(() =>
        {
            Answer(NoButton);
            return Task.CompletedTask;
        });
    }
}
