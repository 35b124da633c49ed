namespace VEM.Home;

/// <summary>A piece of music in the jukebox. A tap plays or stops it; its switch makes it the home screen's music.</summary>
[FromTemplate]
public sealed class JukeboxListItemView : ListItemViewBase<JukeboxSubListItemModel>
{
    /// <summary>The icons for the type of music, by <see cref="JukeboxMusicType"/>.</summary>
    SceneObject[] musicTypeObject = null!;

    /// <summary>Two icons: one for a piece that is playing, one for all others.</summary>
    SceneObject[] musicStateIcons = null!;

    VEMTextLabel musicTitle = null!;
    VEMRadioSwitchButton button = null!;

    /// <summary>The effect that is shown while the piece plays.</summary>
    SceneObject SelectEffect = null!;

    /// <summary>Raised when the piece or its switch is tapped. The event's type is a <see cref="JukeboxListButtonType"/>.</summary>
    public override Observable<CustomEventData> OnClick =>
        base.OnClick.Merge(
            button.OnClick.Select(_ => new CustomEventData(Model!.GetIdValue(), (int)JukeboxListButtonType.Request, Vector2.Zero, null))
        );

    public override void Initialize(CustomeEventType[] events)
    {
        base.Initialize(events);
        button.Initialize(selected: false, SelectType.Click);
    }

    protected override void Draw(JukeboxSubListItemModel row)
    {
        JukeboxMusicModel music = row.MusicModel;
        for (int i = 0; i < musicTypeObject.Length; i++)
            musicTypeObject[i].SetActive(i == (int)music.MusicType);
        musicStateIcons[0].SetActive(music.IsPlay);
        musicStateIcons[1].SetActive(!music.IsPlay);
        SelectEffect.SetActive(music.IsPlay);
        musicTitle.SetText(music.MusicName);
        button.SetSelected(music.IsRequest);
    }
}
