namespace VEM.Story;

/// <param name="picturePath">Of the story that waits behind the lock.</param>
public sealed class PopupStoryReleaseConditionModel(string unlockCondition, string picturePath) : StoryPopupModel
{
    public string UnlockCondition => unlockCondition;
    public string PicturePath => picturePath;
}
