namespace VEM.Widgets;

/// <summary>What the character on a screen says. A tap on it lets the character speak.</summary>
public sealed class BalloonView : Component
{
    [FromTemplate]
    ButtonWrapper voiceBtn = null!;

    [FromTemplate]
    VEMTextLabel charaNameText = null!;

    [FromTemplate]
    VEMTextLabel bodyText = null!;

    public Observable<Unit> OnClickVoice => voiceBtn.OnClick;

    public void Initialize() => voiceBtn.Initialize();

    public void UpdateActive(bool active) => Object.SetActive(active);

    public void UpdateCharaNameText(string text) => charaNameText.SetText(text);

    public void UpdateBodyText(string text) => bodyText.SetText(text);
}
