namespace VEM.Items;

/// <summary>A pack's contents, to be looked at or chosen from. The choice is confirmed with <see cref="DialogButton.Yes"/>.</summary>
public sealed class PopupGroupItemDetailModel(GroupItemDetailEntity contents) : PopupQuestionModel
{
    public GroupItemModel Item { get; } = GroupItemModel.Of(contents);

    /// <summary>How many packs are about to be opened; 0 where the player only looks.</summary>
    public int UseCount { get; init; }
    public bool IsUse => UseCount > 0;

    /// <summary>None until a row is chosen.</summary>
    public GroupItemDataModel? Selected { get; set; }
}
