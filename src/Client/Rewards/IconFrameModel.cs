namespace VEM.Rewards;

public interface IIconFrameModel
{
    string Name { get; }
    string IllustId { get; }
    bool IsSkeleton { get; }
    string UnlockConditionText { get; }
    bool IsHave { get; }
    bool IsUnset { get; }
    string GetIconPath();
}

/// <summary>
/// A frame around the icon of a player's favourite character. It can be a picture or an animation, or stand for "no frame".
/// </summary>
public sealed class IconFrameModel : ModelBase, IIconFrameModel, IListItemModel
{
    const string framePath = "Assets/AssetBundles/Sprites/Icon/IconFrame/";
    const string frameSkeletonPath = "Assets/AssetBundles/IconFrame/";

    readonly ReactiveProperty<int> id = new(0);

    public ReadOnlyReactiveProperty<int> Id => id;
    public int Type => 1;
    public string Name { get; private set; } = "";
    public string IllustId { get; private set; } = "";
    public bool IsSkeleton { get; private set; }
    public string UnlockConditionText { get; private set; } = "";
    public bool IsHave { get; private set; }

    /// <summary>Whether this entry stands for "no frame".</summary>
    public bool IsUnset { get; private set; }

    /// <summary>Creates the model of the frame that a player uses. An empty id means no frame.</summary>
    public static IconFrameModel Worn(string illustId, int isSkeleton = 0) =>
        new()
        {
            IllustId = illustId,
            IsSkeleton = isSkeleton == 1,
            IsUnset = string.IsNullOrEmpty(illustId),
            IsHave = true,
        };

    public static IconFrameModel Of(ProfileIconFrameDataEntity entity)
    {
        var frame = new IconFrameModel();
        frame.InjectData(entity);
        return frame;
    }

    public void InjectData(ProfileIconFrameDataEntity entity)
    {
        id.Value = entity.icon_frame_id;
        Name = entity.icon_frame_name;
        IllustId = entity.illust_id;
        IsSkeleton = entity.is_skeleton == 1;
        UnlockConditionText = entity.unlock_condition_text;
        IsUnset = false;
        IsHave = entity.is_have == 1;
    }

    public void SetId(int value) => id.Value = value;

    public void SetName(string value) => Name = value;

    public void SetIllustId(string value) => IllustId = value;

    public void SetIsSkeleton(bool value) => IsSkeleton = value;

    public void SetUnlockConditionText(string value) => UnlockConditionText = value;

    public void SetIsHave(bool value) => IsHave = value;

    public void SetIsUnset(bool value) => IsUnset = value;

    public int GetIdValue() => id.Value;

    public string GetIconPath() =>
        IsSkeleton ? $"{frameSkeletonPath}{IllustId}/{IllustId}_SkeletonData.asset" : $"{framePath}{IllustId}.png";
}
