namespace VEM.Character;

/// <summary>
/// A cell that shows a character or a sister. All but her picture is drawn at once, and of the pictures the latest wins, so a
/// reused cell never shows anything of the one before.
/// </summary>
public abstract class RosterItemViewBase : ListItemViewBase<RosterEntry>
{
    Task loading = Task.CompletedTask;

    /// <summary>Null in a blank cell.</summary>
    public RosterEntry? Shown { get; private set; }
    public int CharaId => Shown?.GetIdValue() ?? 0;

    /// <summary>Who lends her; 0 for the player's own.</summary>
    public int FriendId => (Shown as UnitModel)?.FriendUserId ?? 0;

    protected abstract CommonIconView Icon { get; }

    /// <summary>Whether no picture is on its way.</summary>
    public bool IsIconComplete() => loading.IsCompleted;

    public void UpdateInteractable(bool interactable) => Icon.UpdateInteractable(interactable);

    protected sealed override void Draw(RosterEntry model)
    {
        if (model is SisterModel { IllustId: 0 })
        {
            UpdateBlank();
            return;
        }
        Shown = model;
        DrawIcon(model);
        DrawMarks(model);
    }

    public void UpdateBlank()
    {
        (Shown, loading) = (null, Task.CompletedTask);
        Icon.UpdateToBlank();
        DrawMarks(null);
    }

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
    protected abstract void DrawMarks(RosterEntry? entry);
}
