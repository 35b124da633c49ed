namespace VEM.Popup;

// The two kinds of short texts. There is only one popup of each kind at a time, and it needs no slot.
public sealed partial class PopupService
{
    PopupSimpleTextPresenter? simpleText;
    PopupSimpleAttentionTextPresenter? attentionText;

    public Task Show_SimpleText(IPopupModel model, bool immediately, string text, float waitTime, Action? onCompleted)
    {
        if (simpleText is not null)
        {
            simpleText.UpdateText(text, waitTime);
            return Task.CompletedTask;
        }
        PopupSimpleTextPresenter popup = simpleText = new PopupSimpleTextPresenter();
        popup.Construct(model);
        return popup.Show(immediately, ParentFor(model), text, waitTime, Close);

        void Close()
        {
            simpleText = null;
            popup.Dispose();
            onCompleted?.Invoke();
        }
    }

    public Task Show_SimpleAttentionText(
        IPopupModel model,
        bool immediately,
        string text,
        string attention,
        float waitTime,
        Action? onCompleted
    )
    {
        if (attentionText is not null)
        {
            attentionText.UpdateText(text, attention, waitTime);
            return Task.CompletedTask;
        }
        PopupSimpleAttentionTextPresenter popup = attentionText = new PopupSimpleAttentionTextPresenter();
        popup.Construct(model);
        return popup.Show(immediately, ParentFor(model), text, attention, waitTime, Close);

        void Close()
        {
            attentionText = null;
            popup.Dispose();
            onCompleted?.Invoke();
        }
    }
}
