namespace VEM.Home;

[FromTemplate]
public sealed class PopupJukeboxView : PopupViewBase
{
    ListView listView = null!;
    TabView tabView = null!;
    SDCharacterView charaView = null!;
    VEMTextLabel musicTitle = null!;
    VEMTextLabel Credit = null!;

    /// <summary>The musical notes that are shown while a piece is playing.</summary>
    SceneObject notes = null!;

    public Observable<CustomEventData> OnClickList => listView.OnClick;
    public Observable<int> OnClickTab => tabView.OnClick;

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        var jukebox = (PopupJukeboxModel)model;
        listView.Initialize(jukebox.SubListModel);
        tabView.Initialize(jukebox.TabModel.GetTabsValue());
        UpdateTab(jukebox.TabModel);
        await charaView.UpdateChara(jukebox.SdChara.GetSDCharaPath(), 1, isLoop: true);
    }

    public void UpdateTab(TabModel model)
    {
        foreach (ITabItemModel tab in model.GetTabsValue())
        {
            tabView.UpdateItemSprite(tab.Id, tab.Selected);
            tabView.UpdateItemText(tab.Id, tab.Text);
        }
    }

    /// <param name="isReset">Whether the list scrolls to its top.</param>
    public void UpdateList(IListModel model, bool isReset = false) => listView.UpdateView(model, isReset);

    /// <summary>Shows the current piece. The small figure dances while it is playing.</summary>
    public void UpdateMusicData(JukeboxMusicModel music, bool isPlaying)
    {
        musicTitle.SetText(music.MusicName);
        Credit.SetText(music.Credit);
        notes.SetActive(isPlaying);
        charaView.UpdateCharaAnim(isPlaying ? SDCharaAnimName.laugh : SDCharaAnimName.stand, isLoop: true);
    }
}
