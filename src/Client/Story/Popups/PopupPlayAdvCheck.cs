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

[FromTemplate]
public sealed class PopupPlayAdvCheckView : PopupViewBase
{
    VEMTextLabel title = null!;
    StoryDetailSubListItem episode = null!;

    public override Task UpdateView(IModel model)
    {
        var question = (PopupPlayAdvCheckModel)model;
        title.SetText(question.Title);
        episode.UpdateView(question.Episode);
        return base.UpdateView(model);
    }
}

/// <summary>Asks whether to play an episode, with voices or without.</summary>
public sealed class PopupPlayAdvCheckPresenter()
    : PopupPresenterBase<PopupPlayAdvCheckModel, PopupPlayAdvCheckView>("Assets/Prefabs/Popup/Story/PopupPlayAdvCheckView.prefab");
