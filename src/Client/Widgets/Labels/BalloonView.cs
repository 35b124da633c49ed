namespace VEM.Widgets;

/// <summary>The speech balloon of the character on a screen. A tap on it asks the character to speak.</summary>
[FromTemplate]
public sealed class BalloonView : Component
{
    ButtonWrapper voiceBtn = null!;
    VEMTextLabel charaNameText = null!;
    VEMTextLabel bodyText = null!;

    public Observable<Unit> OnClickVoice => voiceBtn.OnClick;

    public void Initialize() => voiceBtn.Initialize();

    public void UpdateActive(bool active) => Object.SetActive(active);

    public void UpdateCharaNameText(string text) => charaNameText.SetText(text);

    public void UpdateBodyText(string text) => bodyText.SetText(text);
}
