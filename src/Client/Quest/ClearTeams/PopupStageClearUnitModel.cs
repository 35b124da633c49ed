namespace VEM.Quest;

/// <summary>A character in a team that has cleared a stage.</summary>
public sealed class PopupStageClearUnitModel : UnitModel, IMaybeOwned
{
    public PopupStageClearUnitModel(StageClearUnitEntity entity)
    {
        InjectData(entity);
        IsHave = entity.is_have == 1;
    }

    public bool IsHave { get; }
}
