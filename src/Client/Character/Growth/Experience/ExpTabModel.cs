namespace VEM.Character;

/// <summary>The player's choice of materials that give experience or love, and the character's status values after it.</summary>
public abstract class ExpTabModel(ExpPreview choice, UnitModel unit)
{
    public ExpPreview Choice => choice;
    public bool GainsLevel => choice.After.Level > choice.Now.Level;

    public StatusModel Status { get; } = unit.GetTotalStatus();
    public abstract StatusModel TempStatus { get; }

    public abstract void SetUseCountsAuto();

    /// <summary>Returns the chosen materials in the form that a request needs.</summary>
    public T[] GetUseItems<T>()
        where T : GrowthUseItemEntity, new() =>
        [
            .. from material in choice.Materials
            where material.GetUseCount() > 0
            select new T { item_id = material.Id, use_count = material.GetUseCount() },
        ];
}
