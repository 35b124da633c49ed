namespace VEM.Widgets;

public enum ModeChangeType
{
    OFF = 0,
    ON = 1,
}

/// <summary>
/// The button that switches a mode on or off. It only reports the wanted mode: its owner changes the mode and then calls
/// <see cref="ChangeButton"/>.
/// </summary>
[FromTemplate]
public sealed class ModeChangeButtonView : Component
{
    readonly Subject<ModeChangeType> onClick = new();
    bool isInitialized;

    /// <summary>Shown while the mode is on. A click asks to switch it off.</summary>
    ButtonWrapper OnBtn = null!;

    ButtonWrapper OffBtn = null!;

    /// <summary>Reports the mode that the player wants.</summary>
    public Observable<ModeChangeType> OnClick => onClick.WithoutDoubles();

    public void Initialize()
    {
        ChangeButton(ModeChangeType.OFF);
        if (isInitialized)
            return;
        isInitialized = true;
        OnBtn.Initialize();
        OffBtn.Initialize();
        OnBtn.OnClick.Subscribe(_ => onClick.OnNext(ModeChangeType.OFF));
        OffBtn.OnClick.Subscribe(_ => onClick.OnNext(ModeChangeType.ON));
    }

    /// <summary>Shows the current mode.</summary>
    public void ChangeButton(ModeChangeType mode)
    {
        OnBtn.Object.SetActive(mode == ModeChangeType.ON);
        OffBtn.Object.SetActive(mode == ModeChangeType.OFF);
    }
}
