namespace VEM.Story;

public sealed class PopupStoryReleaseConditionModel(string unlockCondition) : StoryPopupModel
{
    public string UnlockCondition => unlockCondition;
}
