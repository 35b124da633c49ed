namespace VEM.PictureBook;

/// <summary>The page with a character's voices and animations. It is shown inside the view of a character's detail.</summary>
[FromTemplate]
public sealed class PictureBookUnitProfileRootView : Component
{
    ListView voiceListView = null!;
    ListView directionListView = null!;

    public Observable<int> OnClickVoiceList => voiceListView.OnClick.Select(touch => touch.Id);
    public Observable<int> OnClickDirectionList => directionListView.OnClick.Select(touch => touch.Id);

    /// <summary>Fills and shows the list of the selected tab, and hides the other one.</summary>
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
