namespace VEM.Story;

public enum PopupPlayAdvCheckType
{
    Nomal,
    Continue,
}

public enum PopupPlayAdvCheckModelButtons
{
    Close,
    CloseBtn,
    InValidVoice,
    ValidVoice,
}

public sealed class PopupPlayAdvCheckModel(StoryDetailModel episode, PopupPlayAdvCheckType checkType) : StoryPopupModel(actions: 2)
{
    public StoryDetailModel Episode => episode;
    public string Title => checkType == PopupPlayAdvCheckType.Continue ? "連続再生確認" : "再生確認";
}
