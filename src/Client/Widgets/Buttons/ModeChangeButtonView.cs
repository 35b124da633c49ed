namespace VEM.Widgets;

public enum ModeChangeType
{
    OFF = 0,
    ON = 1,
}

/// <summary>Switches a mode. It tells what is wished; its owner changes the mode and calls back.</summary>
[FromTemplate]
public sealed class ModeChangeButtonView : Component
{
    readonly Subject<ModeChangeType> onClick = new();
    bool isInitialized;

    /// <summary>Shown while the mode is on.</summary>
    ButtonWrapper OnBtn = null!;

    ButtonWrapper OffBtn = null!;

    /// <summary>The mode that the player wishes for.</summary>
    public Observable<ModeChangeType> OnClick => onClick;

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

    /// <summary>Shows the mode that is in force.</summary>
    public void ChangeButton(ModeChangeType mode)
    {
        OnBtn.Object.SetActive(mode == ModeChangeType.ON);
        OffBtn.Object.SetActive(mode == ModeChangeType.OFF);
    }
}
