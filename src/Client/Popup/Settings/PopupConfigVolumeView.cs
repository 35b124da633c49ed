namespace VEM.Popup;

/// <summary>A volume, which can also be muted: then only its mute button works.</summary>
[FromTemplate]
public sealed class PopupConfigVolumeView : PopupConfigSliderView
{
    const float MutedAlpha = 0.4f;

    ButtonWrapper mute = null!;
    Image muteBtnImage = null!;

    /// <summary>The mute button's face with sound and without.</summary>
    [FromTemplate]
    Sprite[] muteSprites = null!;

    /// <summary>All but the mute button.</summary>
    CanvasGroup SliderGage = null!;

    public Observable<Unit> OnClickMute => mute.OnClick;

    public void SetMute(bool isMute)
    {
        muteBtnImage.Sprite = muteSprites[isMute ? 1 : 0];
        SliderGage.Alpha = isMute ? MutedAlpha : 1;
        SliderGage.CatchesHits = !isMute;
    }
}
