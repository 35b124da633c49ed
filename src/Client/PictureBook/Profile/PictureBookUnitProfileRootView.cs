namespace VEM.PictureBook;

/// <summary>Her voices and her directions: the picture book's page in the frame of a character's detail.</summary>
[FromTemplate]
public sealed class PictureBookUnitProfileRootView : Component
{
    ListView voiceListView = null!;
    ListView directionListView = null!;

    public Observable<int> OnClickVoiceList => voiceListView.OnClick.Select(touch => touch.Id);
    public Observable<int> OnClickDirectionList => directionListView.OnClick.Select(touch => touch.Id);

    /// <summary>Shows the list of the selected tab. The other loads nothing meanwhile.</summary>
    public void UpdateList(PictureBookUnitProfileRootModel model)
    {
        bool isVoice = model.SelectTab == PictureBookProfileTab.Voice;
        voiceListView.Object.SetActive(isVoice);
        directionListView.Object.SetActive(!isVoice);
        var (list, rows) = isVoice ? (voiceListView, model.VoiceRows()) : (directionListView, model.DirectionRows());
        list.Show(rows, fromTop: false);
    }

    public void ResetScrollPos() => voiceListView.GetScrollRect().VerticalPosition = directionListView.GetScrollRect().VerticalPosition = 1;
}
