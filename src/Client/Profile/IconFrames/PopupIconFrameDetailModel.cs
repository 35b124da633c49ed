namespace VEM.Profile;

/// <summary>An icon frame that the player wants to know more about.</summary>
public sealed class PopupIconFrameDetailModel(ProfileIconFrameDetailEntity frame)
    : PopupModel(PopupController.TopLayer, PopupButtons.CrossAndClose, autoHide: true)
{
    public int Id => frame.icon_frame_id;
    public string Name => frame.icon_frame_name;
    public string UnlockConditionText => frame.unlock_condition_text;
    public bool IsHave => frame.is_have == 1;

    /// <summary>Its picture as an item, which stands still also where the frame moves.</summary>
    public string GetPath() => new RewardDetail(RewardType.IconFrame, Id) { IllustId = frame.illust_id }.GetPath();
}
