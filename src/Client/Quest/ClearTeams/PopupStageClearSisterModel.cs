namespace VEM.Quest;

/// <summary>A sister in a team that has cleared a stage.</summary>
public sealed class PopupStageClearSisterModel : SisterModel, IMaybeOwned
{
    public PopupStageClearSisterModel(StageClearSisterEntity entity)
    {
        InjectData(entity);
        IsHave = entity.is_have == 1;
    }
}
