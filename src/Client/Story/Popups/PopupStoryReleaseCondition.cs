namespace VEM.Story;

/// <param name="picturePath">Of the story that waits behind the lock.</param>
public sealed class PopupStoryReleaseConditionModel(string unlockCondition, string picturePath) : StoryPopupModel
{
    public string UnlockCondition => unlockCondition;
    public string PicturePath => picturePath;
}

[FromTemplate]
public sealed class PopupStoryReleaseConditionView : PopupViewBase
{
    SpriteView picture = null!;
    VEMTextLabel conditionText = null!;

    public override async Task UpdateView(IModel model)
    {
        var story = (PopupStoryReleaseConditionModel)model;
        conditionText.SetText(story.UnlockCondition);
        await base.UpdateView(model);
        await picture.UpdateRender(story.PicturePath);
    }
}

/// <summary>Tells what opens a story or an episode.</summary>
public sealed class PopupStoryReleaseConditionPresenter()
    : PopupPresenterBase<PopupStoryReleaseConditionModel, PopupStoryReleaseConditionView>(
        "Assets/Prefabs/Popup/Story/PopupReleaseConditionView.prefab"
    );
