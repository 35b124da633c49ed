namespace VEM.Popup;

/// <summary>One setting on a tab. It shows a value and reports the player's changes.</summary>
[FromTemplate]
public abstract class PopupConfigRow : Component
{
    const float HeightWithNote = 110;

    readonly Subject<int> onChange = new();

    VEMTextLabel nameLabel = null!;
    VEMTextLabel noteLabel = null!;
    ButtonWrapper HelpButton = null!;

    Setting setting = null!;

    public Observable<Setting> OnClickHelp => HelpButton.OnClick.Select(_ => setting);

    /// <summary>Raised when the player has changed the value, with the new one.</summary>
    public Observable<int> OnChange => onChange;

    public virtual void Initialize(Setting setting)
    {
        this.setting = setting;
        nameLabel.SetText(setting.Name);
        noteLabel.SetText(setting.Note);
        noteLabel.Object.SetActive(setting.Note != "");
        HelpButton.Object.SetActive(setting.Help != "");
        Object.SetActive(!setting.IsForAdults || GameManager.Existing?.GameRating == GameRatingType.adult);
        if (setting.Note != "")
            Place.Size = Place.Size with { Y = HeightWithNote };
    }

    /// <summary>Shows a value without raising an event.</summary>
    public abstract void SetStartValue(int value);

    protected void TellChange(int value) => onChange.OnNext(value);
}
