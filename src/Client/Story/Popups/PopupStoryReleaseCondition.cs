namespace VEM.Story;

/// <param name="picturePath">The path of the locked story's picture.</param>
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

/// <summary>Shows the condition that unlocks a story or an episode.</summary>
public sealed class PopupStoryReleaseConditionPresenter()
    : PopupPresenterBase<PopupStoryReleaseConditionModel, PopupStoryReleaseConditionView>(
        "Assets/Prefabs/Popup/Story/PopupReleaseConditionView.prefab"
    );
