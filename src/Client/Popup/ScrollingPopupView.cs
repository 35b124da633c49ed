namespace VEM.Popup;

/// <summary>
/// A popup whose lists and texts can't be scrolled until it is completely open. While it grows, a drag would scroll them too far.
/// </summary>
public abstract class ScrollingPopupView : PopupViewBase
{
    public override async Task<Observable<IPopupData>> Show(bool immediately = false)
    {
        List<ScrollArea> areas = Object.GetAllInChildren<ScrollArea>();
        areas.ForEach(area => area.Enabled = false);
        Observable<IPopupData> answers = await base.Show(immediately);
        areas.ForEach(area => area.Enabled = true);
        return answers;
    }
}
