namespace VEM.Character;

/// <summary>
/// The materials that the player has chosen for experience or love, and the status values that the character would have with them.
/// </summary>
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
