namespace VEM.Character;

/// <summary>
/// A cell that shows a character or a sister. Lists reuse their cells. Texts and marks are replaced immediately, and the picture when it is
/// loaded. If several pictures are loading, the one that was requested last is shown.
/// </summary>
public abstract class RosterItemViewBase : ListItemViewBase<RosterEntry>
{
    Task loading = Task.CompletedTask;

    /// <summary>The character or sister in the cell; null if it is blank.</summary>
    public RosterEntry? Shown { get; private set; }
    public int CharaId => Shown?.GetIdValue() ?? 0;

    /// <summary>The id of the player who lends the character; 0 for the player's own.</summary>
    public int FriendId => (Shown as UnitModel)?.FriendUserId ?? 0;

    protected abstract CommonIconView Icon { get; }

    /// <summary>Returns whether the picture is no longer loading.</summary>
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

    /// <summary>Sets all texts and marks that a derived cell adds, including those that the entry doesn't use. Null clears them.</summary>
    protected abstract void DrawMarks(RosterEntry? entry);
}
