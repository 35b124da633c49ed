namespace VEM.Equipment;

/// <summary>The base of the smithy's modes. Each time the smithy opens, it creates new objects for its modes.</summary>
abstract class EquipModePart(EquipStrengthenPresenter screen) : ActionPart(screen)
{
    public abstract SubTutorialSceneType Guide { get; }

    protected EquipStrengthenPresenter Screen => screen;
    protected EquipDataModel Piece => screen.Piece;
    protected EquipStatusView Status => screen.View.StatusView;

    protected static bool CanPay(int coins) => coins <= RepositoryClient.Envelope!.user_data.total_currency;

    /// <summary>Fetches the mode's data for the piece, and resets the player's choice.</summary>
    public abstract Task LoadData();

    /// <summary>Fills the mode's view. The status window already shows the piece's present state.</summary>
    public abstract void Show();

    public abstract void SubscribeTriggers();

    /// <summary>Called when the mode has opened.</summary>
    public virtual Task Greet() => Task.CompletedTask;

    /// <summary>Returns the materials that are used, with their counts, in the form that a request needs.</summary>
    protected static EquipUseMtrlListEntity[] ItemList(IEnumerable<MaterialModel> materials) =>
        [
            .. materials
                .Where(material => material.GetUseCount() > 0)
                .Select(material => new EquipUseMtrlListEntity { item_id = material.Id, use_count = material.GetUseCount() }),
        ];

    /// <summary>
    /// Asks whether to use up the materials, and returns the answer. If one of them is locked, tells the player so instead, and returns
    /// false.
    /// </summary>
    protected async Task<bool> Confirm(string work, IReadOnlyList<EquipDataModel> materials) =>
        !materials.Any(IsLocked)
        && (await Ask<PopupEquipMaterialCheckPresenter>(new PopupEquipMaterialCheckModel(work, materials))).BtnId == DialogButton.Yes;

    /// <summary>Returns whether a piece is locked. If it is, the player is told.</summary>
    protected static bool IsLocked(EquipDataModel material)
    {
        if (material.IsLock)
            OpenSimplePopup(EquipCandidates.LockedNote);
        return material.IsLock;
    }

    protected void RemoveUsedUp(IEnumerable<EquipDataModel> usedUp)
    {
        foreach (EquipDataModel copy in usedUp)
            screen.Model.RemoveListContent(copy);
    }
}
