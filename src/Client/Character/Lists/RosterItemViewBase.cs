namespace VEM.Character;

/// <summary>
/// A cell that shows a character or a sister. All but her picture is drawn at once, and of the pictures the latest wins, so a
/// reused cell never shows anything of the one before.
/// </summary>
public abstract class RosterItemViewBase : ListItemViewBase
{
    Task loading = Task.CompletedTask;

    /// <summary>None in a blank cell.</summary>
    public RosterEntry? Shown { get; private set; }
    public int CharaId => Shown?.GetIdValue() ?? 0;

    protected abstract CommonIconView Icon { get; }

    /// <summary>Whether no picture is on its way.</summary>
    public bool IsIconComplete() => loading.IsCompleted;

    public void UpdateInteractable(bool interactable) => Icon.UpdateInteractable(interactable);

    public override void UpdateView(IListItemModel? model)
    {
        if (model is not null)
            base.UpdateView(model);
        Shown = model is UnitModel or SisterModel { IllustId: not 0 } ? (RosterEntry)model : null;
        if (Shown is null)
        {
            Icon.UpdateToBlank();
            loading = Task.CompletedTask;
        }
        else
        {
            DrawIcon(Shown);
        }
        Draw(Shown);
    }

    public void UpdateBlank() => UpdateView(null);

    void DrawIcon(RosterEntry entry)
    {
        var unit = entry as UnitModel;
        loading = Icon.UpdateIcon(PictureOf(entry), entry.GetIdValue(), entry.Type, unit?.Rarity ?? SisterModel.Rarity, isCommon: false);
        loading.Forget();
        Icon.UpdateAttribute(entry.Attribute);
        Icon.UpdateRoleImage(entry.Role);
        Icon.UpdateRarity(unit?.Rarity ?? 0, unit?.MaxRarity ?? 0);
        Icon.UpdateCoreLvIcon(unit?.CoreLv ?? 0);
    }

    protected abstract string PictureOf(RosterEntry entry);

    /// <summary>Sets every text and mark of the cell's own, also those that the entry has no use for.</summary>
    protected abstract void Draw(RosterEntry? entry);

    public override void Dispose()
    {
        Icon.Dispose();
        base.Dispose();
    }
}
