namespace VEM.Popup;

/// <summary>The tab with the volumes, their mute buttons, and the other settings for sound.</summary>
public sealed class PopupConfigSoundContentView : PopupConfigContentView
{
    IEnumerable<PopupConfigVolumeView> Volumes => rows.OfType<PopupConfigVolumeView>();

    /// <summary>Raised when a mute button is pressed, with the index of its row.</summary>
    public Observable<int> OnClickMute => Observable.Merge(Volumes.Select((volume, i) => volume.OnClickMute.Select(_ => i)));

    /// <summary>Raised when the player has finished changing a volume, with the index of its row.</summary>
    public Observable<int> OnEndSlider => Observable.Merge(Volumes.Select((volume, i) => volume.OnEndSlider.Select(_ => i)));

    public void SetMuteList(IReadOnlyList<int> mutes)
    {
        foreach ((int i, PopupConfigVolumeView volume) in Volumes.Index())
            volume.SetMute(mutes[i] == 1);
    }
}
