namespace VEM.Popup;

/// <summary>The volumes with their mutes, and what else is heard.</summary>
public sealed class PopupConfigSoundContentView : PopupConfigContentView
{
    IEnumerable<PopupConfigVolumeView> Volumes => rows.OfType<PopupConfigVolumeView>();

    /// <summary>The row whose mute button was pressed.</summary>
    public Observable<int> OnClickMute => Observable.Merge(Volumes.Select((volume, i) => volume.OnClickMute.Select(_ => i)));

    /// <summary>The row that the player has just set.</summary>
    public Observable<int> OnEndSlider => Observable.Merge(Volumes.Select((volume, i) => volume.OnEndSlider.Select(_ => i)));

    public void SetMuteList(IReadOnlyList<int> mutes)
    {
        foreach ((int i, PopupConfigVolumeView volume) in Volumes.Index())
            volume.SetMute(mutes[i] == 1);
    }
}
