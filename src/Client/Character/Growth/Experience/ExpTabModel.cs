namespace VEM.Character;

/// <summary>A choice of materials that bring experience or love, and what it would make of her figures.</summary>
public abstract class ExpTabModel(ExpPreview choice, UnitModel unit)
{
    public ExpPreview Choice => choice;
    public bool GainsLevel => choice.After.Level > choice.Now.Level;

    public StatusModel Status { get; } = unit.GetTotalStatus();
    public abstract StatusModel TempStatus { get; }

    public abstract void SetUseCountsAuto();

    /// <summary>The chosen materials, as a request names them.</summary>
    public T[] GetUseItems<T>()
        where T : GrowthUseItemEntity, new() =>
        [
            .. from material in choice.Materials
            where material.GetUseCount() > 0
            select new T { item_id = material.Id, use_count = material.GetUseCount() },
        ];
}
