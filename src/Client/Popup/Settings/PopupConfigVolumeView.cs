namespace VEM.Popup;

/// <summary>A volume that can also be muted. While it is muted, only the mute button works.</summary>
[FromTemplate]
public sealed class PopupConfigVolumeView : PopupConfigSliderView
{
    const float MutedAlpha = 0.4f;

    ButtonWrapper mute = null!;
    Image muteBtnImage = null!;

    /// <summary>The pictures of the mute button: first with sound, then muted.</summary>
    [FromTemplate]
    Sprite[] muteSprites = null!;

    /// <summary>The parent of everything except the mute button.</summary>
    CanvasGroup SliderGage = null!;

    public Observable<Unit> OnClickMute => mute.OnClick.WithoutDoubles();

    public void SetMute(bool isMute)
    {
        muteBtnImage.Sprite = muteSprites[isMute ? 1 : 0];
        SliderGage.Alpha = isMute ? MutedAlpha : 1;
        SliderGage.CatchesHits = !isMute;
    }
}
